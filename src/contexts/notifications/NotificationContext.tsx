import { type PropsWithChildren, useEffect, useReducer, useState } from 'react';
import { onReconnect } from '@/core/device';
import { createStore } from '../createStore';
import { createStoreContext } from '../createStoreContext';
import { useComebackRead } from '../useComebackRead';
import { useOnSignOut } from '../useOnSignOut';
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

  // At launch, the push inbox is read even before `userId` is known. If the last user's sign-in then turns out to have
  // ended, `userId` stays undefined, so it can't show that the state must be emptied. The count of sign-outs does.
  const [signOuts, countSignOut] = useReducer((count: number) => count + 1, 0);
  useOnSignOut(countSignOut);

  // Each user starts with an empty state, and answers for the previous user are dropped.
  useEffect(() => {
    let isCurrent = true;
    const state = createNotificationState(store, userId !== undefined, () => isCurrent);
    store.set(state);
    void state.getNotifications('all');
    const stopRetrying = onReconnect(() => {
      const { hasFailed, hasNextPageFailed } = store.get();
      if (hasFailed) void state.reloadNotifications();
      else if (hasNextPageFailed) void state.getMoreNotifications();
    });
    return () => {
      isCurrent = false;
      stopRetrying();
    };
  }, [store, userId, signOuts]);

  useComebackRead(userId, () => store.get().followComeback());

  return <NotificationContext value={store}>{children}</NotificationContext>;
}
