import type { BreadcrumbRecord } from '@/core/geometry';
import type { CurrencyOption, LanguageOption } from '@/core/options';
import type { LanguageFile } from '@/locales';
import type { LevelLoader } from './loadLevel';

/** What a move needs from the app. The values are those at the start of the move. */
export interface MapHandle extends LevelLoader {
  breadcrumbs: BreadcrumbRecord[];
  /** Returns the point that the map shows at the time of the call, which may be long after the move has ended. */
  shownPoint: () => BreadcrumbRecord | undefined;
  setCurrency: (currency: CurrencyOption) => void;
  t: LanguageFile;
  language: LanguageOption;
  /** Whether districts are shown by their land-registry blocks, as they are for signed-in users. */
  withBlocks: boolean;
}
