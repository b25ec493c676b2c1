// biome-ignore-all lint/suspicious/noArrayIndexKey: a marker is known only by its position in its group.
import type { RefObject } from 'react';
import { useThemeContext } from '@/contexts';
import { isValidCoordinate } from '@/core/geometry';
import { Circle } from '@/platform/map';
import type { MapViewHandle } from '@/platform/map/interface';
import { CalloutLabel, CalloutMarker } from '../base/CalloutMarker';
import { RecordMarker } from '../base/RecordMarker';
import { circleFill, type EmbeddedMarkerGroup } from './content';
import { useCalloutTour } from './useCalloutTour';

const CIRCLE_RADIUS = 75;

interface MarkersProps {
  markers: readonly EmbeddedMarkerGroup[];
  animatedMarkers: boolean;
  mapRef: RefObject<MapViewHandle | null>;
  propertyType: number | undefined;
}

export function Markers({ markers, animatedMarkers, mapRef, propertyType }: MarkersProps) {
  const { colors, windowWidth } = useThemeContext();
  const tourStop = useCalloutTour(mapRef, markers[0]?.markers ?? [], animatedMarkers);

  function draw(set: EmbeddedMarkerGroup) {
    const isToured = set === markers[0] && (set.group === 'agent' || set.group === 'label');
    const common = (position: number) => ({ ref: isToured ? tourStop(position) : undefined, mapWidth: windowWidth });

    if (set.group === 'comparable' || set.group === 'agent') {
      return set.markers.map((marker, position) => (
        <RecordMarker
          key={position}
          {...common(position)}
          group={set.group}
          marker={marker}
          propertyType={propertyType}
        />
      ));
    }
    if (set.group === 'circles') {
      const look = { radius: CIRCLE_RADIUS, strokeWidth: 2, strokeColor: colors.tavorinBlue };
      return set.markers
        .filter(({ coordinate }) => isValidCoordinate(coordinate))
        .map(({ coordinate }, position) => (
          <Circle key={position} {...look} center={coordinate} fillColor={circleFill(position)} />
        ));
    }
    return set.markers.map(({ coordinate, label }, position) => (
      <CalloutMarker
        key={position}
        {...common(position)}
        coordinate={coordinate}
        label={label}
        card={set.group === 'label' ? <CalloutLabel text={label} /> : undefined}
      />
    ));
  }

  return markers.map(draw);
}
