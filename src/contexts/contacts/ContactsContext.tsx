import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from 'react';
import { onForeground } from '@/core/device';
import { useRetryOnReconnect, useStableHandler } from '@/core/requests';
import { onValuationsChanged } from '@/services/valuationList';
import { createStoreContext, useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import { useThemeContext } from '../ThemeContext';
import { useComebackRead } from '../useComebackRead';
import { useUserContext } from '../user/UserContext';
import { type ContactsContextValue, createContactsStore } from './contactsStore';

const [ContactsContext, useContactsContext] = createStoreContext<ContactsContextValue>(
  'useContactsContext',
  'ContactsProvider',
);

export { useContactsContext };

/** Holds the contact book. `app/AppModals` draws the sheets that it opens. */
export function ContactsProvider({ children }: PropsWithChildren) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const userId = useUserContext().user?.information.id.value;
  const appearance = useStableHandler(() => ({ t, theme }));
  const [{ store, checkPermission, followComeback, setUserId }] = useState(() => createContactsStore(appearance));

  useEffect(() => {
    void checkPermission();
    return onForeground(() => void followComeback());
  }, [checkPermission, followComeback]);

  // A layout effect, because the screens' own effects must not find the last user's contacts.
  useLayoutEffect(() => setUserId(userId), [setUserId, userId]);

  const { serverDataFailed, isServerDataKnown, refreshServerContacts, sendUnsentNotes } = useStore(store);
  useRetryOnReconnect(serverDataFailed, refreshServerContacts);
  useComebackRead(userId, refreshServerContacts);

  // Deleting a valuation lowers the `PropertyCount` of its contacts, so the contacts are read again.
  useEffect(
    () => onValuationsChanged(({ deletedId }) => void (deletedId && refreshServerContacts())),
    [refreshServerContacts],
  );

  // Sends the notes that could not be saved, including those from an earlier run of the app.
  useEffect(() => {
    if (isServerDataKnown) void sendUnsentNotes();
  }, [isServerDataKnown, sendUnsentNotes]);
  useRetryOnReconnect(isServerDataKnown, sendUnsentNotes);

  return <ContactsContext value={store}>{children}</ContactsContext>;
}
