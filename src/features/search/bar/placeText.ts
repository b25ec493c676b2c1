import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

/** How many parts are left out at the start of the text: the deeper the map's level, the more. */
const droppedParts: Readonly<Record<Levels, number>> = {
  [Levels.World]: 0,
  [Levels.Country]: 1,
  [Levels.City]: 1,
  [Levels.County]: 1,
  [Levels.District]: 2,
  [Levels.BlockDistrict]: 2,
  [Levels.Block]: 3,
  [Levels.Parcel]: 3,
  [Levels.Point]: 3,
};

type CrumbName = 'world' | 'country' | 'city' | 'county' | 'district' | 'districtBlock' | 'block' | 'parcel' | 'point';

type Position = Partial<Record<CrumbName, BreadcrumbRecord>> & { activeLevel?: Levels };

/** A point has no name until its address has been looked up. */
const pointText = ({ name }: BreadcrumbRecord, { locale }: LanguageFile) =>
  name === undefined ? locale.searching : name.trim() || locale.unknown_address;

/** The map's place as one line. */
export function createPlaceholder(position: Position, t: LanguageFile): string {
  const { world, country, city, county, district, districtBlock, block, parcel, point, activeLevel } = position;
  const parts = [
    world && t.locale.World,
    ...[country, city, county, districtBlock ?? district, block, parcel].map((crumb) => crumb?.label),
    point && activeLevel === Levels.Point ? pointText(point, t) : undefined,
  ].filter((part) => part !== undefined);

  return parts
    .slice(activeLevel === undefined ? 0 : droppedParts[activeLevel])
    .filter(Boolean)
    .join(', ');
}
