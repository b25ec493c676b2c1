import { useContactsContext } from '@/contexts';
import { CreateContact } from './CreateContact';

/** The contact form that any screen opens through the contacts context. */
export function ContactFormSheet() {
  const { contactForm, hideCreateContact } = useContactsContext();

  return (
    <CreateContact
      visible={contactForm !== null}
      initialContactForm={contactForm?.isEditing ? contactForm.contact : null}
      onSave={contactForm?.onSuccess}
      leadOn={contactForm?.leadOn}
      onDelete={contactForm?.onDelete}
      onClose={hideCreateContact}
    />
  );
}
