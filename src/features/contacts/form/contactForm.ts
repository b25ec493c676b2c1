import type { ContactRecord } from '@/core/records/contact';
import type { TextKey } from '@/locales';
import { getFullName, isPhoneNumberValid } from '@/services/contacts';

/** What keeps the form from being saved, if anything. The e-mail address is not judged. */
export function objectionTo(form: ContactRecord): TextKey | undefined {
  if (!getFullName(form)) return 'contact_name_required';
  if (!form.Phone1.trim()) return 'contact_phone_required';
  if (!isPhoneNumberValid(form.Phone1)) return 'contact_phone_invalid';
  if (form.Phone2.trim() && !isPhoneNumberValid(form.Phone2)) return 'contact_phone2_invalid';
  return undefined;
}
