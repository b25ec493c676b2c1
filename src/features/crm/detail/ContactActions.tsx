import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedActionButton, BottomActionButton } from '@/components';
import { useCalendarContext, useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';
import { contactDetailList } from '@/core/actions';
import { showMessage } from '@/core/messages';
import { navigate, push, useCloseScreen } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { system } from '@/platform/system';
import type { ContactTab } from './contactTabs';

const mainActions = {
  information: 'editContact',
  calendar: 'addEvent',
  portfolio: 'valuate',
  shared: 'shareListing',
  alarms: 'setAlarm',
  living: 'valuate',
} as const;

interface ContactActionsProps {
  item: ContactRecord;
  tab: ContactTab;
  onEdited: (item: ContactRecord) => void;
}

/**
 * The actions for a followed contact, with the tab's own action first. A contact that is not followed can only be
 * edited.
 */
export function ContactActions({ item, tab, onEdited }: ContactActionsProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { createEventWithForm } = useCalendarContext();
  const { createContactWithForm, setSelectedContactsToShare } = useContactsContext();
  const insets = useSafeAreaInsets();
  const close = useCloseScreen();
  const contactId = item.Id;

  const handleEditContact = () =>
    createContactWithForm(item, { isEditing: true, onSuccess: onEdited, onDelete: close });

  function handleShareWithPerson() {
    // Replaces the contacts that were chosen before, so that the listings picked next go only to this contact.
    setSelectedContactsToShare([contactId]);
    showMessage({ message: t.locale.redirecting_comparables, type: 'success' });
    navigate('Analysis', { activeTab: 'comparable' });
  }

  if (!item.Following) {
    return (
      <BottomActionButton icon="edit-user" onPress={handleEditContact}>
        {t.locale.edit_contact}
      </BottomActionButton>
    );
  }

  // `push` always opens a new wizard. `navigate` could return to a wizard from which this screen was opened, and change
  // it.
  const callbacks = {
    EditContact: handleEditContact,
    Event: () => createEventWithForm({ calendarCategory: 'PORTFOLIO', contactId }, { requireContactAssociation: true }),
    Valuation: () => push('ValuationType', { contactId }),
    Share: handleShareWithPerson,
    Alarm: () => push('AlertAdd', { contactId }),
  };

  return (
    <AnimatedActionButton
      {...contactDetailList(t, callbacks, colors, mainActions[tab])}
      initiallyShrinked
      bottom={system.isAndroid || insets.bottom === 0 ? 15 : 0}
    />
  );
}
