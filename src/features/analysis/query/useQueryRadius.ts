import { useEffect, useState } from 'react';
import { useMapContext } from '@/contexts';

/** A tab's radius around a point, in metres. The map draws it, and while radius editing is on the map also sets it. */
export function useQueryRadius(initial: number): [radius: number, setRadius: (radius: number) => void] {
  const { radius: mapRadius, setRadius: setMapRadius, enableRadiusEditing } = useMapContext();
  const edited = enableRadiusEditing ? mapRadius : undefined;
  const [radius, setRadius] = useState(edited || initial);

  const [lastEdited, setLastEdited] = useState(edited);
  if (edited !== lastEdited) {
    setLastEdited(edited);
    if (edited) setRadius(edited);
  }

  useEffect(() => setMapRadius(radius), [radius, setMapRadius]);

  return [radius, setRadius];
}
