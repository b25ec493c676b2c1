import { type PropsWithChildren, useEffect, useState } from 'react';
import { Modal, ReadFailure } from '@/components';
import { useLanguageContext } from '@/contexts';
import { ErrorBoundary } from '@/platform/ErrorBoundary';

/** Runs once the tree that it stands in has rendered without an error. */
function Mounted({ onMount }: { onMount: (isSound: true) => void }) {
  useEffect(() => onMount(true), [onMount]);
  return null;
}

/** An app-wide modal that throws gives way to one with the error text. `onClose` clears what had opened it. */
export function ModalBoundary({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const { t } = useLanguageContext();
  // One that throws even while closed must not bring the error back at each closing.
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
