import type { BreadcrumbRecord, PolygonRecord } from '@/core/geometry';
import type { CurrencyOption, LanguageOption } from '@/core/options';
import type { LanguageFile } from '@/locales';
import type { LevelSetters } from './loadLevel';

/** What a move needs of the app around it, as things stand when the move starts. */
export interface MapHandle extends LevelSetters {
  breadcrumbs: BreadcrumbRecord[];
  setCityPolygon: (polygons: PolygonRecord[]) => void;
  setCurrency: (currency: CurrencyOption) => void;
  t: LanguageFile;
  language: LanguageOption;
  /** Whether districts are shown by their land-registry blocks, as they are for signed-in users. */
  withBlocks: boolean;
}
