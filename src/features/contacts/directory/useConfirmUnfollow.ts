import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { dialogs } from '@/platform/dialogs';
import { unfollowWarning } from './followMarks';

/** Gives the question that comes before unfollowing, which loses notes, types and links for good. */
export function useConfirmUnfollow() {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();

  return (contacts: readonly ContactRecord[]) =>
    new Promise<boolean>((resolve) =>
      dialogs.alert(
        t.locale.p_contiuneDelete_1,
        unfollowWarning(contacts, t),
        [
          { text: t.locale.no, style: 'cancel', onPress: () => resolve(false) },
          { text: t.locale.yes, style: 'destructive', onPress: () => resolve(true) },
        ],
        { cancelable: false, userInterfaceStyle: theme },
      ),
    );
}
