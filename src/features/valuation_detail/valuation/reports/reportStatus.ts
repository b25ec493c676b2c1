import type { ReportRecord } from '@/core/records/valuation';

export const ReportStatus = { Preparing: 10, Failed: 40, Ready: 100 } as const;
export type ReportStatus = (typeof ReportStatus)[keyof typeof ReportStatus];

/** The status of a report. `undefined` while the report waits for its turn: the list does not show it yet. */
export const statusOf = ({ Status }: ReportRecord): ReportStatus | undefined =>
  Object.values(ReportStatus).find((status) => status === Number(Status));
