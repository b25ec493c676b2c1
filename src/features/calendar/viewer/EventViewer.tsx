import { useEffect, useEffectEvent, useState } from 'react';
import { Button, CircleButton, Modal, sharedStyles, Text, TouchableOpacity, useCalendarLocale } from '@/components';
import { useCalendarContext, useLanguageContext, useModalManagerContext, useThemeContext } from '@/contexts';
import { onForeground } from '@/core/device';
import { showMessage } from '@/core/messages';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { extractUserNotes, findCopy, itemOfCopy, toContactId } from '@/services/calendar';
import { parseClickableText, webLink } from './clickableText';
import { QuickContact, ShareSection } from './EventActions';
import { EventDetailRow } from './EventDetailRow';
import { EventTimelineView } from './EventTimelineView';
import { LocationSection } from './LocationSection';
import { hasEnded } from './timelineFacts';

/** Shows the event that the modal manager holds. */
export function EventViewer() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { eventViewer, showEventViewer, hideEventViewer } = useModalManagerContext();
  const { subscribeToRefresh } = useCalendarContext();

  // A sync may change the event while it is shown. If a reminder has started the app, the event is even shown before
  // the first sync is over.
  const showLatest = useEffectEvent(() => {
    if (!eventViewer) return;
    const { event, handlers, calendars, timezoneInfo } = eventViewer;
    const copy = findCopy(event.id);
    if (copy) return showEventViewer(itemOfCopy(copy, calendars), handlers, calendars, timezoneInfo);
    // No copy of the event is stored. An event with a `calendar` was read from the device itself and needs no copy. Any
    // other event had a copy, which was dropped because the event has been deleted in the system's calendar.
    if (event.calendar) return;
    hideEventViewer();
    showMessage({ message: t.locale.no_result_found, type: 'warning' });
  });
  useEffect(() => subscribeToRefresh(() => showLatest()), [subscribeToRefresh]);

  // The last event stays while the sheet slides away.
  const [shown, setShown] = useState(eventViewer);
  if (eventViewer && eventViewer !== shown) setShown(eventViewer);
  if (!shown) return null;

  const { event, handlers } = shown;
  const { onEdit, onGoToProfile } = handlers;
  const contactId = toContactId(event.contactId);

  const closeAnd = (action: () => void) => () => {
    hideEventViewer();
    action();
  };
  const edit = event.isOccurrence ? undefined : closeAnd(() => onEdit(event));

  return (
    <Modal
      visible={!!eventViewer}
      setIsModalVisible={hideEventViewer}
      title={t.locale.event_details}
      showClose
      rightButton={
        edit && (
          <CircleButton
            iconName="calendar-pen"
            label={t.locale.edit}
            iconColor={colors.alwaysWhite}
            iconBackgroundColor={colors.tavorinBlue}
            onPress={edit}
          />
        )
      }
    >
      <EventDetails
        key={event.id}
        event={event}
        onEdit={edit}
        onOpenContact={contactId && onGoToProfile ? closeAnd(() => onGoToProfile(contactId)) : undefined}
      />
    </Modal>
  );
}

interface EventDetailsProps {
  event: CalendarEventItem;
  onEdit?: () => void;
  onOpenContact?: () => void;
}

function EventDetails({ event, onEdit, onOpenContact }: EventDetailsProps) {
  const { t } = useLanguageContext();
  const [now, setNow] = useState(() => new Date());
  useEffect(() => onForeground(() => setNow(new Date())), []);
  const notes = extractUserNotes(event.summary);
  const url = event.url.trim();
  const times = <EventTimelineView event={event} now={now} />;
  // Sets dayjs's current language, in which `ShareSection` writes the date of an invitation.
  useCalendarLocale();

  return (
    <>
      <Text role="heading" type="h1" style={sharedStyles.textAlignCenter}>
        {event.title}
      </Text>
      {onEdit ? (
        <TouchableOpacity accessibilityHint={t.locale.edit} hitSlop={0} onPress={onEdit}>
          {times}
        </TouchableOpacity>
      ) : (
        times
      )}
      {!!notes && <EventDetailRow label={t.locale.valuation_tab_notes} segments={parseClickableText(notes)} />}
      {!!url && <EventDetailRow label={t.locale.web_conf} segments={[webLink(url)]} />}
      {!!event.location.trim() && <LocationSection location={event.location} />}
      {!hasEnded(event, now) && <ShareSection event={event} />}
      {onOpenContact && (
        <Button icon="user" onPress={onOpenContact}>
          {t.locale.contact_detail}
        </Button>
      )}
      <QuickContact event={event} />
    </>
  );
}
