import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionSheetHeader, InfoBox, NumberInput, Select, Sheet, TextInput } from '@/components';
import { useConsultancyRequestsContext, useLanguageContext, useUserContext } from '@/contexts';
import { parseLocaleNumber, symbolOf } from '@/core/format';
import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import type { SelectOption } from '@/core/options';
import { type ConsultancyRequestRecord, consultancyIdOf } from '@/core/records/consultancy';
import { Currencies } from '@/core/reference';
import { useWrite } from '@/core/requests';
import { closeRequest } from '../api';
import {
  asksForPrice,
  type ClosureReason,
  type ClosureType,
  closureKinds,
  getClosureReasons,
  getClosureTypes,
  LEAST_PRICE,
  submissionOf,
} from './closureReasons';

const SNAP_POINTS = [50, 85];
const PRICE_STEP = 10_000;

interface ClosureForm {
  type?: SelectOption<ClosureType>;
  reason?: ClosureReason;
  price?: string;
  note: string;
}

const BLANK: ClosureForm = { note: '' };

interface ConsultancyClosureSheetProps {
  /** The sheet is open while there is a request. */
  request: ConsultancyRequestRecord | undefined;
  onClose: () => void;
}

/**
 * Where an agent records how a request ended. The sheet closes once the service has accepted or refused the record,
 * unless the agent has opened the sheet for another request meanwhile.
 */
export function ConsultancyClosureSheet({ request, onClose }: ConsultancyClosureSheetProps) {
  const [shown, setShown] = useState(request);
  if (request && request !== shown) setShown(request);
  return shown && <ClosureSheet key={consultancyIdOf(shown)} visible={!!request} request={shown} onClose={onClose} />;
}

interface ClosureSheetProps {
  visible: boolean;
  request: ConsultancyRequestRecord;
  onClose: () => void;
}

function ClosureSheet({ visible, request, onClose }: ClosureSheetProps) {
  const { t, language } = useLanguageContext();
  const { currency: chosenCurrency } = useUserContext();
  const { fetchConsultancyRequests } = useConsultancyRequestsContext();
  const [form, setForm] = useState(BLANK);
  const { isBusy: isSending, run } = useWrite();
  const { type, reason, price, note } = form;
  const change = (changes: Partial<ClosureForm>) => setForm((held) => ({ ...held, ...changes }));
  const currency = chosenCurrency?.value ?? Currencies.Try;
  const typedPrice = parseLocaleNumber(price, language.isoCode);
  const submission = submissionOf(reason, typedPrice, note, currency);

  function close() {
    setForm(BLANK);
    onClose();
  }

  /**
   * If the sheet is closed while the form is being sent, the form keeps its entries. The agent can then send them again
   * if the service does not confirm the closure.
   */
  const dismiss = () => (isSending ? onClose() : close());

  async function handleCloseConsultancy() {
    if (!submission) return;
    const outcome = await run(() => closeRequest(consultancyIdOf(request), submission), {
      logLine: 'Error closing consultancy:',
      onDone: close,
      // Only a refusal closes the form. Without an answer from the service it stays, to be sent again.
      onError: (error) => error instanceof HttpError && close(),
    });
    if (!outcome) return;
    if (!outcome.isDone || !outcome.answer) showMessage({ message: t.locale.consultancy_close_error, type: 'danger' });
    // Reload after a failure too: the service may have done what it did not confirm.
    void fetchConsultancyRequests();
  }

  return (
    <Sheet
      visible={visible}
      label={t.locale.close_the_deal}
      snapPoints={SNAP_POINTS}
      // With a closure type, the form has more fields and needs more room.
      index={type ? 1 : 0}
      scroll
      onClose={dismiss}
      contentStyle={styles.form}
      header={
        <ActionSheetHeader
          multiSelect
          gestureEnabled
          title={t.locale.close_the_deal}
          isLoading={isSending}
          canConfirm={!!submission}
          handleClose={dismiss}
          handleConfirm={handleCloseConsultancy}
        />
      }
    >
      <InfoBox type="warning" message={t.locale.closing_deal_warning} containerStyle={styles.warning} />
      <Select
        type="half"
        isRequired
        label={t.locale.closure_type}
        placeholder={t.locale.select_closure_type}
        options={getClosureTypes(t)}
        selected={type}
        setSelected={(chosen) => setForm({ ...BLANK, type: chosen, note })}
      />
      {type && (
        <Select
          type="half"
          isRequired
          label={t.locale.closure_reason}
          placeholder={t.locale[closureKinds[type.value].placeholder]}
          options={getClosureReasons(t, type.value)}
          selected={reason}
          setSelected={(chosen) => change({ reason: chosen })}
        />
      )}
      {asksForPrice(reason) && (
        <NumberInput
          isCurrency
          isRequired
          title={`${t.locale.realized_value} (${symbolOf(currency)})`}
          amount={PRICE_STEP}
          minimumValue={LEAST_PRICE}
          value={price}
          setValue={(typed) => change({ price: typed })}
        />
      )}
      <TextInput
        multiline
        numberOfLines={4}
        label={t.locale.closure_note}
        placeholder={t.locale.additional_explanation}
        value={note}
        onChangeText={(typed) => change({ note: typed })}
        textInputContainerStyle={styles.note}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
  warning: { marginTop: 5 },
  note: { minHeight: 100 },
});
