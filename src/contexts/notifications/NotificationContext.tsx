import { type PropsWithChildren, useEffect, useState } from 'react';
import { createStore } from '../createStore';
import { createStoreContext } from '../createStoreContext';
import { useUserContext } from '../user/UserContext';
import { createNotificationState, type NotificationContextValue } from './notificationState';

const [NotificationContext, useNotificationContext] = createStoreContext<NotificationContextValue>(
  'useNotificationContext',
  'NotificationContextProvider',
);

export { useNotificationContext };

export function NotificationProvider({ children }: PropsWithChildren) {
  const userId = useUserContext().user?.information.id.value;
  const [store] = useState(() =>
    createStore<NotificationContextValue>((own) => createNotificationState(own, false, () => false)),
  );

  // Each user starts from nothing, and an answer to the one before is dropped.
  useEffect(() => {
    let isCurrent = true;
    const state = createNotificationState(store, userId !== undefined, () => isCurrent);
    store.set(state);
    void state.getNotifications('all');
    return () => {
      isCurrent = false;
    };
  }, [store, userId]);

  return <NotificationContext value={store}>{children}</NotificationContext>;
}
