import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { withAddress } from '@/services/geography';
import { useLanguageContext } from '../LanguageContext';

/**
 * Returns the point of a trail that a screen has kept, with its address. The kept trail may lack the address, because
 * the map adds an address later, and only to a point that it still shows. The point has no `name` while its address is
 * being looked up.
 */
export function useNamedPoint(trail: BreadcrumbRecord[] = []): BreadcrumbRecord | undefined {
  const { language } = useLanguageContext();
  const point = trail.find(({ level }) => level === Levels.Point);
  const { data } = useRequest(() => withAddress(trail, language), {
    key: point?.coordinate,
    enabled: point !== undefined && point.name === undefined,
  });
  return data?.at(-1) ?? point;
}
