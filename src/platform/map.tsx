import { createContext, use, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap, {
  Callout,
  type MapMarker,
  type MapPressEvent,
  Circle as NativeCircle,
  Marker as NativeMarker,
  Polygon as NativePolygon,
  Polyline as NativePolyline,
  UrlTile as NativeUrlTile,
} from 'react-native-maps';
import type {
  CircleProps,
  LatLng,
  MapViewProps,
  MarkerProps,
  PolygonProps,
  PolylineProps,
  UrlTileProps,
} from './interfaces/map';

const CENTER = { x: 0.5, y: 0.5 };

/** iOS reports a tap on a polygon to the map as well, at the same coordinate. The polygon tells the map that it took it. */
const ClaimTap = createContext<(coordinate: LatLng | undefined) => void>(() => {});

export function MapView({ ref, gesturesEnabled, minCameraDistance, children, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const claimedTap = useRef<LatLng>(undefined);
  // Android crashes when the padding changes while its map is still loading.
  const [whileLoading, setWhileLoading] = useState<Pick<MapViewProps, 'mapPadding'> | null>(props);

  useImperativeHandle(
    ref,
    () => ({
      fitToCoordinates: (coordinates, options) => map.current?.fitToCoordinates(coordinates, options),
      animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
      getCenter: async () => (await map.current?.getCamera().catch(() => undefined))?.center,
    }),
    [],
  );

  function handleReady() {
    setWhileLoading(null);
    props.onReady?.();
  }

  function claimTap(coordinate: LatLng | undefined) {
    claimedTap.current = coordinate;
  }

  function handlePress({ nativeEvent }: MapPressEvent) {
    const { coordinate } = nativeEvent;
    // Presses of markers, callouts and polygons bubble up to the map under their own action.
    const action: string = nativeEvent.action ?? 'press';
    const claimed = claimedTap.current;
    if (action !== 'press' || !coordinate) return;
    if (claimed?.latitude === coordinate.latitude && claimed.longitude === coordinate.longitude) return;
    props.onPress?.(coordinate);
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={props.onTouchStart}
      onTouchMove={props.onTouchStart}
      onTouchEndCapture={props.onTouchEnd}
      onTouchCancel={props.onTouchEnd}
    >
      <ClaimTap value={claimTap}>
        <NativeMap
          ref={map}
          style={StyleSheet.absoluteFill}
          accessibilityLabel={props.label}
          mapType={props.mapType}
          userInterfaceStyle={props.theme}
          googleMapId={props.styleId || undefined}
          mapPadding={(whileLoading ?? props).mapPadding}
          // Android drops the theme when this is given at all, even as false.
          liteMode={props.liteMode || undefined}
          cameraZoomRange={minCameraDistance ? { minCenterCoordinateDistance: minCameraDistance } : undefined}
          scrollEnabled={gesturesEnabled}
          zoomEnabled={gesturesEnabled}
          zoomTapEnabled={gesturesEnabled}
          rotateEnabled={gesturesEnabled}
          cacheEnabled={false}
          showsCompass={false}
          showsMyLocationButton={false}
          toolbarEnabled={false}
          onMapReady={handleReady}
          onPress={handlePress}
          onLongPress={({ nativeEvent }) => props.onLongPress?.(nativeEvent.coordinate)}
          onRegionChangeComplete={(region) => props.onRegionChangeComplete?.(region)}
        >
          {children}
        </NativeMap>
      </ClaimTap>
    </View>
  );
}

export function Polygon({ label, onPress, fillColor = 'transparent', ...props }: PolygonProps) {
  const claimTap = use(ClaimTap);

  return (
    <NativePolygon
      {...props}
      accessibilityLabel={label}
      fillColor={fillColor}
      tappable={Boolean(onPress)}
      onPress={
        onPress &&
        ((event) => {
          event.stopPropagation();
          claimTap(event.nativeEvent.coordinate);
          onPress();
        })
      }
    />
  );
}

export function Polyline(props: PolylineProps) {
  return <NativePolyline {...props} />;
}

export function Circle({ label, ...props }: CircleProps) {
  return <NativeCircle {...props} accessibilityLabel={label} />;
}

export function Marker({ ref, children, callout, ...props }: MarkerProps) {
  const marker = useRef<MapMarker>(null);
  useImperativeHandle(ref, () => ({ showCallout: () => marker.current?.showCallout() }), []);

  return (
    <NativeMarker
      ref={marker}
      coordinate={props.coordinate}
      accessibilityLabel={props.label}
      anchor={props.isCentered ? CENTER : undefined}
      opacity={props.opacity}
      draggable={props.draggable}
      tracksViewChanges={false}
      stopPropagation
      onPress={() => props.onPress?.()}
      onDragStart={() => props.onDragStart?.()}
      onDrag={({ nativeEvent }) => props.onDrag?.(nativeEvent.coordinate)}
      onDragEnd={({ nativeEvent }) => props.onDragEnd?.(nativeEvent.coordinate)}
    >
      {children}
      {callout ? (
        <Callout tooltip onPress={() => props.onCalloutPress?.()}>
          {callout}
        </Callout>
      ) : null}
    </NativeMarker>
  );
}

export function UrlTile({ urlTemplate, minimumZoom }: UrlTileProps) {
  return <NativeUrlTile urlTemplate={urlTemplate} minimumZ={minimumZoom} tileSize={256} doubleTileSize zIndex={-5} />;
}
