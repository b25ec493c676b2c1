import type { IconName } from '@/core/icons';
import type { LanguageFile, TextKey } from '@/locales';

const NOUNS: Partial<Record<IconName, TextKey>> = {
  room: 'proDetailsRoom',
  couch: 'proDetailLiving',
  'listing-total-room': 'section',
  bath: 'proDetailBathroom',
  'ruler-vertical': 'valuation_land_hmax',
  'floor-layer': 'valuation_land_kaks',
  benefit: 'sorting_amortization',
  return: 'investment_yield',
};

/** A card's figures for screen readers, which can't see the glyphs beside them. */
export const spokenFigures = (figures: readonly { icon: IconName; text: string }[], { locale }: LanguageFile) =>
  figures.map(({ icon, text }) => {
    const noun = NOUNS[icon];
    return noun ? `${text} ${locale[noun]}` : text;
  });

/** The number in a card's ring. */
export const spokenScore = (point: number | null | undefined, { locale }: LanguageFile) =>
  point ? `${locale.investment_score}: ${Math.round(point)}` : '';
