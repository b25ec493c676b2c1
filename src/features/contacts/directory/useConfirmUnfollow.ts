import { useConfirm } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { unfollowWarning } from './followMarks';

/** Returns a function that asks the user before unfollowing, which loses notes, types and links for good. */
export function useConfirmUnfollow() {
  const { t } = useLanguageContext();
  const confirm = useConfirm();
  const { p_contiuneDelete_1: title, yes, no } = t.locale;

  return (contacts: readonly ContactRecord[]) => confirm(title, unfollowWarning(contacts, t), yes, 'destructive', no);
}
