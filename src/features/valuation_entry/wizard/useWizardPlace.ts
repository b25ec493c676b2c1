import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDataContext, useMapContext, useMapNavigation, useMapReader, useNamedPoint } from '@/contexts';
import { listingCoordinate } from '@/core/domain/listings';
import { type BreadcrumbRecord, type Coordinate, findCenter, getDistance, type PolygonRecord } from '@/core/geometry';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Levels } from '@/core/reference';
import { hasMoved } from '@/services/geography';

/** Where the property stands. */
export interface Place {
  coordinate: Coordinate;
  address: string;
  name: string | undefined;
  countryId: number | undefined;
}

export type WizardPlace = ReturnType<typeof useWizardPlace>;

/**
 * In metres. A pin this close to the listing that opened the wizard may still mark the same home, because the listing's
 * position may be some streets off.
 */
const SAME_HOME = 1000;

const placeKey = (coordinate: Coordinate | undefined) =>
  coordinate && [coordinate.latitude, coordinate.longitude].join();

interface ShownPlace {
  breadcrumbs: BreadcrumbRecord[];
  polygons: PolygonRecord[];
}

/**
 * Returns the breadcrumbs. If they end at a parcel, a point inside the parcel replaces the parcel and its block. A user
 * who taps through the regions can end at a parcel, and sees a pin there, but the wizard needs a point.
 */
function trailToPoint({ breadcrumbs, polygons }: ShownPlace): BreadcrumbRecord[] {
  const coordinate = breadcrumbs.at(-1)?.level === Levels.Parcel ? findCenter(polygons.at(-1)?.coordinates) : undefined;
  if (!coordinate) return breadcrumbs;
  const toDistrict = breadcrumbs.filter(({ level }) => level !== Levels.Block && level !== Levels.Parcel);
  return [...toDistrict, { id: 0, label: '', level: Levels.Point, coordinate }];
}

/** The listing that was last found by its web address, if its position is exactly this point. */
function listingAt(coordinate: Coordinate | undefined, listing: ComparableDetailRecord | null) {
  const isThere = Number(listing?.Lat) === coordinate?.latitude && Number(listing?.Lon) === coordinate?.longitude;
  return (isThere && listing) || undefined;
}

/**
 * The steps of a wizard, and the place of its property. All screens share one map. In the first step, the place follows
 * that map while the wizard is in front. After that, the wizard keeps its own place, wherever the map goes.
 */
export function useWizardPlace(openedFrom: ComparableDetailRecord | undefined) {
  const readMap = useMapReader();
  const { breadcrumbs } = useMapContext();
  const { comparableData } = useDataContext();
  const { goToCrumb, goToPoint, moveForUser, showAgain } = useMapNavigation();
  const [step, setStep] = useState(1);
  const [own, setOwn] = useState(() => {
    const map = readMap();
    if (!openedFrom) return { map, foundListing: comparableData };
    // Leaves out a point or parcel that the map showed before, since it is not the listing's.
    const above = map.breadcrumbs.filter(({ level }) => level !== Levels.Point && level !== Levels.Parcel);
    return { map: { ...map, breadcrumbs: above, polygons: [], point: undefined }, foundListing: null };
  });
  const isInFront = useIsFocused() && step === 1;

  const putBack = useEffectEvent(() => showAgain(own.map));
  useLayoutEffect(() => {
    if (isInFront) putBack();
  }, [isInFront]);

  const follow = useEffectEvent(() => {
    if (!isInFront) return;
    const map = readMap();
    // The cadastre may draw the same parcel a little differently, which must not count as another place.
    const isNewTrail = map.breadcrumbs !== own.map.breadcrumbs;
    setOwn({ map: isNewTrail ? map : own.map, foundListing: comparableData });
  });
  useEffect(() => follow(), [isInFront, breadcrumbs, comparableData]);

  const showListing = useEffectEvent(async () => {
    const coordinate = openedFrom && listingCoordinate(openedFrom);
    if (!openedFrom || (coordinate && hasMoved(await moveForUser(() => goToPoint(coordinate))))) return;
    const region = readMap().breadcrumbs.at(-1);
    if (region) await goToCrumb(region);
  });
  useEffect(() => void showListing(), []);

  const point = useNamedPoint(trailToPoint(own.map));
  const coordinate = point?.coordinate;
  const key = placeKey(coordinate);
  const place: Place | undefined = coordinate && {
    coordinate,
    address: point.label,
    name: point.name,
    countryId: own.map.country?.id,
  };
  const listedAt = openedFrom && listingCoordinate(openedFrom);
  const isElsewhere = coordinate && listedAt && getDistance(coordinate, listedAt) > SAME_HOME;

  return {
    step,
    setStep,
    place,
    /** A key that is different for every place. */
    placeKey: key,
    /** The same key, but only from step `first` on. */
    placeFrom: (first: number) => (step >= first ? key : undefined),
    /** The same key, but only while the name of the place is still being looked up. */
    unnamedPlace: place?.name === undefined ? key : undefined,
    foundListing: listingAt(coordinate, own.foundListing),
    openingListing: isElsewhere ? undefined : openedFrom,
  };
}
