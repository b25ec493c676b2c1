import { useContactsContext } from '@/contexts';
import { ContactConsentModal } from './ContactConsentModal';
import { CreateContact } from './form/CreateContact';
import { ContactShareSheet } from './share/ContactShareSheet';

/** The sheets that any screen opens through the contacts context. Mount it once, above the screens. */
export function ContactSheets() {
  const { contactForm, hideCreateContact } = useContactsContext();

  return (
    <>
      <CreateContact
        visible={contactForm !== null}
        initialContactForm={contactForm?.isEditing ? contactForm.contact : null}
        onSave={contactForm?.onSuccess}
        onDelete={contactForm?.onDelete}
        onClose={hideCreateContact}
      />
      <ContactShareSheet />
      <ContactConsentModal />
    </>
  );
}
