import { useMapContext, useThemeContext } from '@/contexts';
import { type Coordinate, findCenter, isValidCoordinate } from '@/core/geometry';
import { Circle, Marker } from '@/platform/map';
import { system } from '@/platform/system';
import { MapText } from '../base/MapText';
import { PlacePin } from '../base/PlacePin';

const RADIUS_FILL = 'rgba(200,200,200,0.3)';
const RADIUS_DASHES = [0.5];

/** The pin of the point or of the parcel, and the search radius while it is being edited. */
export function PlaceMarks({ isRadius }: { isRadius: boolean }) {
  const { point, parcel, polygons, radius, enableRadiusEditing } = useMapContext();

  if (!point) return parcel ? <PlacePin coordinate={findCenter(polygons.at(-1)?.coordinates)} /> : null;
  if (!isValidCoordinate(point.coordinate)) return null;
  return (
    <>
      <PlacePin coordinate={point.coordinate} />
      {isRadius && enableRadiusEditing && radius ? <Radius center={point.coordinate} radius={radius} /> : null}
    </>
  );
}

function Radius({ center, radius }: { center: Coordinate; radius: number }) {
  const { colors } = useThemeContext();
  const text = `${Math.round(radius)}m`;

  return (
    <>
      <Marker key={text} coordinate={center} label={text}>
        <MapText text={text} style={{ marginTop: system.isIOS ? 20 : 0 }} />
      </Marker>
      <Circle
        center={center}
        radius={radius}
        strokeColor={colors.tavorinRed}
        strokeWidth={3}
        lineDashPattern={RADIUS_DASHES}
        fillColor={RADIUS_FILL}
      />
    </>
  );
}
