import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LocationInput, Select, Switch, sharedStyles, TextInput } from '@/components';
import { useCalendarContext, useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { ContactSelect, ContactSelectField, type ContactSelectHandle, openContactDetail } from '@/features/contacts';
import { CALENDAR_TYPES, calendarCategoryOptions } from '@/services/calendar';
import { dayOf } from '../dayMinutes';
import { CalendarDatePicker } from '../pickers/CalendarDatePicker';
import { DateRangeSelector } from '../pickers/DateRangeSelector';
import { TimezoneSelector } from '../pickers/TimezoneSelector';
import { alarmOptionList, shownAlarm, withShownAlarm } from './alarms';
import { CreateEventFormSection } from './CreateEventFormSection';
import { wholeDays, withAllDay, withCategory, withContact, withoutContact } from './eventDraft';
import { generateMeetingLink } from './generatedTexts';
import type { DraftProps } from './useEventDraft';

export function ContactSection({ draft, update }: DraftProps) {
  const { t } = useLanguageContext();
  const { closeCreateEvent } = useCalendarContext();
  const picker = useRef<ContactSelectHandle>(null);

  const handleContactSelect = (contact: ContactRecord | null) =>
    update((current) => (contact ? withContact(current, contact, t) : withoutContact(current, t)));

  function handleOpenContactProfile(contact: ContactRecord) {
    closeCreateEvent();
    openContactDetail(contact);
  }

  return (
    <CreateEventFormSection title={t.locale.contact_information_event} icon="user">
      <ContactSelectField
        label={t.locale.event_contact}
        selectedContact={draft.contact}
        onPress={() => picker.current?.show()}
        onUnselect={() => handleContactSelect(null)}
      />
      <ContactSelect
        ref={picker}
        multiselect={false}
        selectedContact={draft.contact}
        onContactSelect={handleContactSelect}
        onSelectedContactClick={handleOpenContactProfile}
        onLeave={closeCreateEvent}
      />
    </CreateEventFormSection>
  );
}

export function BasicsSection({ draft, update, change }: DraftProps) {
  const { t } = useLanguageContext();
  const categories = calendarCategoryOptions(t).map((option) => ({ ...option, icon: 'circle-fill' as const }));

  return (
    <CreateEventFormSection title={t.locale.basic_information} icon="calendar-star">
      <Select
        type="half"
        label={t.locale.calendar_category}
        title={t.locale.select_calendar_category}
        placeholder={t.locale.select_calendar_category}
        options={categories}
        selected={categories.find(({ value }) => value === draft.calendarCategory)}
        setSelected={({ value }) => update((current) => withCategory(current, value, t))}
      />
      <TextInput
        isRequired
        label={t.locale.event_title}
        placeholder={t.locale.event_title_placeholder}
        iconRight="calendar-star"
        value={draft.title}
        triggerRequired={!draft.title.trim()}
        onChangeText={(title) => change({ title })}
        onClearButton={() => change({ title: '' })}
      />
    </CreateEventFormSection>
  );
}

export function TimeSection({ draft, update, change }: DraftProps) {
  const { t } = useLanguageContext();
  const { id, title, calendarCategory, startDate, endDate, timezone } = draft;

  return (
    <CreateEventFormSection title={t.locale.date_and_time} icon="clock">
      <Switch
        label={t.locale.all_day}
        value={draft.isAllDay}
        onValueChange={(isOn) => update((current) => withAllDay(current, isOn))}
      />
      {draft.isAllDay ? (
        <DateRangeSelector
          value={{ startDate: dayOf(startDate), endDate: dayOf(endDate) }}
          setValue={(days) => change(wholeDays(days))}
        />
      ) : (
        <>
          <CalendarDatePicker
            date={{ start: startDate, end: endDate }}
            onDateChange={({ start, end }) => change({ startDate: start, endDate: end })}
            timezone={timezone}
            existingEvent={draft.isEditing ? { id, title, color: CALENDAR_TYPES[calendarCategory].color } : undefined}
          />
          <TimezoneSelector selectedTimezone={timezone} onTimezoneChange={(zone) => change({ timezone: zone })} />
        </>
      )}
    </CreateEventFormSection>
  );
}

export function DetailsSection({ draft, change }: DraftProps) {
  const { t } = useLanguageContext();

  return (
    <CreateEventFormSection title={t.locale.additional_details} icon="edit">
      <TextInput
        multiline
        numberOfLines={4}
        label={t.locale.valuation_tab_notes}
        placeholder={t.locale.event_notes}
        value={draft.notes}
        onChangeText={(notes) => change({ notes })}
      />
      <View style={styles.link}>
        <TextInput
          label={t.locale.web_conf}
          placeholder={t.locale.web_conf_link}
          iconRight="link-alt"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={draft.url}
          onChangeText={(url) => change({ url })}
          onClearButton={() => change({ url: '' })}
          containerStyle={sharedStyles.flex1}
        />
        <Button
          icon="refresh"
          size={14}
          onPress={() => change({ url: generateMeetingLink(draft.startDate, draft.calendarCategory, draft.contact) })}
          style={styles.generate}
        >
          {t.locale.regenerate}
        </Button>
      </View>
      <LocationInput
        label={t.locale.location}
        placeholder={t.locale.event_location}
        value={draft.location}
        onChangeText={(location) => change({ location })}
      />
    </CreateEventFormSection>
  );
}

export function AlarmSection({ draft: { alarms }, change }: DraftProps) {
  const { t } = useLanguageContext();
  const options = alarmOptionList(t);

  return (
    <CreateEventFormSection title={t.locale.notifications} icon="bell">
      <Select
        type="half"
        label={t.locale.second_alert}
        placeholder={t.locale.select_second_alert}
        options={options}
        selected={options.find(({ value }) => value === shownAlarm(alarms))}
        setSelected={({ value }) => change({ alarms: withShownAlarm(alarms, value) })}
      />
    </CreateEventFormSection>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  generate: { width: 'auto', marginBottom: 4, paddingHorizontal: 12, borderRadius: 12 },
});
