import type { ImageSourcePropType } from 'react-native';

export type HelpDiagram = 'grossArea' | 'floorCount' | 'facades';

/** Drawn by `npm run diagrams`. */
export const helpDiagrams: Record<HelpDiagram, Record<'tr' | 'en', ImageSourcePropType>> = {
  grossArea: { tr: require('./info_brut_alan-tr.png'), en: require('./info_brut_alan-en.png') },
  floorCount: { tr: require('./toplam_kat_4.png'), en: require('./total_floor_4.png') },
  facades: { tr: require('./yonsema-tr.png'), en: require('./yonsema-en.png') },
};
