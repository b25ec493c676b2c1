import { act, renderHook } from '@testing-library/react-native';
import { ModalManagerProvider, useModalManagerContext } from './ModalManagerContext';

const mount = () => renderHook(useModalManagerContext, { wrapper: ModalManagerProvider }).result.current;

test('a later seller lead does not go to the agent of an earlier one', () => {
  const modals = mount();
  act(() => {
    modals.setAgentIdForSellerModal('agent-1');
    modals.setGeoInformationForSellerModal({ level: 3 });
    modals.setUrlForSellerModal('mobile_agents');
  });
  expect(modals.agentIdForSellerModal).toBe('agent-1');

  act(() => modals.setUrlForSellerModal(null));
  act(() => modals.setUrlForSellerModal('mobile_agentList'));
  expect(modals).toMatchObject({ agentIdForSellerModal: null, geoInformationForSellerModal: null });
});
