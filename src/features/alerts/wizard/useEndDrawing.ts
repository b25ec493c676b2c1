import { useMapContext } from '@/contexts';
import { useStableHandler } from '@/core/requests';

/** Drawing is a mode of the shared map, which other screens would open in. */
export function useEndDrawing() {
  const { setPolygonWKT, setIsPolygonQueryInProgress, setIsPolygonDrawingMode } = useMapContext();

  return useStableHandler(() => {
    setPolygonWKT(undefined);
    setIsPolygonQueryInProgress(false);
    setIsPolygonDrawingMode(false);
  });
}
