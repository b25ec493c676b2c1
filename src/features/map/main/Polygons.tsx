import { memo, useState } from 'react';
import { useMapContext, useThemeContext } from '@/contexts';
import { getCenter, isValidCoordinate, type PolygonRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { useStableHandler } from '@/core/requests';
import { Marker } from '@/platform/map';
import { MapText } from '../base/MapText';
import { RegionOutline } from '../base/RegionOutline';

type RegionId = PolygonRecord['id'];

/** At these levels the first tap tries to enter a region. At the others it only shows the region's name. */
const oneTapLevels: readonly (Levels | undefined)[] = [Levels.World, Levels.Country, Levels.Parcel, Levels.Point];
const redLevels: readonly (Levels | undefined)[] = [Levels.District, Levels.Parcel, Levels.Point];

interface PolygonsProps {
  polygons: PolygonRecord[];
  /** Enters a region. */
  getPolygons: (id: RegionId) => void;
}

/** The regions of the level shown. */
export function Polygons({ polygons, getPolygons }: PolygonsProps) {
  const { colors } = useThemeContext();
  const { activeLevel, isLoading } = useMapContext();
  const [selected, setSelected] = useState<Pick<PolygonRecord, 'id' | 'uniqueId'>>();
  const strokeColor = redLevels.includes(activeLevel) ? colors.tavorinRed : colors.alwaysWhite;

  function enter(id: RegionId) {
    if (isLoading) return;
    getPolygons(id);
    setSelected(undefined);
  }

  const onPolygon = useStableHandler((id: RegionId, uniqueId: string | undefined) => {
    if (id === selected?.id || oneTapLevels.includes(activeLevel)) enter(id);
    else if (!isLoading) setSelected({ id, uniqueId });
  });

  const named = selected ? polygons.filter((polygon) => polygon?.uniqueId === selected.uniqueId) : [];

  return (
    <>
      {polygons.map(
        (polygon, position) =>
          polygon && (
            <Region
              key={`${activeLevel}-${polygon.uniqueId}-${polygon.coordinates?.length}-${position}`}
              {...polygon}
              strokeColor={strokeColor}
              onPress={onPolygon}
            />
          ),
      )}
      {named.map((piece, position) => (
        <RegionName
          key={`${piece.label}-${position}`}
          piece={piece}
          isDimmed={isLoading}
          onPress={() => enter(piece.id)}
        />
      ))}
    </>
  );
}

interface RegionProps extends PolygonRecord {
  strokeColor: string;
  onPress: (id: RegionId, uniqueId: string | undefined) => void;
}

/** Memoized, because a level can have thousands of regions, and a tap or a load must not draw them all again. */
const Region = memo(function Region({ id, uniqueId, coordinates, label, color, strokeColor, onPress }: RegionProps) {
  return (
    <RegionOutline
      coordinates={coordinates}
      label={String(label ?? id)}
      fillColor={color}
      strokeColor={strokeColor}
      onPress={() => onPress(id, uniqueId)}
    />
  );
});

function RegionName({ piece, isDimmed, onPress }: { piece: PolygonRecord; isDimmed: boolean; onPress: () => void }) {
  const center = getCenter(piece.coordinates?.filter(isValidCoordinate) ?? []);
  if (!center || !piece.label) return null;

  return (
    <Marker coordinate={center} label={String(piece.label)} isCentered opacity={isDimmed ? 0.5 : 1} onPress={onPress}>
      <MapText text={piece.label} size={13} />
    </Marker>
  );
}
