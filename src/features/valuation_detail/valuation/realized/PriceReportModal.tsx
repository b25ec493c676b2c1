/*
 * Lets the owner enter an amount and a date and sends them as the realized price. `amountRules`
 * supplies the prefilled amount, the limits and the currency symbol, and the user's own input
 * takes precedence over the prefill. The parsed amount and the date then go into the request. The
 * sheet closes only when the report has succeeded or the user closes it, so a failure leaves the
 * input in place.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionSheetHeader, DatePicker, InfoBox, NumberInput, problemOf, Sheet, View } from '@/components';
import { useDataContext, useLanguageContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { haptics } from '@/platform/haptics';
import { reportRealizedPrice } from '../api';
import { amountRules, type PriceSubject, priceFailureText, realizedPriceRequest, startingDate } from './realizedPrice';

interface PriceReportModalProps extends Pick<PriceSubject, 'property' | 'results' | 'isRent'> {
  isVisible: boolean;
  onClose: () => void;
  onSuccess: () => void;
}

/** The sheet in which the owner reports the price and the date of the property's actual sale or letting. */
export function PriceReportModal({ isVisible, onClose, onSuccess, property, results, isRent }: PriceReportModalProps) {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  /**
   * What the user has typed. Before they type, and after the sheet has closed, the field shows the prefilled amount.
   */
  const [typed, setTyped] = useState<{ text: string | undefined }>();
  /**
   * The date that the user has picked. It is kept when the sheet closes, but used only while the choice of sale or rent
   * and the stored date are the same as when it was picked.
   */
  const [picked, setPicked] = useState<{ date: Date; occasion: string }>();
  const report = useWrite();
  const today = useToday();

  const subject = { property, results, isRent, currency: currency?.value, rates: currencies };
  const { symbol, wasReported, prefill, limits } = amountRules(subject);
  // `typed` wraps the text so that a cleared field, whose text is undefined, differs from an
  // untouched one. Without the wrapper, clearing the field would bring the prefill back.
  const text = typed ? typed.text : prefill;
  const locale = getLocaleForLanguage(language);
  const amount = parseLocaleNumber(text, locale);
  // An amount that is not above 0 counts as no value. The input and the check for the confirm
  // button share this object, so both apply the same limits.
  const field = { ...limits, value: amount > 0 ? text : undefined, isCurrency: true, isRequired: true };
  // For a sale without a stored date this is "false undefined". Switching to rent, or a new stored
  // date after a report, changes the string, and the date picked earlier is then ignored.
  const occasion = `${isRent} ${property.StatusChangeDate}`;
  const date = picked?.occasion === occasion ? picked.date : startingDate(property, today);

  function finish() {
    onClose();
    showMessage({ message: t.locale.opp_thans_feed2, type: 'success' });
    haptics.trigger('notificationSuccess');
    onSuccess();
  }

  // Repeats the lower bound here, so that no request is built for an amount of 0 or less, whatever
  // the button allows.
  function handleConfirm() {
    if (amount <= 0) return;
    void report.run((_, step) => reportRealizedPrice(realizedPriceRequest(subject, amount, date), language, step), {
      onDone: finish,
      logLine: 'Error reporting price:',
      // The message depends on the error, unlike a fixed text for every failure.
      failureMessage: (error) => priceFailureText(error, t),
    });
  }

  // The typed text is cleared in `onClosed`, not in `onClose`, which keeps it until the sheet has
  // closed. The latest date is the end of today, so any time today can be picked.
  return (
    <Sheet
      visible={isVisible}
      onClose={onClose}
      onClosed={() => setTyped(undefined)}
      label={t.locale.realized_value}
      draggable={false}
      header={
        <ActionSheetHeader
          multiSelect
          title={t.locale.realized_value}
          handleClose={onClose}
          handleConfirm={handleConfirm}
          canConfirm={!problemOf(field.value, { ...field, locale })}
          isLoading={report.isBusy}
        />
      }
    >
      <View style={styles.form}>
        <InfoBox
          type={wasReported ? 'success' : 'default'}
          message={wasReported ? t.locale.opp_thans_feed2 : t.locale.box_sold_2}
          containerStyle={styles.box}
        />
        <InfoBox message={t.locale.box_sold_2_info} containerStyle={styles.box} />
        <NumberInput
          {...field}
          title={`${t.locale.Değer} (${symbol})`}
          setValue={(value) => setTyped({ text: value })}
          hideRequiredIcon
        />
        <DatePicker
          label={t.locale.p_date}
          date={date}
          setDate={(chosen) => setPicked({ date: chosen, occasion })}
          maximumDate={dayjs(today).endOf('day').toDate()}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: 15, paddingHorizontal: 20, paddingVertical: 10 },
  box: { marginTop: 0 },
});
