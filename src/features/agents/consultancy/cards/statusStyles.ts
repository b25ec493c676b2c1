import { ClosedWonStatus, type ConsultancyRequestRecord, ConsultancyStatus } from '@/core/records/consultancy';
import type { ColorName } from '@/core/theme/palette';
import type { LanguageFile, TextKey } from '@/locales';

export interface StatusStyle {
  text: TextKey;
  color: ColorName;
  /** The badge's background is a tint of this colour. If it is missing, `color` is used. */
  tint?: ColorName;
}

/** What the owner's and the agent's card show of a request's progress. */
export interface RequestProgress {
  badge: StatusStyle;
  /** The colour of the bar, the dots and the outcome. */
  color: ColorName;
  steps: readonly TextKey[];
  /** -1 if the request's status belongs to no step. */
  currentStep: number;
  outcome?: TextKey;
}

// The colour is not `orange`, because the palette's orange is a pale yellow that cannot be read on a light card.
const waiting: StatusStyle = { text: 'consultancy_wait', color: 'warningPrimary', tint: 'yellow' };

const statusStyles: Partial<Record<ConsultancyStatus, StatusStyle>> = {
  [ConsultancyStatus.Assigned]: { text: 'consultancy_assigned', color: 'tavorinBlue' },
  [ConsultancyStatus.Accepted]: { text: 'consultancy_assigned', color: 'green' },
  [ConsultancyStatus.Contacted]: { text: 'consultancy_followup', color: 'green' },
  [ConsultancyStatus.SalesAuthorityAcquired]: { text: 'consultancy_on_sale', color: 'green' },
};

export const CLOSED_STATUSES: readonly ConsultancyStatus[] = [
  ConsultancyStatus.ClosedWon,
  ConsultancyStatus.ClosedLost,
  ConsultancyStatus.Approved,
];

export const isClosed = (status: ConsultancyRequestRecord['status']) => !!status && CLOSED_STATUSES.includes(status);

/** Once a closed request is rated, its status is `Approved`, and only its closure reason tells how it ended. */
function isWon({ status, closureReason }: ConsultancyRequestRecord): boolean {
  if (status !== ConsultancyStatus.Approved) return status === ConsultancyStatus.ClosedWon;
  return closureReason === ClosedWonStatus.SaleCompleted || closureReason === ClosedWonStatus.RentalCompleted;
}

export function statusStyleOf(request: ConsultancyRequestRecord): StatusStyle {
  if (isClosed(request.status)) return { text: 'consultancy_finalized', color: isWon(request) ? 'green' : 'red' };
  return (request.status && statusStyles[request.status]) ?? waiting;
}

const { Awaiting, Assigned, Accepted, Contacted, SalesAuthorityAcquired } = ConsultancyStatus;

/** A status's text and colours, for one language and one palette. */
interface ConsultancyStatusStyle {
  type: ConsultancyStatus;
  text: string;
  color: string;
  bgColor: string;
}

/** The styles of all statuses except `Deleted`, in the order in which a request goes through them. */
export function getConsultancyStatusStyles(
  t: LanguageFile,
  colors: Record<ColorName, string>,
  closureReason?: ConsultancyRequestRecord['closureReason'],
): ConsultancyStatusStyle[] {
  return [Awaiting, Assigned, Accepted, Contacted, SalesAuthorityAcquired, ...CLOSED_STATUSES].map((type) => {
    const { text, color, tint = color } = statusStyleOf({ status: type, closureReason });
    return { type, text: t.locale[text], color: colors[color], bgColor: `${colors[tint]}20` };
  });
}

/** The text that says how a request ended; `undefined` while it is open. */
export function outcomeLineOf(request: ConsultancyRequestRecord): TextKey | undefined {
  if (!isClosed(request.status)) return undefined;
  return isWon(request) ? 'consultancy_concluded' : 'consultancy_closed';
}

export const percentageOf = ({ steps, currentStep }: RequestProgress) => ((currentStep + 1) * 100) / steps.length;
