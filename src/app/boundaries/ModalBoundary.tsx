import { type PropsWithChildren, useEffect, useState } from 'react';
import { Modal, ReadFailure } from '@/components';
import { useLanguageContext } from '@/contexts';
import { ErrorBoundary } from '@/platform/ErrorBoundary';

/** Calls `onMount` once the tree around it has rendered without an error. */
function Mounted({ onMount }: { onMount: (isSound: true) => void }) {
  useEffect(() => onMount(true), [onMount]);
  return null;
}

/**
 * When an app-wide modal throws, shows another modal with the error text instead. `onClose` clears the state that
 * opened the first one.
 */
export function ModalBoundary({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const { t } = useLanguageContext();
  // Once the user has closed the error text, it stays away until the modal renders without an error. Otherwise a modal
  // that throws even while it is closed would bring the text back at once.
  const [tellsOfFailure, setTellsOfFailure] = useState(true);

  function close(retry: () => void) {
    setTellsOfFailure(false);
    onClose();
    retry();
  }

  return (
    <ErrorBoundary
      fallback={(retry) => (
        <Modal
          visible={tellsOfFailure}
          title={t.locale.valuation_tab_error}
          showClose
          setIsModalVisible={() => close(retry)}
        >
          <ReadFailure onRetry={retry} />
        </Modal>
      )}
    >
      {children}
      <Mounted onMount={setTellsOfFailure} />
    </ErrorBoundary>
  );
}
