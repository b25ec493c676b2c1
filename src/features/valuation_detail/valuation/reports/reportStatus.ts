import type { ReportRecord } from '@/core/records/valuation';

export const ReportStatus = { Preparing: 10, Failed: 40, Ready: 100 } as const;
export type ReportStatus = (typeof ReportStatus)[keyof typeof ReportStatus];

/** The status of a report. `undefined` for a report that is still waiting for its turn, which is not listed. */
export const statusOf = ({ Status }: ReportRecord): ReportStatus | undefined =>
  Object.values(ReportStatus).find((status) => status === Number(Status));
