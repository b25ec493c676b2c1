import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { Divider, InfoBox, KEYBOARD_CLEARANCE, Panel, Select, Text, TouchableOpacity, useConfirm } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import { callNumber, safeOpenURL } from '@/core/links';
import { parsePhoneNumber } from '@/core/text';
import { type ContactTypeOption, contactTypeOptions, typeOptionsOf } from '@/services/contacts';
import type { Contact } from '../useContact';
import { useTabPadding } from '../useTabPadding';
import { ContactLinks } from './ContactLinks';
import { mailLink } from './links';
import { NoteCard } from './NoteCard';

export function Information({ contact }: { contact: Contact }) {
  const { t } = useLanguageContext();
  const { updateFavoriteContact } = useContactsContext();
  const padding = useTabPadding();
  const { item, note, isLoadingBackend } = contact;

  // Runs at each change of the contact, because the card on Home shows a copy of it.
  useEffect(() => void updateFavoriteContact(item), [item, updateFavoriteContact]);

  const phoneRow = (phone: string) => (
    <Row label={t.locale.p_telephone} value={parsePhoneNumber(phone)} onPress={() => callNumber(phone, t)} />
  );

  return (
    <KeyboardAwareScrollView
      bottomOffset={KEYBOARD_CLEARANCE}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, padding]}
    >
      <Panel>
        {phoneRow(item.Phone1)}
        {!!item.Phone2 && phoneRow(item.Phone2)}
        {!!item.Email && (
          <Row
            label={t.locale.forgot_pwd_placeholder}
            value={item.Email}
            onPress={() => safeOpenURL(t, mailLink(item.Email))}
          />
        )}
        <TypeSelect contact={contact} />
      </Panel>
      {item.Following && <NoteCard key={item.Id} {...note} />}
      {!item.Following && !isLoadingBackend && (
        <InfoBox type="warning" message={t.locale.force_follow} containerStyle={styles.warning} />
      )}
      <ContactLinks contact={contact} />
    </KeyboardAwareScrollView>
  );
}

function Row({ label, value, onPress }: { label: string; value: string; onPress: () => void }) {
  const { colors } = useThemeContext();

  return (
    <>
      <TouchableOpacity
        role="link"
        aria-label={`${label}: ${value}`}
        disabled={!value}
        hitSlop={0}
        onPress={onPress}
        style={styles.row}
      >
        <Text size={13} color={colors.textLight}>
          {label}
        </Text>
        <Text size={17} color={colors.tavorinBlue}>
          {value}
        </Text>
      </TouchableOpacity>
      <Divider />
    </>
  );
}

function TypeSelect({ contact: { item, types, updateContactTypes } }: { contact: Contact }) {
  const { t } = useLanguageContext();
  const confirm = useConfirm();
  const { contact_type_warning: title, contact_type_warning_desc: question, yes, no } = t.locale;

  async function choose(chosen: ContactTypeOption[]) {
    if (item.Following || (await confirm(title, question, yes, 'default', no))) {
      await updateContactTypes(chosen.map(({ value }) => value));
    }
  }

  return (
    <Select
      type="half"
      multiselect
      label={t.locale.contact_type}
      defaultValueText={t.locale.select}
      options={contactTypeOptions(t)}
      selected={typeOptionsOf(types, t)}
      onSelectAfter={choose}
    />
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, row: { gap: 2 }, warning: { marginTop: 0 } });
