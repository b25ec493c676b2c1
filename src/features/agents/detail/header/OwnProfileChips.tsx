/*
 * Renders two chips side by side that share one shape. The first is a plain label, green or red
 * according to `isLive`, and cannot be pressed. The second opens the screen `ProfileInformation`.
 * Whether the page belongs to the user is for the caller to decide, as nothing here checks it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { navigate } from '@/core/navigation';

/** Shown on the user's own page: whether others can see the page, and a button to edit the profile. */
export function OwnProfileChips({ isLive }: { isLive: boolean }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  return (
    <View style={styles.row}>
      <View style={[styles.chip, { backgroundColor: isLive ? colors.green : colors.red }]}>
        <Text size={14} weight="medium" color={colors.alwaysWhite}>
          {isLive ? t.locale.agent_live : t.locale.agent_notlive}
        </Text>
      </View>
      <TouchableOpacity
        aria-label={t.locale.edit}
        onPress={() => navigate('ProfileInformation')}
        style={[styles.chip, { backgroundColor: colors.backgroundDark }]}
      >
        <Icon name="settings" size={14} color={colors.text} />
        <Text size={14} weight="medium">
          {t.locale.edit}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * `flexWrap` moves the second chip to a new line when the translated texts are too long for one
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
});
