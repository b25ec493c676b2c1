import type { Coordinate } from '@/core/geometry';
import type { AgentRecord } from '@/core/records/agent';
import type { ComparableRecord } from '@/core/records/listing';
import type { ValuationListItem } from '@/core/records/valuationList';

/** For each group, the kind of record that its markers stand for. The markers' callouts show these records. */
export interface MarkerItems {
  comparable: ComparableRecord;
  investment: ComparableRecord;
  agent: AgentRecord;
  valuation: ValuationListItem;
}

export type MarkerGroupName = keyof MarkerItems;

export interface MarkerRecord<Item> {
  coordinate: Coordinate;
  item: Item;
}

/** The markers of one group. A check of `group` also tells TypeScript the type of their items. */
export type MarkerGroup<Name extends MarkerGroupName = MarkerGroupName> = {
  [Group in Name]: { group: Group; markers: MarkerRecord<MarkerItems[Group]>[] };
}[Name];

/** Returns the groups with `added` last. Earlier markers of the same group stay in it, unless `replace` is set. */
export function withMarkerGroup(
  groups: readonly MarkerGroup[] | undefined,
  added: MarkerGroup,
  replace: boolean,
): MarkerGroup[] {
  const others = groups?.filter(({ group }) => group !== added.group) ?? [];
  const earlier = replace ? undefined : groups?.find(({ group }) => group === added.group);
  return [...others, earlier ? continued(earlier, added) : added];
}

function continued<Name extends MarkerGroupName>(
  earlier: MarkerGroup<Name>,
  added: MarkerGroup<Name>,
): MarkerGroup<Name> {
  return { group: added.group, markers: [...earlier.markers, ...added.markers] };
}
