import type { Levels } from '../reference';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre, and its span in degrees. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** One outline to draw. A region in several pieces has one record for each piece, all with the same ids. */
export interface PolygonRecord {
  coordinates: Coordinate[];
  /** 0 where the service gave none. */
  id: number | string;
  /** The region's name. A parcel has none. */
  original?: string;
  /** The text shown: the name. Thematic colouring adds a figure in brackets. */
  label?: string;
  uniqueId?: string;
  /** The fill that thematic colouring gave it. */
  color?: string;
}

/** One level of the map's position. A trail of them runs from the world down to the place shown. */
export interface BreadcrumbRecord {
  /** The place's id at its level; 0 for the world and for a point. */
  id: number;
  label: string;
  level: Levels;
  /** Points only. */
  coordinate?: Coordinate;
  /** Points only: the name of the place there. */
  name?: string;
}
