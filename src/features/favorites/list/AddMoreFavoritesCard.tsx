import { StyleSheet } from 'react-native';
import { Button, Icon, Text, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';

export function AddMoreFavoritesCard({ variant = 'empty' }: { variant?: 'empty' | 'add-more' }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const isEmpty = variant === 'empty';
  const emptyText = isLogin ? t.locale.no_favorites_description_agent : t.locale.no_favorites_description;

  return (
    <View backgroundColor={colors.backgroundSecond} style={styles.card}>
      <Icon name="full-heart" size={32} color={colors.tavorinRed} />
      <Text type="h3" style={styles.centred}>
        {isEmpty ? t.locale.add_favorites : t.locale.add_more_favorites}
      </Text>
      <Text type="d1" color={colors.textLight} style={styles.centred}>
        {isEmpty ? emptyText : t.locale.add_more_favorites_description}
      </Text>
      <Button variant="primary" color={colors.alwaysWhite} onPress={() => navigate('Investment')}>
        {t.locale.go_to_investments}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 420,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 12,
  },
  centred: { textAlign: 'center' },
});
