import dayjs from 'dayjs';
import { convertCurrency, formatDate, isDateSet, shownCurrency, symbolOf } from '@/core/format';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationRecord } from '@/core/records/valuation';
import { Currencies, type CurrencyRates } from '@/core/reference';
import { UnconfirmedWriteError } from '@/core/requests';
import type { LanguageFile } from '@/locales';
import { estimateOf, selectedResult } from '../results';

const Status = { Let: 2, Sold: 3 } as const;
/** How far a reported price may differ from the estimate, as a share of the estimate. */
const BAND = 0.25;

export interface RealizedPriceRequest {
  propertyid: number;
  /** In the estimate's currency. */
  value: string;
  date: string;
  status: number;
  statementDate: string | null;
  rentStatementValue: null;
  salesStatementValue: null;
}

export interface PriceSubject {
  property: PropertyRecord;
  results: readonly ValuationRecord[];
  isRent: boolean;
  /** The user's currency. */
  currency: number | undefined;
  rates: CurrencyRates | null;
}

const estimateCurrency = ({ results, isRent, currency }: PriceSubject) =>
  selectedResult(results, isRent)?.CurrencyId ?? currency;

/**
 * The currency in which the user enters the amount. It is the user's own currency. If the estimate cannot be converted
 * to that, it is the estimate's currency.
 */
const enteredIn = (subject: PriceSubject) => shownCurrency(subject.currency, estimateCurrency(subject), subject.rates);

/** The amount field's prefilled text, its limits, and the currency symbol for its title. */
export function amountRules(subject: PriceSubject) {
  const { property, results, isRent, rates } = subject;
  const currency = enteredIn(subject);
  const shown = (amount: number) => convertCurrency(amount, estimateCurrency(subject), currency, rates);
  const reported = isRent ? property.RentValue : property.SalesValue;
  const estimate = shown(estimateOf(results, isRent));
  const prefill = reported ? shown(reported) : estimate;
  const saleStep = currency === Currencies.Try ? 10_000 : 1000;

  return {
    symbol: symbolOf(currency),
    wasReported: Boolean(reported),
    prefill: prefill > 0 ? String(prefill) : undefined,
    limits: {
      amount: isRent ? saleStep / 10 : saleStep,
      ...(estimate > 0 && { minimumValue: estimate * (1 - BAND), maximumValue: estimate * (1 + BAND) }),
    },
  };
}

/** The day that was reported before, or else today. */
export function startingDate({ StatusChangeDate }: PropertyRecord, today: string): Date {
  return dayjs(isDateSet(StatusChangeDate) ? StatusChangeDate : today).toDate();
}

export function realizedPriceRequest(subject: PriceSubject, amount: number, date: Date): RealizedPriceRequest {
  const { property, isRent, rates } = subject;

  return {
    propertyid: property.Id,
    value: String(convertCurrency(amount, enteredIn(subject), estimateCurrency(subject), rates)),
    date: dayjs(date).format('YYYY.M.D'),
    status: isRent ? Status.Let : Status.Sold,
    // A date that cannot be read gives `null` too.
    statementDate: property.StatementDate ? formatDate(property.StatementDate).toJSON() : null,
    rentStatementValue: null,
    salesStatementValue: null,
  };
}

/** The service has no codes for its refusals, so they are told apart by their words. */
export function priceFailureText(error: unknown, t: LanguageFile): string {
  const message = error instanceof Error && !(error instanceof UnconfirmedWriteError) ? error.message : '';
  if (/invalid/i.test(message)) return t.locale.enter_valid_value;
  if (/too large/i.test(message)) return t.locale.value_range_invalid;
  return message || t.locale.account_error;
}
