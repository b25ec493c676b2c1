import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { TextKey } from '@/locales';
import { useShowHelp } from '../help/HelpProvider';
import type { HelpKey } from '../help/helpTables';

interface FormSectionProps {
  title: TextKey;
  /** The entry of the form's help that the info button opens. */
  infoKey: HelpKey;
  children?: ReactNode;
}

/** The card around a group of fields. */
export function FormSection({ title, infoKey, children }: FormSectionProps) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const showHelp = useShowHelp();

  return (
    <View backgroundColor={colors.backgroundSecond} borderColor={colors.borderLight} style={styles.card}>
      <View borderColor={colors.borderLight} style={styles.heading}>
        <Text role="heading" size={18} weight="semiBold" style={styles.title}>
          {t.locale[title]}
        </Text>
        <TouchableOpacity
          aria-label={`${labels.help}: ${t.locale[title]}`}
          hitSlop={12}
          onPress={() => showHelp(infoKey)}
        >
          <Icon name="info" size={20} color={colors.tavorinBlue} />
        </TouchableOpacity>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 18, borderRadius: 14, borderWidth: StyleSheet.hairlineWidth },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12, borderBottomWidth: 1 },
  title: { flex: 1 },
});
