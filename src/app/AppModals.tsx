import { InformationBoxModal, SupportModal, WebViewModal } from '@/components';
import { useModalManagerContext } from '@/contexts';
import { SellerLeadModal } from '@/features/agents';
import { IlvarHistoryModal } from '@/features/assistant/history/IlvarHistoryModal';
import { CreateEvent, EventViewer } from '@/features/calendar';
import { ContactSheets } from '@/features/contacts';
import { FavoriteListActionSheet } from '@/features/favorites/sheets/FavoriteListActionSheet';
import { SearchModal } from '@/features/search';

function HelpSheet() {
  const { infoBoxContent, hideInfoBox } = useModalManagerContext();
  return <InformationBoxModal content={infoBoxContent} onClose={hideInfoBox} />;
}

function WebPages() {
  const modals = useModalManagerContext();

  return (
    <>
      <SupportModal
        isVisible={modals.isSupportModalVisible}
        setIsModalVisible={modals.setIsSupportModalVisible}
        type={modals.supportType}
      />
      <WebViewModal
        isVisible={modals.isWebViewModalVisible}
        setIsModalVisible={modals.setIsWebViewModalVisible}
        url={modals.urlForWebViewModal}
        setUrl={modals.setUrlFormWebViewModal}
        isShowCheckbox={modals.isShowCheckbox}
        isCheckboxChecked={modals.isCheckboxCheckedForWebViewModal}
        setIsCheckboxChecked={modals.setIsCheckboxCheckedForWebViewModal}
      />
    </>
  );
}

/** The modals that any screen may open through the modal manager. Each exists once, above every screen. */
export function AppModals() {
  return (
    <>
      <SearchModal />
      <HelpSheet />
      <WebPages />
      <FavoriteListActionSheet />
      <ContactSheets />
      <SellerLeadModal />
      <EventViewer />
      <CreateEvent />
      <IlvarHistoryModal />
    </>
  );
}
