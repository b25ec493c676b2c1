import { NoData, ShimmerPlaceholder } from '@/components';
import { useLanguageContext } from '@/contexts';
import { BarPieCard } from '../cards/BarPieCard';
import { AnalysisPage } from '../screen/AnalysisPage';
import type { AnalysisChoices } from '../screen/choices';
import { electionCard } from './elections';
import { useElection } from './useElection';

/** How the map's place has voted. */
export function Vote({ election: choice }: AnalysisChoices) {
  const { t } = useLanguageContext();
  const { election, progress } = useElection(choice);
  const card = election && electionCard(election, t);

  const content = card ? (
    <BarPieCard key={election.Code} {...card} />
  ) : (
    <NoData backButton text={t.locale.election_nodata} />
  );

  return (
    <AnalysisPage progress={progress} hasAnswer={!!election} layoutKey={election?.Code}>
      {progress.isLoading ? <ShimmerPlaceholder height={569} radius={10} /> : content}
    </AnalysisPage>
  );
}
