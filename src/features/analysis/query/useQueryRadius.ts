import { useEffect, useState } from 'react';
import { useMapContext } from '@/contexts';

/**
 * A tab's radius around a point, in metres. The map draws it, and while radius editing is on, the map also sets it. A
 * new `initial` radius replaces it.
 */
export function useQueryRadius(initial: number): [radius: number, setRadius: (radius: number) => void] {
  const { radius: mapRadius, setRadius: setMapRadius, enableRadiusEditing } = useMapContext();
  const edited = enableRadiusEditing ? mapRadius : undefined;
  const [radius, setRadius] = useState(edited || initial);

  const [last, setLast] = useState({ edited, initial });
  if (edited !== last.edited || initial !== last.initial) {
    setLast({ edited, initial });
    if (initial !== last.initial) setRadius(initial);
    else if (edited) setRadius(edited);
  }

  useEffect(() => setMapRadius(radius), [radius, setMapRadius]);

  return [radius, setRadius];
}
