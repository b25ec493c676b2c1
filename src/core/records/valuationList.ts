import type { ReceivedContact } from './contact';
import type { PropertyRecord } from './property';
import type { ValuationRecord } from './valuation';

export interface ListedValuation extends ValuationRecord {
  /** The lists' spelling of `QualityControlRent`. */
  RentQualityControl?: boolean | null;
}

/** A row of `immovable.list`. */
export interface ValuationListItem extends PropertyRecord {
  /** The latest result, and the one before it. */
  FinalValuation?: ListedValuation | null;
  PreviousValuation?: ListedValuation | null;
  /** The first entry counts the property's reports. */
  ReportStatus?: { Count?: number | null }[] | null;
  Contacts?: ReceivedContact[] | null;
}

export interface ValuationListAnswer {
  TotalCount?: number | null;
  Properties?: ValuationListItem[] | null;
}
