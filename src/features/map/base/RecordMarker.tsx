import type { Ref } from 'react';
import type { MarkerGroupName, MarkerItems, MarkerRecord } from '@/contexts';
import type { MarkerHandle } from '@/platform/map/interface';
import { CalloutMarker } from './CalloutMarker';
import { calloutCards } from './calloutCards';

interface RecordMarkerProps<Group extends MarkerGroupName> {
  ref?: Ref<MarkerHandle>;
  group: Group;
  marker: MarkerRecord<MarkerItems[Group]>;
  mapWidth: number;
  /** Passed on to the agent card. */
  propertyType?: number;
  /** A tap on the callout opens the record's screen. */
  opensDetail?: boolean;
  onPress?: () => void;
}

/** The marker of a listing, an agent or a valuation, with its card as the callout. */
export function RecordMarker<Group extends MarkerGroupName>({
  group,
  marker: { coordinate, item },
  propertyType,
  opensDetail = false,
  ...props
}: RecordMarkerProps<Group>) {
  const { nameOf, render, open } = calloutCards[group];

  return (
    <CalloutMarker
      {...props}
      coordinate={coordinate}
      label={nameOf?.(item)}
      card={render(item, propertyType)}
      onCalloutPress={opensDetail ? () => open(item) : undefined}
    />
  );
}
