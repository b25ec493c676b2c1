import { useEffect } from 'react';
import { useUserContext } from '@/contexts';
import { onForeground } from '@/core/device';
import { getNotificationPermissionStatus } from '@/core/permissions';
import { pushPlatform } from '@/platform/pushPlatform';
import { system } from '@/platform/system';

async function optIn() {
  if ((await getNotificationPermissionStatus()) === 'granted') await pushPlatform.setUserPermission(true);
}

/**
 * On an iPhone, a sign-out turns push messages off. This hook turns them on again for whoever signs in, if the system
 * allows notifications.
 */
export function usePushOptIn(): void {
  const { isLogin } = useUserContext();

  useEffect(() => {
    if (!isLogin || !system.isIOS) return;
    const follow = () => void optIn().catch(console.error);
    follow();
    // While the app was in the background, the user may have allowed notifications in the system's settings.
    return onForeground(follow);
  }, [isLogin]);
}
