import type { PropsWithChildren } from 'react';
import { createRequiredContext } from '../createRequiredContext';

export interface NotificationContextValue {
  /** Unread notifications of the service and of the push inbox together. */
  notificationCount: number;
}

const [NotificationContext, useNotificationContext] = createRequiredContext<NotificationContextValue>(
  'useNotificationContext',
  'NotificationProvider',
);

export { useNotificationContext };

export function NotificationProvider({ children }: PropsWithChildren) {
  return <NotificationContext value={{ notificationCount: 0 }}>{children}</NotificationContext>;
}
