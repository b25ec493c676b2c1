import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { type LanguageFile, lookupText } from '@/locales';
import { activeLevelOf, wholeId } from '@/services/geography';

type Crumb = BreadcrumbRecord | undefined;

/** Where the map is: its breadcrumbs, and what follows from them. */
export interface MapPosition {
  /** From the world down to the place that the map shows. */
  breadcrumbs: BreadcrumbRecord[];
  /** The level of a district is BlockDistrict for a signed-in user, and District for everyone else. */
  activeLevel: Levels | undefined;
  activeId: number | undefined;
  world: Crumb;
  country: Crumb;
  city: Crumb;
  county: Crumb;
  /** The District crumb. If there is none, a signed-in user's BlockDistrict crumb. */
  district: Crumb;
  /** The BlockDistrict crumb. If there is none, the District crumb. Always undefined while signed out. */
  districtBlock: Crumb;
  block: Crumb;
  parcel: Crumb;
  point: Crumb;
}

/** Whether the types are right. Stored breadcrumbs may hold an id as a text, or a block's label as a number. */
const isSound = ({ id, label }: BreadcrumbRecord) => (!id || Number.isInteger(id)) && typeof label === 'string';

const mended = (crumb: BreadcrumbRecord) => ({
  ...crumb,
  id: crumb.id && wholeId(crumb.id),
  label: String(crumb.label ?? ''),
});

/** Mends unsound crumbs. Sound crumbs and lists keep their identity, since screens react to a change of either. */
function soundCrumbs(crumbs: BreadcrumbRecord[]): BreadcrumbRecord[] {
  return crumbs.every(isSound) ? crumbs : crumbs.map((crumb) => (isSound(crumb) ? crumb : mended(crumb)));
}

/**
 * Translates the country's name, which stored breadcrumbs may have in a language that the user has since left. The
 * dictionaries have the country names of every language as keys, so the old name leads to the new one.
 */
export function withCountryIn(t: LanguageFile, crumbs: BreadcrumbRecord[]): BreadcrumbRecord[] {
  const country = crumbs.find(({ level }) => level === Levels.Country);
  if (!country) return crumbs;
  const label = lookupText(t, country.label);
  return label === country.label ? crumbs : crumbs.map((crumb) => (crumb === country ? { ...crumb, label } : crumb));
}

export function positionOf(crumbs: BreadcrumbRecord[], isLogin: boolean): MapPosition {
  const breadcrumbs = soundCrumbs(crumbs);
  const at = (level: Levels) => breadcrumbs.find((crumb) => crumb.level === level);
  const district = at(Levels.District);
  const districtBlock = isLogin ? at(Levels.BlockDistrict) : undefined;

  return {
    breadcrumbs,
    activeLevel: activeLevelOf(breadcrumbs, isLogin),
    activeId: breadcrumbs.at(-1)?.id,
    world: at(Levels.World),
    country: at(Levels.Country),
    city: at(Levels.City),
    county: at(Levels.County),
    district: district ?? districtBlock,
    districtBlock: isLogin ? (districtBlock ?? district) : undefined,
    block: at(Levels.Block),
    parcel: at(Levels.Parcel),
    point: at(Levels.Point),
  };
}
