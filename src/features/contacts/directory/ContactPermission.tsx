import { PermissionCard } from '@/components';
import { type PermissionRequestState, useLanguageContext } from '@/contexts';
import type { TextKey } from '@/locales';
import { ContactsAnimation } from './ContactsAnimation';

const messages: Record<PermissionRequestState, TextKey> = {
  initial: 'grant_access2',
  requesting: 'contacts_permission_requesting_message',
  denied: 'contacts_permission_denied_message',
  error: 'permission_request_failed',
};

interface ContactPermissionProps {
  permissionState: PermissionRequestState;
  permissionError: string;
  onRequestPermission: () => void;
  onRetry: () => void;
  onOpenSettings: () => void;
}

/** Stands in for the directory while the app may not read the address book. */
export function ContactPermission({
  permissionState: state,
  permissionError,
  onRequestPermission,
  onRetry,
  onOpenSettings,
}: ContactPermissionProps) {
  const { t } = useLanguageContext();

  return (
    <PermissionCard
      state={state}
      message={(state === 'error' && permissionError) || t.locale[messages[state]]}
      renderAnimation={(speed) => <ContactsAnimation speed={speed} />}
      onRequest={onRequestPermission}
      onRetry={onRetry}
      onOpenSettings={onOpenSettings}
    />
  );
}
