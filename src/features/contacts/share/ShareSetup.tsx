import { useRef } from 'react';
import { Button, CheckBox, Divider, TextInput } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { ContactSelect, type ContactSelectHandle } from '../picker/ContactSelect';
import { ContactSelectField } from '../picker/ContactSelectField';
import type { ListingShare } from './useListingShare';

export function ShareSetup({ share }: { share: ListingShare }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { setSelectedContactsToShare } = useContactsContext();
  const { contacts } = share;
  const picker = useRef<ContactSelectHandle>(null);

  const setContacts = (chosen: ContactRecord[]) => setSelectedContactsToShare(chosen.map(({ Id }) => Id));

  return (
    <>
      <TextInput
        placeholder={t.locale.agent_agentinfo_title}
        autoCapitalize="words"
        iconRight="star"
        value={share.MainTitle}
        onChangeText={share.setMainTitle}
      />
      <CheckBox
        label={t.locale.agent_agentinfo_share2}
        state={share.ShowSellerAgent}
        stateFunc={share.setShowSellerAgent}
      />
      <Divider color={colors.borderSecond} />
      <ContactSelectField
        multiselect
        label={t.locale.select_person}
        placeholder={t.locale.select_person}
        selectedContacts={contacts}
        disabled={share.isLoading}
        onPress={() => picker.current?.show()}
        onUnselect={(contact) => setContacts(contacts.filter(({ Id }) => Id !== contact.Id))}
      />
      <Button disabled={contacts.length === 0} isLoading={share.isLoading} onPress={share.handleShare}>
        {share.isLoading ? t.locale.loading : t.locale.create_list}
      </Button>
      <ContactSelect
        ref={picker}
        title={t.locale.select_person}
        snapPoints={[85]}
        selectedContacts={contacts}
        onContactsSelect={setContacts}
      />
    </>
  );
}
