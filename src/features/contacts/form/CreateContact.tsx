import { type ReactNode, useRef } from 'react';
import { type TextInput as NativeInput, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionSheetHeader, Icon, InfoBox, Select, Sheet, Text, TextInput } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import type { ContactRecord } from '@/core/records/contact';
import { EmailInput, PhoneInput } from '@/features/auth';
import { contactKey, contactTypeOptions, typeOptionsOf } from '@/services/contacts';
import { type ContactFormProps, useContactForm } from './useContactForm';

/**
 * The sheet in which a contact is added, edited or deleted. The form starts anew at each opening, with one exception:
 * if it was closed during a save, and the save then failed, the unsaved changes are filled in again.
 */
export function CreateContact({ visible, ...props }: ContactFormProps & { visible: boolean }) {
  const { t } = useLanguageContext();
  const { initialContactForm: contact, onClose } = props;
  const title = contact ? t.locale.edit_contact : t.locale.add_contact;

  return (
    <Sheet visible={visible} onClose={onClose} label={title} snapPoints={[100]} draggable={false} avoidKeyboard={false}>
      <ContactForm key={contact && contactKey(contact)} title={title} {...props} />
    </Sheet>
  );
}

function ContactForm({ title, ...props }: ContactFormProps & { title: string }) {
  const { t } = useLanguageContext();
  const insets = useSafeAreaInsets();
  const { form, change, isBusy, save, confirmDelete } = useContactForm(props);
  const isEditing = !!props.initialContactForm;

  return (
    <>
      <ActionSheetHeader
        title={title}
        multiSelect
        isLoading={isBusy}
        handleClose={props.onClose}
        showDelete={isEditing}
        handleDelete={confirmDelete}
        canConfirm
        handleConfirm={save}
      />
      <KeyboardAwareScrollView
        bottomOffset={60}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.body, { paddingBottom: insets.bottom + 30 }]}
      >
        <InfoBox
          message={isEditing ? t.locale.contact_edit_phone_info : t.locale.contact_add_phone_info}
          containerStyle={styles.info}
        />
        <Fields form={form} change={change} />
        {!isEditing && (
          <Section icon="categories" title={t.locale.contact_categories}>
            <Select
              type="half"
              multiselect
              label={t.locale.contact_type}
              defaultValueText={t.locale.select}
              options={contactTypeOptions(t)}
              selected={typeOptionsOf(form.Types, t)}
              onSelectAfter={(chosen) => change({ Types: chosen.map(({ value }) => value) })}
            />
          </Section>
        )}
      </KeyboardAwareScrollView>
    </>
  );
}

function Fields({ form, change }: { form: ContactRecord; change: (fields: Partial<ContactRecord>) => void }) {
  const { t } = useLanguageContext();
  const surname = useRef<NativeInput>(null);
  const phone = useRef<NativeInput>(null);
  const secondPhone = useRef<NativeInput>(null);
  const email = useRef<NativeInput>(null);

  const nameField = (field: 'Name' | 'Surname') => {
    const setName = (text: string) => change({ [field]: text });
    const look = { iconRight: 'profile', autoCapitalize: 'words', returnKeyType: 'next' } as const;
    return { ...look, value: form[field], onChangeText: setName, onClearButton: setName };
  };

  return (
    <>
      <Section icon="user" title={t.locale.personal_information}>
        <TextInput
          {...nameField('Name')}
          isRequired
          label={t.locale.rg_name}
          placeholder={t.locale.enter_name}
          onSubmitEditing={() => surname.current?.focus()}
        />
        <TextInput
          {...nameField('Surname')}
          innerRef={surname}
          label={t.locale.rg_surname}
          placeholder={t.locale.enter_surname}
          onSubmitEditing={() => phone.current?.focus()}
        />
      </Section>
      <Section icon="phone" title={t.locale.contact_information}>
        <PhoneInput
          isRequired
          innerRef={phone}
          label={t.locale.p_telephone}
          placeholder={t.locale.enter_phone}
          phone={form.Phone1}
          setPhone={(Phone1) => change({ Phone1 })}
          style={styles.phone}
          returnKeyType="next"
          onSubmitEditing={() => secondPhone.current?.focus()}
        />
        <PhoneInput
          innerRef={secondPhone}
          label={`${t.locale.p_telephone} 2`}
          placeholder={t.locale.enter_second_phone}
          phone={form.Phone2}
          setPhone={(Phone2) => change({ Phone2 })}
          style={styles.phone}
          returnKeyType="next"
          onSubmitEditing={() => email.current?.focus()}
        />
        <EmailInput
          innerRef={email}
          label={t.locale.forgot_pwd_placeholder}
          placeholder={t.locale.enter_email}
          email={form.Email}
          setEmail={(Email) => change({ Email })}
        />
      </Section>
    </>
  );
}

function Section({ icon, title, children }: { icon: IconName; title: string; children: ReactNode }) {
  const { colors } = useThemeContext();

  return (
    <View style={[styles.section, { backgroundColor: colors.backgroundSecond }]}>
      <View style={styles.heading}>
        <Icon name={icon} size={16} color={colors.tavorinBlue} />
        <Text role="heading" type="labelBold">
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 15, gap: 14 },
  info: { marginTop: 4 },
  section: { padding: 15, gap: 12, borderRadius: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Small enough for a mobile number to fit into the panel on a phone that is 360 points wide.
  phone: { fontSize: 15 },
});
