import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

const SHOWN = 3;

/** Returns the crumbs that the bar shows. With `isBack`, the level that the map already shows is left out. */
export function shownCrumbs(breadcrumbs: readonly BreadcrumbRecord[], isBack: boolean): BreadcrumbRecord[] {
  return (isBack ? breadcrumbs.slice(0, -1) : breadcrumbs).slice(-SHOWN);
}

/** Returns a crumb's text. The world's stored label may be in another language, and a point gets its address later. */
export function crumbText({ level, label, name }: BreadcrumbRecord, t: LanguageFile): string {
  if (level === Levels.World) return t.locale.World;
  if (level === Levels.Point && name === undefined) return t.locale.searching;
  return label.replaceAll(',', '').trim() || t.locale.unknown_address;
}
