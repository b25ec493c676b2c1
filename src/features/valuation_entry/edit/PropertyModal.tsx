import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { formColumn, InformationBoxModal, Modal } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import type { InformationBoxItem } from '@/core/records/informationBox';
import type { PropertyRecord } from '@/core/records/property';
import { createValidity } from '../form';
import { HelpProvider } from '../help/HelpProvider';
import { kindOfProperty } from '../propertyKind';
import { Calculating } from '../queue/Calculating';
import { useRevaluation } from '../queue/useRevaluation';
import type { EditFormHandle } from './definition';
import { editForms } from './editForms';

interface PropertyModalProps {
  isVisible: boolean;
  onClose: () => void;
  immovableData: PropertyRecord;
  /** Whether the user's record is reloaded when the service has accepted the property for valuation. */
  isTryAgain: boolean;
  /** Called when the property has its new value and the modal has closed. */
  onRevalued: () => void;
}

/** Edits a stored property and has it valued again. The form starts from the stored values whenever the modal opens. */
export function PropertyModal({ isVisible, onClose, immovableData, isTryAgain, onRevalued }: PropertyModalProps) {
  const { t } = useLanguageContext();
  const { isWaiting, isLocked, startValuation, stopWaiting } = useRevaluation();
  const [validity] = useState(createValidity);
  const { refusals, awaited } = useStore(validity);
  const [help, setHelp] = useState<readonly InformationBoxItem[] | null>(null);
  const edited = useRef<EditFormHandle>(null);

  const kind = kindOfProperty(immovableData);
  const editForm = editForms[kind];

  function confirm() {
    Keyboard.dismiss();
    const edit = edited.current?.confirm();
    if (!edit) return;

    startValuation(immovableData, {
      edit,
      reloadsUser: isTryAgain,
      failureLog: editForm.failureLog,
      onValuated() {
        onClose();
        onRevalued();
      },
    });
  }

  function close() {
    stopWaiting();
    onClose();
  }

  return (
    <Modal
      visible={isVisible}
      setIsModalVisible={close}
      title={t.locale.edit}
      showClose
      disableClose={isLocked}
      onFilter={confirm}
      disableFilter={isWaiting || awaited > 0 || refusals > 0}
      style={formColumn}
    >
      {isWaiting && <Calculating />}
      {/* The fields are hidden instead of removed, so that the user's edits are still there after a failure. */}
      <View style={isWaiting ? styles.hidden : styles.fields}>
        <HelpProvider kind={kind} showInfoBox={setHelp}>
          <editForm.Body ref={edited} stored={immovableData} validity={validity} />
        </HelpProvider>
      </View>
      <InformationBoxModal content={help} onClose={() => setHelp(null)} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fields: { gap: formColumn.gap },
  hidden: { display: 'none' },
});
