import type { MarkerGroup } from '@/contexts';
import type { Coordinate, PolygonRecord } from '@/core/geometry';
import {
  type CameraFit,
  coordinatesOfPolygons,
  edgePadding,
  edgePaddingButtons,
  edgePaddingCircles,
  PIN_HEIGHT,
} from '../base/camera';

/** Markers without a record: a pin with a text for its callout, a bare pin, or a small circle. */
interface PlainMarkerGroup {
  group: 'label' | 'pin' | 'circles';
  markers: { coordinate: Coordinate; label?: string }[];
}

export type EmbeddedMarkerGroup = MarkerGroup<'comparable' | 'agent'> | PlainMarkerGroup;

/** What an embedded map shows. */
export interface EmbeddedContent {
  /** The place itself. */
  marker?: { coordinate: Coordinate } | null;
  markers?: readonly EmbeddedMarkerGroup[] | null;
  /** Whenever this is a new array, the camera is fitted again. */
  polygons?: readonly Pick<PolygonRecord, 'id' | 'coordinates'>[] | null;
}

/**
 * Returns what the camera has to show: the polygons if there are any, else the markers together with the place, else
 * the place alone. If there are no polygons and the markers are labels, returns `undefined`: the camera does not move.
 */
export function automaticFit({ marker, markers, polygons }: EmbeddedContent): CameraFit | undefined {
  if (polygons?.length) return { coordinates: coordinatesOfPolygons(polygons), edgePadding, animated: true };

  const first = markers?.[0];
  if (!markers || !first?.markers.length) return { coordinates: [marker?.coordinate], edgePadding, animated: true };
  if (first.group === 'label') return undefined;

  const coordinates = markers.flatMap((group) => group.markers.map(({ coordinate }) => coordinate));
  return {
    coordinates: [...coordinates, marker?.coordinate],
    edgePadding: first.group === 'circles' ? edgePaddingCircles : { ...edgePaddingButtons, top: PIN_HEIGHT },
    animated: true,
  };
}

/** What the fit button shows: the polygons or else the place, and the markers only if the map has neither. */
export function requestedFit({ marker, markers, polygons }: EmbeddedContent): CameraFit | undefined {
  return automaticFit({ marker, polygons, markers: marker ? undefined : markers });
}

/** The circles come in order of rising price, and each is less transparent than the one before it. */
export function circleFill(position: number): string {
  return `rgba(0, 187, 255,${Math.min((position + 1) * 15, 100) / 100})`;
}
