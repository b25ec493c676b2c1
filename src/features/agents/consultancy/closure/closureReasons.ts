import type { SelectOption } from '@/core/options';
import { ClosedLostStatus, ClosedWonStatus, ConsultancyStatus } from '@/core/records/consultancy';
import type { LanguageFile, TextKey } from '@/locales';

export type ClosureType = 'positive' | 'negative';

/** `value` is the closure reason's code. */
export interface ClosureReason extends SelectOption<ClosedWonStatus | ClosedLostStatus> {
  finalStatus: ConsultancyStatus;
}

export interface ClosureSubmission {
  reason: ClosureReason;
  note: string;
  price: number | null;
  currency: number;
}

interface ClosureKind {
  label: TextKey;
  placeholder: TextKey;
  color: string;
  finalStatus: ConsultancyStatus;
  reasons: readonly (readonly [ClosureReason['value'], TextKey])[];
}

export const closureKinds: Record<ClosureType, ClosureKind> = {
  positive: {
    label: 'positive_outcome',
    placeholder: 'select_positive_reason',
    color: '#16a34a',
    finalStatus: ConsultancyStatus.ClosedWon,
    reasons: [
      [ClosedWonStatus.SaleCompleted, 'consultancy_closure_sale_completed'],
      [ClosedWonStatus.RentalCompleted, 'consultancy_closure_rental_completed'],
    ],
  },
  negative: {
    label: 'negative_outcome',
    placeholder: 'select_negative_reason',
    color: '#dc2626',
    finalStatus: ConsultancyStatus.ClosedLost,
    reasons: [
      [ClosedLostStatus.DidNotWantToProvideContract, 'consultancy_closure_no_contract'],
      [ClosedLostStatus.PriceNotAgreed, 'consultancy_closure_price_not_agreed'],
      [ClosedLostStatus.RequestNotSerious, 'consultancy_closure_not_serious'],
      [ClosedLostStatus.DecidedNotToSell, 'consultancy_closure_decided_not_to_sell'],
      [ClosedLostStatus.DecidedNotToRent, 'consultancy_closure_decided_not_to_rent'],
      [ClosedLostStatus.CouldNotReachClient, 'consultancy_closure_could_not_reach'],
    ],
  },
};

export function getClosureTypes({ locale }: LanguageFile): SelectOption<ClosureType>[] {
  return (['positive', 'negative'] as const).map((value) => {
    const { label, color } = closureKinds[value];
    return { value, label: locale[label], color };
  });
}

export function getClosureReasons({ locale }: LanguageFile, type: ClosureType): ClosureReason[] {
  const { reasons, color, finalStatus } = closureKinds[type];
  return reasons.map(([value, label]) => ({ value, label: locale[label], color, finalStatus }));
}

/**
 * The lowest price that a sale can have. It is also sent for a rental: the service needs a price there too, but the
 * agent is not asked for one.
 */
export const LEAST_PRICE = 1;

export const asksForPrice = (reason: ClosureReason | undefined) => reason?.value === ClosedWonStatus.SaleCompleted;

/** What to send to the service; `undefined` until the form is complete. */
export function submissionOf(
  reason: ClosureReason | undefined,
  typedPrice: number,
  note: string,
  currency: number,
): ClosureSubmission | undefined {
  if (!reason) return undefined;
  const price = asksForPrice(reason) ? typedPrice : LEAST_PRICE;
  if (!(price >= LEAST_PRICE)) return undefined;
  return {
    reason,
    note: note.trim(),
    price: reason.finalStatus === ConsultancyStatus.ClosedWon ? price : null,
    currency,
  };
}
