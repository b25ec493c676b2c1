import { StyleSheet } from 'react-native';
import { Icon, Loading, View } from '@/components';
import { useThemeContext } from '@/contexts';

const NARROWEST_TABLET = 700;

export function Splash() {
  const { colors, theme, windowWidth } = useThemeContext();

  return (
    <View
      testID="splash"
      backgroundColor={theme === 'dark' ? colors.realBlack : colors.alwaysWhite}
      style={styles.screen}
    >
      <Loading />
      <View style={styles.name}>
        <Icon name="tavorin-full" size={windowWidth < NARROWEST_TABLET ? 28 : 40} color={colors.tavorinRed} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  name: { position: 'absolute', bottom: '9%', alignSelf: 'center' },
});
