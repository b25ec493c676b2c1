import { InformationBoxModal } from '@/components';
import { useModalManagerContext } from '@/contexts';

function HelpSheet() {
  const { infoBoxContent, hideInfoBox } = useModalManagerContext();
  return <InformationBoxModal content={infoBoxContent} onClose={hideInfoBox} />;
}

/** The modals that any screen may open through the modal manager. Each exists once, above every screen. */
export function AppModals() {
  return (
    <>
      <HelpSheet />
    </>
  );
}
