import { openAppSettingsWithFallback } from '@/core/permissions';
import { permissions } from '@/platform/permissions';
import { storePermissionGrant } from '@/services/contacts';
import type { Environment, PermissionStatus } from './contactsState';

const statuses = { granted: 'authorized', denied: 'denied', notDetermined: 'undetermined' } as const;

/** Access to the address book. `onChange` runs after every check and request. */
export function createPermission({ get, set, appearance }: Environment, onChange: () => void) {
  function setStatus(permissionStatus: PermissionStatus) {
    const isAuthorized = permissionStatus === 'authorized';
    set({ permissionStatus, isAuthorized, canPerformActions: isAuthorized && !get().requiresConsent });
    onChange();
  }

  async function checkPermission() {
    try {
      setStatus(statuses[await permissions.check('contacts')]);
    } catch (error) {
      console.error('Error checking contacts permission:', error);
    }
    set({ permissionLoading: false });
  }

  async function requestPermission(force = false): Promise<PermissionStatus> {
    if (get().isAuthorized && !force) return 'authorized';
    const { locale } = appearance().t;
    set({ permissionState: 'requesting', permissionError: '' });
    try {
      const answer = await permissions.request('contacts', {
        title: locale.contacts_permission,
        message: locale.directory_permission,
        buttonPositive: locale.grant_allow,
        buttonNegative: locale.cancel,
      });
      setStatus(statuses[answer]);
      set({ permissionState: answer === 'granted' ? 'initial' : 'denied' });
      if (answer === 'granted') await storePermissionGrant();
    } catch (error) {
      console.error('Error requesting contacts permission:', error);
      setStatus('denied');
      set({ permissionState: 'error', permissionError: locale.permission_request_failed });
    }
    return get().permissionStatus;
  }

  const requestPermissionIfNeeded = async () => (await requestPermission()) === 'authorized';

  const handleRetryPermission = () => set({ permissionState: 'initial', permissionError: '' });

  async function handleOpenSettings() {
    const { locale } = appearance().t;
    handleRetryPermission();
    await openAppSettingsWithFallback(locale.error, locale.not_contact, locale.ok);
  }

  return {
    checkPermission,
    requestPermission,
    requestPermissionIfNeeded,
    handleRetryPermission,
    handleOpenSettings,
  };
}
