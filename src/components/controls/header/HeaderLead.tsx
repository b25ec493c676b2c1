import { Image } from 'expo-image';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useDataContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate, openDrawer, useGoBack, useIsOverTabs } from '@/core/navigation';
import { settings } from '@/core/settings';
import { BackArrow } from '../../buttons/BackArrow';
import { CircleButton } from '../../buttons/CircleButton';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { between } from '../scroll/useCollapse';

/** Returns to the article or listing that led the user to this tab. `urlForBack` holds it as "kind|value|…". */
function returnTo(urlForBack: string) {
  const [kind, id = '', ...rest] = urlForBack.split('|');
  if (kind === 'blog') navigate('BlogDetail', { name: id, title: rest.join('|') });
  if (kind === 'comparableDetail') navigate('ComparableDetail', { TavorinId: id, IsComparable: rest[0] === 'true' });
}

/** The left end of the main header: the avatar that opens the drawer, or the buttons that lead back. */
export function HeaderLead({ isMap, collapse }: { isMap: boolean; collapse: DerivedValue<number> }) {
  const { urlForBack } = useDataContext();
  const goBack = useGoBack();
  const wayBack = urlForBack?.includes('|') ? urlForBack : undefined;
  // The CRM hub can also open over the tabs. There is no drawer there, so a back arrow replaces the avatar.
  const leadsBack = useIsOverTabs() || isMap;

  return (
    <View style={styles.lead}>
      {!leadsBack && !wayBack && <DrawerButton collapse={collapse} />}
      {leadsBack && <BackArrow />}
      {wayBack && (
        <CircleButton
          iconName="close"
          containerStyle={styles.close}
          onPress={() => (isMap ? goBack() : returnTo(wayBack))}
        />
      )}
    </View>
  );
}

function DrawerButton({ collapse }: { collapse: DerivedValue<number> }) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  const information = useUserContext().user?.information;

  const frame = useAnimatedStyle(() => {
    const side = between(44, 37, collapse.get());
    return { width: side, height: side };
  });
  const dot = useAnimatedStyle(() => {
    const side = between(14, 11, collapse.get());
    return {
      width: side,
      height: side,
      bottom: between(3, 7, collapse.get()),
      borderWidth: between(2, 1.5, collapse.get()),
    };
  });

  function open() {
    Keyboard.dismiss();
    openDrawer();
  }

  return (
    <TouchableOpacity aria-label={labels.menu} onPress={open} style={styles.drawerButton}>
      <Animated.View style={frame}>
        <Image
          source={information?.profile.avatarUrl || settings.defaultAvatarUrl || null}
          priority="high"
          accessibilityLabel=""
          style={[styles.avatar, { backgroundColor: colors.headerRedInput }]}
        />
      </Animated.View>
      {information?.profile.shareProfile && (
        <Animated.View
          style={[
            styles.dot,
            { borderColor: colors.white, backgroundColor: information.notAvailableDate ? colors.red : colors.green },
            dot,
          ]}
        />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  lead: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', marginLeft: 18, zIndex: 1 },
  close: { marginLeft: 1 },
  drawerButton: { alignSelf: 'stretch', justifyContent: 'center' },
  avatar: { flex: 1, borderRadius: 22 },
  dot: { position: 'absolute', right: 1, borderRadius: 7 },
});
