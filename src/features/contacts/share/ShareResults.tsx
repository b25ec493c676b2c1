import { StyleSheet } from 'react-native';
import { Button, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getNameOrPhone } from '@/services/contacts';
import { ContactSummary } from '../picker/ContactSummary';
import { openContactDetail } from '../routes';
import { SharedListButtons } from './SharedListButtons';
import type { ContactShareResult } from './shareRun';

interface ShareResultsProps {
  results: ContactShareResult[];
  onShare?: () => void;
  onClose: () => void;
  onBack: () => void;
}

/** Each contact with the link of their own page. */
export function ShareResults({ results, onShare, onClose, onBack }: ShareResultsProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  function open(contact: ContactRecord) {
    onClose();
    openContactDetail(contact);
  }

  return (
    <>
      <Text color={colors.textLight}>{t.locale.tap_to_share_individual}</Text>
      {results.map(({ contact, url }) => (
        <View key={contact.Id} backgroundColor={colors.backgroundSecond} style={styles.row}>
          <TouchableOpacity
            aria-label={getNameOrPhone(contact)}
            aria-valuetext={contact.Phone1}
            onPress={() => open(contact)}
            style={styles.person}
          >
            <ContactSummary contact={contact} size={40} />
          </TouchableOpacity>
          <SharedListButtons url={url} onShare={onShare} />
        </View>
      ))}
      <Button variant="tertiary" onPress={onBack}>
        {t.locale.back}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  person: { flex: 1, flexDirection: 'row' },
});
