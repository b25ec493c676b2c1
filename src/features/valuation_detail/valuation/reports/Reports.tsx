import { NoData, ShimmerPlaceholder, sharedStyles, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import { serviceMilliseconds } from '@/core/format';
import type { ReportRecord } from '@/core/records/valuation';
import { ReportCard } from './ReportCard';
import { statusOf } from './reportStatus';

const timeOf = ({ CreateDate }: ReportRecord) => serviceMilliseconds(CreateDate);

export function Reports({ reports, isLoading }: { reports: readonly ReportRecord[]; isLoading: boolean }) {
  const { t } = useLanguageContext();

  if (isLoading) return <ShimmerPlaceholder theme="reportCard" />;
  if (reports.length === 0) return <NoData text={t.locale.valuation_noreport} />;
  return (
    <View style={sharedStyles.gap10}>
      {[...reports]
        .sort((a, b) => timeOf(b) - timeOf(a))
        .map((report) => {
          const status = statusOf(report);
          return status && <ReportCard key={report.TasinmazDegeriId} report={report} status={status} />;
        })}
    </View>
  );
}
