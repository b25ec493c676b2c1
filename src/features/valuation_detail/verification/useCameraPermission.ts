import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { openAppSettings } from '@/core/permissions';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { permissions } from '@/platform/permissions';

/** The storage key whose value is "true" once this screen has asked the user for the camera. */
const ASKED_KEY = 'isPermissionsCameraGiven';

const wasAsked = async () => (await getStorageItem(ASKED_KEY)) === 'true';

/** Whether the permission is granted. If it cannot be checked, it counts as refused. */
const isGranted = async (status: Promise<string>) => (await status.catch(() => 'denied')) === 'granted';

async function checkOrAskAgain(): Promise<boolean> {
  return (
    (await isGranted(permissions.check('camera'))) || ((await wasAsked()) && isGranted(permissions.request('camera')))
  );
}

/**
 * `hasPermission` is `undefined` until it is known. The system's settings are opened only if the user refuses again.
 */
export function useCameraPermission() {
  const { t } = useLanguageContext();
  const [hasPermission, setHasPermission] = useState<boolean>();

  useEffect(() => {
    void checkOrAskAgain().then(setHasPermission);
    // The user may have given the permission in the system's settings.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void isGranted(permissions.check('camera')).then(setHasPermission);
    });
    return () => subscription.remove();
  }, []);

  async function request() {
    const isRepeated = await wasAsked();
    const rationale = {
      title: t.locale.camera_permission,
      message: t.locale.scan_qr_permission,
      buttonPositive: t.locale.grant_allow,
      buttonNegative: t.locale.Cancel,
    };
    const isGiven = await isGranted(permissions.request('camera', rationale));
    setHasPermission(isGiven);
    if (!isGiven && isRepeated) await openAppSettings();
    // If this fails, `setStorageItem` logs it, and the next refusal may count as the first.
    await setStorageItem(ASKED_KEY, 'true').catch(() => {});
  }

  return { hasPermission, request };
}
