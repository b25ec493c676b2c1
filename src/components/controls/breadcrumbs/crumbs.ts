import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

const SHOWN = 3;

/** Returns the crumbs that the bar shows. With `isBack`, the level that the map already shows is left out. */
export function shownCrumbs(breadcrumbs: readonly BreadcrumbRecord[], isBack: boolean): BreadcrumbRecord[] {
  return (isBack ? breadcrumbs.slice(0, -1) : breadcrumbs).slice(-SHOWN);
}

export function crumbText({ level, label, name }: BreadcrumbRecord, t: LanguageFile): string {
  // The world's stored label may be in another language.
  if (level === Levels.World) return t.locale.World;
  // A point's address is looked up after its crumb is shown.
  if (level === Levels.Point && name === undefined) return t.locale.searching;
  return label.replaceAll(',', '').trim() || t.locale.unknown_address;
}
