import { StyleSheet } from 'react-native';
import { Divider, InfoBox, StepPage, TextInput } from '@/components';
import { useContactsContext, useLanguageContext, useUserContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { ContactsField } from '@/features/contacts';
import { linksAfter } from '../draft';
import type { StepProps } from '../modes';

const idsOf = (contacts: ContactRecord[]) => contacts.map(({ Id }) => Id);

export function Complete({ draft, onChange }: StepProps) {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { isAuthorized, serverData } = useContactsContext();
  const shown = serverData.filter(({ Id }) => draft.contactIds.includes(Id));

  function link(chosen: ContactRecord[]) {
    onChange({ ...draft, contactIds: linksAfter(draft.contactIds, idsOf(shown), idsOf(chosen)) });
  }

  return (
    <StepPage>
      {isLogin && isAuthorized && (
        <>
          <ContactsField selectedContacts={shown} onChange={link} />
          <InfoBox message={t.locale.select_crm_contact_disclaim} containerStyle={styles.note} />
          <Divider />
        </>
      )}
      <TextInput
        isRequired
        label={t.locale.alarm_name}
        placeholder={t.locale.alarm_name_place}
        iconRight="edit"
        value={draft.name}
        onChangeText={(name) => onChange({ ...draft, name })}
      />
      <InfoBox type="info" message={t.locale.alarm_wrning} containerStyle={styles.note} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ note: { marginTop: -4 } });
