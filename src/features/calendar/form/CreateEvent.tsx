import { CircleButton, InfoBox, Modal, sharedStyles } from '@/components';
import { useCalendarContext, useLanguageContext, useThemeContext } from '@/contexts';
import type { EventForm } from '@/core/records/calendarEvent';
import { useWrite } from '@/core/requests';
import { CreateEventQuickTemplates } from './CreateEventQuickTemplates';
import { finishedForm, withCategory } from './eventDraft';
import { AlarmSection, BasicsSection, ContactSection, DetailsSection, TimeSection } from './sections';
import { useEventDraft } from './useEventDraft';

/** The app's one event form. Screens open it through the calendar context, which also saves what was entered. */
export function CreateEvent() {
  const { initialEventForm } = useCalendarContext();
  return initialEventForm && <EventFormSheet initial={initialEventForm} />;
}

function EventFormSheet({ initial }: { initial: EventForm }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isEventFormVisible, showing, savedShowing, ...calendar } = useCalendarContext();
  const { closeCreateEvent, handleEventSave, handleEventDeletion } = calendar;
  const deletion = useWrite();
  const form = useEventDraft(initial);
  const { draft, update } = form;
  const { isEditing } = draft;

  function handleSave() {
    if (draft.title.trim()) void handleEventSave(finishedForm(draft));
  }

  const handleDelete = () =>
    deletion.run(() => handleEventDeletion(draft.id), { onDone: (isDeleted) => isDeleted && closeCreateEvent() });

  return (
    <Modal
      visible={isEventFormVisible}
      setIsModalVisible={closeCreateEvent}
      title={isEditing ? t.locale.edit : t.locale.add_event}
      showClose
      onFilter={handleSave}
      loadingFilter={savedShowing === showing}
      rightButton={
        isEditing && (
          <CircleButton
            iconName="trash"
            iconColor={colors.alwaysWhite}
            iconBackgroundColor={colors.red}
            onPress={handleDelete}
          />
        )
      }
    >
      <InfoBox
        message={isEditing ? t.locale.event_edit_info : t.locale.event_creation_info}
        containerStyle={sharedStyles.marginTop2_5}
      />
      {!isEditing && (
        <CreateEventQuickTemplates
          currentCategory={draft.calendarCategory}
          onCategorySelect={(category) => update((current) => withCategory(current, category, t))}
        />
      )}
      <ContactSection {...form} />
      <BasicsSection {...form} />
      <TimeSection {...form} />
      <DetailsSection {...form} />
      <AlarmSection {...form} />
    </Modal>
  );
}
