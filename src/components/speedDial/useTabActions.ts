/*
 * Gathers what the main tabs' dials can do into one object of callbacks, which navigate or open a
 * form. The functions for forms come from contexts, so the hook has to run inside their providers.
 * It builds a new object on each render.
 */
import { useCalendarContext, useContactsContext, useModalManagerContext, useUserContext } from '@/contexts';
import { navigate, navigateOverWizard } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';

function openNewContact(contact: ContactRecord) {
  // Without an `Id`, no detail page is opened.
  if (!contact.Id) return;
  const CreateDate = contact.CreateDate ?? new Date().toISOString();
  // `Following` comes after the spread, so it is true whatever the record says. An existing
  // `CreateDate` is kept.
  navigateOverWizard('ContactDetail', { item: { ...contact, Following: true, CreateDate } });
}

/** Returns callbacks for the main tabs' speed dials. `chatType` selects the questions that Ilvar suggests first. */
export function useTabActions(chatType?: 'agent' | 'analysis' | 'investment' | 'valuation') {
  const { location } = useUserContext();
  const { createEventWithForm } = useCalendarContext();
  const { createContactWithForm } = useContactsContext();
  const { showSellerLead } = useModalManagerContext();

  return {
    Ilvar: () => navigate('AI', { type: chatType, status: 'new' }),
    Valuation: () => navigateOverWizard('ValuationType', {}),
    // Opening the calendar is left to `onSuccess`, so it doesn't happen right on the press.
    Event: () => createEventWithForm(null, { onSuccess: () => navigate('Assistant', { activeTab: 'calendar' }) }),
    Alarm: () => navigate('Assistant', { activeTab: 'alert', redirect: 'add' }),
    Comparable: () => navigate('Analysis', { activeTab: 'comparable' }),
    Investment: () => navigate('Analysis', { activeTab: 'trend' }),
    Contact: () => createContactWithForm(null, { leadOn: openNewContact }),
    Agents() {
      navigate('Agents');
      showSellerLead({ source: 'mobile_agentList', coordinate: location });
    },
  };
}
