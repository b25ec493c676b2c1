import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Icon, Panel, sharedStyles, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { TextKey } from '@/locales';

export function LeadHeadline() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss}>
      <Panel style={styles.card}>
        <View style={[styles.emblem, { backgroundColor: colors.tavorinRed }]}>
          <Icon name="sold-house" size={22} color={colors.alwaysWhite} />
        </View>
        <Text type="label" style={sharedStyles.flex1}>
          {t.locale.best_agent_met}
        </Text>
      </Panel>
    </Pressable>
  );
}

export function LeadDescription({ promise }: { promise: TextKey }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Text size={14} color={colors.textLight} suppressHighlighting onPress={Keyboard.dismiss}>
      {`${t.locale[promise]} ${t.locale.best_agent_additional}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  emblem: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
