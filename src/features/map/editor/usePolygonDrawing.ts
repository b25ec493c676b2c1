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

/**
 * The polygon that the user draws. Its corners are held here and not in the map view, so a saved polygon is there
 * however late the view becomes ready. Only a confirmed polygon reaches the context, as `polygonWKT`.
 */
export function usePolygonDrawing(isOffered: boolean, savedWKT: string | undefined) {
  const { polygonWKT, isPolygonDrawingMode, isPolygonQueryInProgress, enableRadiusEditing } = useMapContext();
  const { setPolygonWKT, setIsPolygonDrawingMode, setIsPolygonQueryInProgress, setEnableRadiusEditing } =
    useMapContext();
  const [points, setPoints] = useState<EditorPoint[]>([]);
  const isDrawing = isOffered && isPolygonDrawingMode;
  const canEdit = isDrawing && !isPolygonQueryInProgress;

  // Other screens end the drawing mode too, and the polygon goes with it.
  const [wasDrawing, setWasDrawing] = useState(isDrawing);
  if (isDrawing !== wasDrawing) {
    setWasDrawing(isDrawing);
    if (!isDrawing) setPoints([]);
  }

  function clearPolygon() {
    setPoints([]);
    setPolygonWKT(undefined);
    setIsPolygonQueryInProgress(false);
  }

  function stopDrawing() {
    clearPolygon();
    setIsPolygonDrawingMode(false);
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
  const givenWKT = savedWKT || polygonWKT;
  useEffect(() => {
    if (isOffered && givenWKT) setFromWKT(givenWKT);
  }, [isOffered, givenWKT]);

  return {
    isDrawing,
    isQueryInProgress: isPolygonQueryInProgress,
    points,
    /** There are enough corners to enclose an area. */
    hasPolygon: points.length >= FEWEST_CORNERS,

    togglePolygonDrawing() {
      if (isDrawing) stopDrawing();
      else setIsPolygonDrawingMode(true);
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
      setPolygonWKT(wkt);
      setIsPolygonQueryInProgress(true);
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
