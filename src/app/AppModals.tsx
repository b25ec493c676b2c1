import { useEffect } from 'react';
import { InformationBoxModal, SupportModal, WebViewModal } from '@/components';
import { useCalendarContext, useContactsContext, useModalManagerContext, useSearchContext } from '@/contexts';
import { SellerLeadModal } from '@/features/agents';
import { IlvarHistoryModal } from '@/features/assistant/history/IlvarHistoryModal';
import { CreateEvent, EventViewer } from '@/features/calendar';
import { ContactSheets } from '@/features/contacts';
import { FavoriteListActionSheet } from '@/features/favorites/sheets/FavoriteListActionSheet';
import { SearchModal } from '@/features/search';
import { links } from '@/platform/links';
import { ModalBoundary } from './boundaries/ModalBoundary';

function HelpSheet() {
  const { infoBoxContent, hideInfoBox } = useModalManagerContext();
  return <InformationBoxModal content={infoBoxContent} onClose={hideInfoBox} />;
}

function WebPages() {
  const modals = useModalManagerContext();

  return (
    <>
      <SupportModal type={modals.supportType} onClose={modals.hideSupport} />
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

const managedModals = { HelpSheet, WebPages, FavoriteListActionSheet, SellerLeadModal, EventViewer, IlvarHistoryModal };

/** The modals that any screen may open through a context. Each exists once, above every screen. */
export function AppModals() {
  const { closeAll, closePages } = useModalManagerContext();
  const { setIsModalVisible: setIsSearchVisible } = useSearchContext();
  const { hideCreateContact, hideContactShareSheet } = useContactsContext();
  const { closeCreateEvent } = useCalendarContext();

  // The screen that a link opens must not come up beneath a page.
  useEffect(() => links.subscribe(closePages), [closePages]);

  function closeContactSheets() {
    hideCreateContact();
    hideContactShareSheet();
  }

  return (
    <>
      <ModalBoundary onClose={() => setIsSearchVisible(false)}>
        <SearchModal />
      </ModalBoundary>
      <ModalBoundary onClose={closeContactSheets}>
        <ContactSheets />
      </ModalBoundary>
      <ModalBoundary onClose={closeCreateEvent}>
        <CreateEvent />
      </ModalBoundary>
      {Object.entries(managedModals).map(([name, ManagedModal]) => (
        <ModalBoundary key={name} onClose={closeAll}>
          <ManagedModal />
        </ModalBoundary>
      ))}
    </>
  );
}
