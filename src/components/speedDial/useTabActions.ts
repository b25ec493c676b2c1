import { useCalendarContext, useModalManagerContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';

/** What the speed dials of the main tabs have in common. `chatType` tells the assistant where a new chat began. */
export function useTabActions(chatType: 'agent' | 'analysis' | 'investment' | 'valuation') {
  const { location } = useUserContext();
  const { createEventWithForm } = useCalendarContext();
  const { setMarkersForSellerModal, setMarkerForSellerModal, setUrlForSellerModal } = useModalManagerContext();

  return {
    Ilvar: () => navigate('AI', { type: chatType, status: 'new' }),
    Valuation: () => navigate('ValuationType', {}),
    Event: () => createEventWithForm(null, { onSuccess: () => navigate('Assistant', { activeTab: 'calendar' }) }),
    Alarm: () => navigate('Assistant', { activeTab: 'alert', redirect: 'add' }),
    Agents() {
      navigate('Agents');
      setMarkersForSellerModal([]);
      setMarkerForSellerModal(location && { coordinate: location });
      setUrlForSellerModal('mobile_agentList');
    },
  };
}
