import { useEffect, useRef } from 'react';
import {
  useConsultancyRequestsContext,
  useContactsContext,
  useLanguageContext,
  useModalManagerContext,
  useNotificationContext,
  useUserContext,
} from '@/contexts';
import { watchSignIn } from '@/core/http';
import { safeOpenURL } from '@/core/links';
import { watchFront } from '@/core/navigation';
import type { NotificationRecord } from '@/core/records/notification';
import type { RouteMeans } from './notificationRoutes';
import { navigatePushNotification, openNotificationRow } from './openNotification';

export function useNotificationRouter() {
  const { t, language } = useLanguageContext();
  const userId = useUserContext().user?.information.id.value;
  const { showWebView, closePages } = useModalManagerContext();
  const { setNotificationFilterId } = useContactsContext();
  const { followComeback } = useNotificationContext();
  const { hasConsultancyRequests, fetchConsultancyRequests } = useConsultancyRequestsContext();

  const waiting = useRef<(userId: string) => void>(undefined);

  useEffect(() => {
    if (userId) waiting.current?.(userId);
    waiting.current = undefined;
  }, [userId]);

  const means: RouteMeans = {
    withUser(open) {
      if (userId) return open(userId);
      const [isSameSignIn, isInFront] = [watchSignIn(), watchFront()];
      waiting.current = (id) => isSameSignIn() && isInFront() && open(id);
    },
    languageCode: language.code,
    closePages,
    showWebView,
    findFirstRequest: () => void (hasConsultancyRequests || fetchConsultancyRequests()),
    setNotificationFilterId,
    openLink: (address) => void safeOpenURL(t, address),
  };

  /**
   * Called when a pressed push message has been marked as read. A notification list that was loaded before that still
   * shows the message as unread, so the list is loaded again.
   */
  const followPress = () => void (userId && followComeback());

  return {
    openPush: (payload: string) => navigatePushNotification(payload, means, followPress),
    openRow: (row: NotificationRecord) => openNotificationRow(row, means),
  };
}
