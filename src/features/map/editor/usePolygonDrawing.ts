import { useEffect, useEffectEvent, useState } from 'react';
import { useMapContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { haptics } from '@/platform/haptics';
import { type EditorPoint, editorPoint, withCorner } from './corners';
import { FEWEST_CORNERS, parseWKT, polygonToWKT } from './wkt';

export type PolygonDrawing = ReturnType<typeof usePolygonDrawing>;

function readCorners(wkt: string): EditorPoint[] | undefined {
  try {
    return parseWKT(wkt).map(editorPoint);
  } catch (error) {
    console.error('Failed to parse WKT string', error);
    return undefined;
  }
}

/** The confirmed polygon of a screen that keeps it itself, such as the alert form. */
export interface OwnArea {
  wkt: string | undefined;
  onChange: (wkt: string | undefined) => void;
}

/**
 * The polygon that the user draws. Its corners are kept here and not in the map view, so that a saved polygon shows
 * even if the view becomes ready late. Once confirmed, the polygon goes to `ownArea`, or else to the context as
 * `polygonWKT`, for the analysis to query.
 */
export function usePolygonDrawing(isOffered: boolean, savedWKT: string | undefined, ownArea?: OwnArea) {
  const { polygonWKT, isPolygonDrawingMode, isPolygonQueryInProgress, enableRadiusEditing } = useMapContext();
  const { setPolygonWKT, setIsPolygonDrawingMode, setIsPolygonQueryInProgress, setEnableRadiusEditing, endDrawing } =
    useMapContext();
  const [points, setPoints] = useState<EditorPoint[]>([]);
  const isDrawing = isOffered && isPolygonDrawingMode;
  // When the map moves elsewhere, drawing ends and an alert's area is hidden. A hidden area must not freeze the map.
  const isFrozen = ownArea ? isDrawing && ownArea.wkt !== undefined : isPolygonQueryInProgress;
  const canEdit = isDrawing && !isFrozen;
  const confirmedWKT = ownArea ? ownArea.wkt : polygonWKT;

  function setConfirmed(wkt: string | undefined) {
    if (ownArea) return ownArea.onChange(wkt);
    setPolygonWKT(wkt);
    setIsPolygonQueryInProgress(wkt !== undefined);
  }

  // Other screens can end drawing mode too, and then the polygon is dropped.
  const [wasDrawing, setWasDrawing] = useState(isDrawing);
  if (isDrawing !== wasDrawing) {
    setWasDrawing(isDrawing);
    if (!isDrawing) setPoints([]);
  }

  function clearPolygon() {
    setPoints([]);
    setConfirmed(undefined);
  }

  /** Clears first: an alert may still have a confirmed area, which was hidden when the map moved to another place. */
  function startDrawing() {
    clearPolygon();
    setIsPolygonDrawingMode(true);
  }

  function stopDrawing() {
    clearPolygon();
    endDrawing();
  }

  const withdraw = useEffectEvent(stopDrawing);
  useEffect(() => {
    if (!isOffered) withdraw();
  }, [isOffered]);

  useEffect(() => {
    if (isDrawing && enableRadiusEditing) setEnableRadiusEditing(false);
  }, [isDrawing, enableRadiusEditing, setEnableRadiusEditing]);

  const setFromWKT = useEffectEvent((wkt: string) => {
    if (wkt === polygonToWKT(points)) return;
    setIsPolygonDrawingMode(true);
    const corners = readCorners(wkt);
    if (!corners) return;
    setPoints(corners);
    haptics.trigger('impactMedium');
  });
  const givenWKT = savedWKT || confirmedWKT;
  useEffect(() => {
    if (isOffered && givenWKT) setFromWKT(givenWKT);
  }, [isOffered, givenWKT]);

  return {
    isDrawing,
    /**
     * The polygon is confirmed. The user can neither edit it nor move the map: for an alert, until they clear its area,
     * and in the analysis, until the query ends.
     */
    isFrozen,
    /** The drawn area is not confirmed yet, or its query is still running. */
    isUnsettled: isDrawing && (!confirmedWKT || isPolygonQueryInProgress),
    points,
    /** There are enough corners to enclose an area. */
    hasPolygon: points.length >= FEWEST_CORNERS,

    togglePolygonDrawing() {
      if (isDrawing) stopDrawing();
      else startDrawing();
      haptics.trigger('impactMedium');
    },

    clearDrawnPolygon() {
      clearPolygon();
      haptics.trigger('impactMedium');
    },

    confirmDrawnPolygon() {
      const wkt = polygonToWKT(points);
      if (!wkt) {
        console.error('❌ Failed to get WKT from polygon');
        haptics.trigger('notificationError');
        return;
      }
      setConfirmed(wkt);
      haptics.trigger('notificationSuccess');
    },

    addPoint(coordinate: Coordinate) {
      if (!canEdit) return;
      setPoints(withCorner(points, editorPoint(coordinate)));
      haptics.trigger(points.length + 1 === FEWEST_CORNERS ? 'impactMedium' : 'impactLight');
    },

    movePoint(id: string, { latitude, longitude }: Coordinate) {
      if (canEdit) setPoints((held) => held.map((point) => (point.id === id ? { id, latitude, longitude } : point)));
    },

    deletePoint(id: string) {
      if (!canEdit || points.length <= FEWEST_CORNERS) return;
      setPoints(points.filter((point) => point.id !== id));
      haptics.trigger('impactMedium');
    },
  };
}
