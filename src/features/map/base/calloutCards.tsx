import type { ReactNode } from 'react';
import {
  AdvisorCard,
  ComparableCard,
  openAgent,
  openListing,
  openValuation,
  ValuationCard,
  valuationName,
} from '@/components';
import type { MarkerGroupName, MarkerItems } from '@/contexts';
import { agentName } from '@/core/domain/agents';

interface CalloutCard<Item> {
  /** Names the marker for assistive technology. */
  nameOf?(item: Item): string | undefined;
  render(item: Item, propertyType?: number): ReactNode;
  /** Opens the record's own screen. */
  open(item: Item): void;
}

const listingCard = (isComparable: boolean): CalloutCard<MarkerItems['comparable']> => ({
  nameOf: ({ Title }) => Title ?? undefined,
  render: (item) => <ComparableCard item={item} isComparableCard={isComparable} inCallout />,
  open: (item) => openListing(item, isComparable),
});

/** What the callout of each kind of record holds, and where it leads. */
export const calloutCards: { [Group in MarkerGroupName]: CalloutCard<MarkerItems[Group]> } = {
  comparable: listingCard(true),
  investment: listingCard(false),
  agent: {
    nameOf: agentName,
    render: (item, propertyType) => <AdvisorCard item={item} propertyType={propertyType} inCallout />,
    open: openAgent,
  },
  valuation: {
    nameOf: valuationName,
    render: (item) => <ValuationCard item={item} inCallout />,
    open: openValuation,
  },
};
