import { useContactsContext, useLanguageContext, useModalManagerContext, useUserContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import type { NotificationRecord } from '@/core/records/notification';
import type { RouteMeans } from './notificationRoutes';
import { navigatePushNotification, openNotificationRow } from './openNotification';

export function useNotificationRouter() {
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const { showWebView } = useModalManagerContext();
  const { setNotificationFilterId } = useContactsContext();

  const means: RouteMeans = {
    userId: user?.information.id.value,
    languageCode: language.code,
    showWebView,
    setNotificationFilterId,
    openLink: (address) => void safeOpenURL(t, address),
  };

  return {
    openPush: (payload: string) => void navigatePushNotification(payload, means),
    openRow: (row: NotificationRecord) => openNotificationRow(row, means),
  };
}
