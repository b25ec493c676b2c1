import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

const SHOWN = 3;

/** As a way back, the bar leaves out the level that the map shows. */
export function shownCrumbs(breadcrumbs: readonly BreadcrumbRecord[], isBack: boolean): BreadcrumbRecord[] {
  return (isBack ? breadcrumbs.slice(0, -1) : breadcrumbs).slice(-SHOWN);
}

/** The world's stored label may be in a language that the user has since left, and a point's address comes later. */
export function crumbText({ level, label, name }: BreadcrumbRecord, t: LanguageFile): string {
  if (level === Levels.World) return t.locale.World;
  if (level === Levels.Point && name === undefined) return t.locale.searching;
  return label.replaceAll(',', '').trim() || t.locale.unknown_address;
}
