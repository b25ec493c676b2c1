import { type PropsWithChildren, useEffect, useState } from 'react';
import { createStore } from '../createStore';
import { createStoreContext, useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import { useOnSignOut } from '../useOnSignOut';
import { loadIlvarSettings } from './assistantSettings';
import { createUserState, type UserContextValue } from './userState';
import { useSurroundings } from './useSurroundings';

const [UserContext, useUserContext] = createStoreContext<UserContextValue>('useUserContext', 'UserContextProvider');

export { useUserContext };

export function UserProvider({ children }: PropsWithChildren) {
  const [store] = useState(() => createStore(createUserState));
  const { setUser, setIlvarLangCode } = useStore(store);
  const { isoCode } = useLanguageContext().language;

  useEffect(() => {
    void store.get().restoreCurrency(null);
    void loadIlvarSettings(store.get(), store.set);
  }, [store]);

  useEffect(() => {
    void setIlvarLangCode(isoCode);
  }, [setIlvarLangCode, isoCode]);

  useSurroundings(store);
  useOnSignOut(() => setUser(null));

  return <UserContext value={store}>{children}</UserContext>;
}
