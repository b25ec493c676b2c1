import type { ReactNode, Ref } from 'react';

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** A centre, and the visible span in degrees. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export type MapType = 'standard' | 'hybrid' | 'terrain';

/** The camera. It moves only once the map is ready, and only finite coordinates may be given to it. */
export interface MapViewHandle {
  fitToCoordinates(coordinates: LatLng[], options: { edgePadding: EdgePadding; animated: boolean }): void;
  animateToRegion(region: Region, durationMs: number): void;
  getCenter(): Promise<LatLng | undefined>;
}

/** The view fills its parent. Its layers are its children, and are drawn once it is ready. */
export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  label: string;
  mapType: MapType;
  theme: 'light' | 'dark';
  /** The map platform's identifier of a style. */
  styleId?: string;
  /** Keeps the camera's centre and the platform's own marks clear of the edges. */
  mapPadding?: EdgePadding;
  /** Panning, zooming and rotating. */
  gesturesEnabled: boolean;
  /** Android draws a still picture, which is cheap enough for a list. */
  liteMode?: boolean;
  /** iOS keeps the camera at least this many metres from the ground. */
  minCameraDistance?: number;
  /** Android calls it again when a screen that covered the map has gone. The map has missed every move meanwhile. */
  onReady?(): void;
  /** A tap that no marker and no polygon with an `onPress` has taken. */
  onPress?(coordinate: LatLng): void;
  onLongPress?(coordinate: LatLng): void;
  /** The camera has come to rest. */
  onRegionChangeComplete?(region: Region): void;
  /** A finger has touched the map, or has begun to drag it. One that rests always trembles a little. */
  onTouchStart?(): void;
  /** The finger has lifted, or the touch was cancelled. */
  onTouchEnd?(): void;
  children?: ReactNode;
}

export interface ShapeStyle {
  strokeColor: string;
  strokeWidth: number;
  fillColor?: string;
  /** The lengths of dashes and gaps. */
  lineDashPattern?: number[];
  lineJoin?: 'round' | 'bevel';
}

export interface PolygonProps extends ShapeStyle {
  coordinates: LatLng[];
  /** Names it for assistive technology. */
  label?: string;
  onPress?(): void;
}

export interface PolylineProps extends ShapeStyle {
  coordinates: LatLng[];
}

export interface CircleProps extends ShapeStyle {
  center: LatLng;
  /** In metres. */
  radius: number;
  label?: string;
}

export interface MarkerHandle {
  showCallout(): void;
}

export interface MarkerProps {
  ref?: Ref<MarkerHandle>;
  coordinate: LatLng;
  /** Names it for assistive technology. */
  label?: string;
  /**
   * Takes the place of the platform's pin. It is drawn once and again only when its size changes: for any other
   * change, give the marker a new key. Android cuts off what a margin moves out of place: use a padding.
   */
  children?: ReactNode;
  /** Centres the children on the coordinate. Without this, iOS still does so, but Android puts them above it. */
  isCentered?: boolean;
  opacity?: number;
  /** Mounted and opened above the marker when it is tapped, without a bubble. Android shows a still picture of it. */
  callout?: ReactNode;
  onCalloutPress?(): void;
  onPress?(): void;
  draggable?: boolean;
  onDragStart?(): void;
  onDrag?(coordinate: LatLng): void;
  onDragEnd?(coordinate: LatLng): void;
}

/** Pictures beneath every other layer. */
export interface UrlTileProps {
  /** With "{x}", "{y}" and "{z}". */
  urlTemplate: string;
  minimumZoom: number;
}
