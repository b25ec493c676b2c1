import { AdvisorCard, ComparableCard, ValuationCard } from '@/components';
import { useLanguageContext, useMapNavigation, useMapTrip, useUserContext } from '@/contexts';
import type { GeoProperties } from '@/core/geometry';
import { navigate } from '@/core/navigation';
import type { AgentRecord } from '@/core/records/agent';
import type { ComparableRecord } from '@/core/records/listing';
import { FromWho } from '@/core/reference';
import type { ValuationPage } from '@/services/valuationList';
import { nearbyListings, SECTION_SIZE } from '../loading/api';
import type { Found } from '../loading/widening';
import { headingAt } from './headingAt';
import { Cards, Section } from './Section';
import { useShowPlace } from './useShowPlace';

const propertySkeleton = { theme: 'valuationCard', length: SECTION_SIZE } as const;
const listingId = ({ TavorinId }: ComparableRecord) => TavorinId;

interface ComparablesListProps {
  comparables: readonly ComparableRecord[];
  place: GeoProperties | undefined;
  isLoading: boolean;
}

/** Listings by owners near the device. */
export function ComparablesList({ comparables, place, isLoading }: ComparablesListProps) {
  const { t } = useLanguageContext();
  const { geoMapPosition } = useUserContext();
  const { goToPoint } = useMapNavigation();
  const trip = useMapTrip();
  if (comparables.length === 0) return null;

  const openComparables = () =>
    navigate('Analysis', { activeTab: 'comparable', sortType: FromWho.Owner, ...nearbyListings() });

  return (
    <Section
      testID="home-owner-listings"
      title={headingAt(t, t.locale.sale_from_owner_preview, [place?.County, place?.District].filter(Boolean).join('/'))}
      onSeeAll={() => trip.start(() => goToPoint(geoMapPosition), openComparables)}
      isLeaving={trip.isBusy}
      isLoading={isLoading}
      skeleton={propertySkeleton}
    >
      <Cards
        rows={comparables}
        idOf={listingId}
        renderCard={(item) => <ComparableCard item={item} listMode isComparableCard />}
      />
    </Section>
  );
}

interface WidenedListProps<Row> {
  found: Found<Row> | undefined;
  isLoading: boolean;
}

export function InvestmentList({ found, isLoading }: WidenedListProps<ComparableRecord>) {
  const { t } = useLanguageContext();
  const { showAt, isBusy } = useShowPlace(found?.place);
  const rows = found?.rows ?? [];
  if (!isLoading && rows.length === 0) return null;

  return (
    <Section
      testID="home-investments"
      title={headingAt(t, t.locale.home_investment, found?.displayLevel)}
      onSeeAll={() => showAt(found?.queryLevel, () => navigate('Investment', { seeAllAt: Date.now() }))}
      isLeaving={isBusy}
      isLoading={isLoading}
      skeleton={propertySkeleton}
    >
      <Cards rows={rows} idOf={listingId} renderCard={(item) => <ComparableCard item={item} listMode />} />
    </Section>
  );
}

export function Agents({ found, isLoading }: WidenedListProps<AgentRecord>) {
  const { t } = useLanguageContext();
  const { showAt, isBusy } = useShowPlace(found?.place);
  const rows = found?.rows ?? [];
  if (!isLoading && rows.length === 0) return null;

  return (
    <Section
      testID="home-agents"
      title={headingAt(t, t.locale.consultant_agent_h, found?.displayLevel)}
      onSeeAll={() => showAt(found?.queryLevel, () => navigate('Agents'))}
      isLeaving={isBusy}
      isLoading={isLoading}
      skeleton={{ theme: 'agentCard', length: SECTION_SIZE }}
    >
      <Cards rows={rows} idOf={({ Id }) => Id} renderCard={(item) => <AdvisorCard item={item} />} />
    </Section>
  );
}

interface MyValuationsProps {
  myValuations: ValuationPage | undefined;
  isLoading: boolean;
}

export function MyValuations({ myValuations, isLoading }: MyValuationsProps) {
  const { t } = useLanguageContext();
  const { goToWorld } = useMapNavigation();
  const trip = useMapTrip();
  if (!myValuations?.Properties.length) return null;

  return (
    <Section
      testID="home-valuations"
      title={t.locale.n_myWorkPlace}
      count={myValuations.TotalCount}
      onSeeAll={() =>
        trip.start(
          () => goToWorld({ doNotStore: true }),
          () => navigate('Valuations', { seeAllAt: Date.now() }),
        )
      }
      isLeaving={trip.isBusy}
      isLoading={isLoading}
      skeleton={propertySkeleton}
    >
      <Cards
        rows={myValuations.Properties}
        idOf={({ Id }) => Id}
        renderCard={(item, index) => <ValuationCard item={item} animation={index === 0} />}
      />
    </Section>
  );
}
