import { act, renderHook } from '@testing-library/react-native';
import { ModalManagerProvider, useModalManagerContext } from './ModalManagerContext';

const mount = () => renderHook(useModalManagerContext, { wrapper: ModalManagerProvider }).result.current;

test('pages close on their own, and a form keeps what is typed in it', () => {
  const modals = mount();
  act(() => {
    modals.showSellerLead({ source: 'mobile_agents', agentId: 'agent-1' });
    modals.showSupport('sales');
    modals.showWebView('https://site.example/terms');
  });
  act(modals.closePages);
  expect(modals).toMatchObject({
    sellerLead: { agentId: 'agent-1' },
    supportType: null,
    isWebViewModalVisible: false,
    urlForWebViewModal: null,
  });
});
