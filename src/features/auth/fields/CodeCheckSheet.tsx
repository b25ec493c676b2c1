import { Modal } from '@/components';
import { useLanguageContext } from '@/contexts';
import { CodePanel } from '../code/CodePanel';
import { VerificationComponent } from '../code/VerificationComponent';
import type { CodeCheck } from './useCodeCheck';

export function CodeCheckSheet({ codeCheck, address }: { codeCheck: CodeCheck; address: string }) {
  const { t } = useLanguageContext();
  const { channel, entry, isPending, isBusy } = codeCheck;

  return (
    <Modal
      visible={codeCheck.isOpen}
      setIsModalVisible={codeCheck.close}
      presentationStyle="formSheet"
      title={t.locale.a_send_btn}
      showClose
    >
      <CodePanel
        channel={channel}
        address={address}
        entry={entry}
        isPending={isPending}
        isBusy={isBusy}
        onSend={codeCheck.send}
        onCheck={codeCheck.check}
      >
        <VerificationComponent entry={entry} onEnd={codeCheck.expire} onSubmit={codeCheck.check} />
      </CodePanel>
    </Modal>
  );
}
