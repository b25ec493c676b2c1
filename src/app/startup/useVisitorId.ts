import { useEffect } from 'react';
import { useUserContext } from '@/contexts';
import { settings } from '@/core/settings';
import { device } from '@/platform/device';
import { fingerprint } from '@/platform/fingerprint';

const DELAY_MS = 2000;

async function getVisitorInfo(): Promise<string> {
  try {
    return await fingerprint.getVisitorId({ apiKey: settings.pInterfaceF, region: 'eu' });
  } catch (error) {
    console.log('Error: ', error);
    return device.getUniqueId();
  }
}

/** Fetches the id by which the service knows this device, once the signed-in state has settled. */
export function useVisitorId(): void {
  const { isLogin, fingerPrint, setFingerPrint } = useUserContext();

  useEffect(() => {
    if (fingerPrint) return;
    const timer = setTimeout(() => getVisitorInfo().then(setFingerPrint, console.error), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLogin, fingerPrint, setFingerPrint]);
}
