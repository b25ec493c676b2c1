import { StyleSheet } from 'react-native';
import { PermissionCard, type PermissionCardState, ScrollView } from '@/components';
import { useCalendarContext, useLanguageContext } from '@/contexts';
import { openAppSettingsWithFallback } from '@/core/permissions';
import type { TextKey } from '@/locales';
import { MORNING, timeOn } from '../dayMinutes';
import { CalendarAnimation } from './CalendarAnimation';
import type { PermissionRequest } from './usePermissionRequest';

const messages: Record<PermissionCardState, TextKey> = {
  initial: 'calendar_permission_required',
  requesting: 'calendar_permission_requesting_message',
  syncing: 'calendar_sync_message',
  denied: 'calendar_permission_denied_message',
  error: 'permission_request_failed',
  granted: 'calendar_permission_granted_message',
};

export function CalendarPermission({ request }: { request: PermissionRequest }) {
  const { locale } = useLanguageContext().t;
  const { currentDate, createEventWithForm } = useCalendarContext();
  const { state } = request;

  async function handleOpenSettings() {
    await openAppSettingsWithFallback(locale.error, locale.cannot_open_settings, locale.ok);
    request.reset();
  }

  function handleCreateFirstEvent() {
    createEventWithForm({
      title: locale.my_first_event,
      notes: locale.welcome_event_notes,
      startDate: timeOn(currentDate, MORNING),
      calendarCategory: 'OTHER',
    });
    request.reset();
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PermissionCard
        state={state}
        message={locale[request.hasSyncFailed ? 'calendar_sync_failed' : messages[state]]}
        renderAnimation={(speed) => <CalendarAnimation speed={speed} loops={state !== 'granted'} />}
        onRequest={request.request}
        onRetry={request.retry}
        onOpenSettings={handleOpenSettings}
        firstStep={{ title: locale.new_event, onPress: handleCreateFirstEvent }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 80 } });
