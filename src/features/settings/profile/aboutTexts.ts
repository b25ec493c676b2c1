import { ALL_LANGUAGES, languageList } from '@/core/options';
import type { AboutDetail } from '@/core/records/user';
import { Languages } from '@/locales';
import type { TranslationItem } from '../api';

/** Counted on the HTML, markup included. */
export const LONGEST_ABOUT = 1500;

const hasText = (detail: AboutDetail | undefined) => Boolean(detail?.about || detail?.slogan);
export const inLanguage = (details: readonly AboutDetail[], language: number) =>
  details.find((detail) => detail.language === language);

/** The user's texts, with an empty record for each language that has none. */
export function addOtherLangs(stored: readonly AboutDetail[] | null | undefined): AboutDetail[] {
  const missing = Object.values(Languages).filter((language) => !inLanguage(stored ?? [], language));
  const empty = missing.map((language) => ({ language, about: '', slogan: '', messagingNumber: '' }));
  return [...(stored ?? []), ...empty].sort((a, b) => a.language - b.language);
}

export function withTexts(
  details: readonly AboutDetail[],
  language: number,
  texts: Pick<AboutDetail, 'about' | 'slogan'>,
): AboutDetail[] {
  return details.map((detail) => (detail.language === language ? { ...detail, ...texts } : detail));
}

/** What to send: none without a change. A cleared language goes with its empty texts, one that never had any does not. */
export function changedAboutDetails(
  details: readonly AboutDetail[],
  saved: readonly AboutDetail[],
): AboutDetail[] | undefined {
  const hasAboutChanges = details.some(({ language, about, slogan }) => {
    const before = inLanguage(saved, language);
    return (about ?? '') !== (before?.about ?? '') || (slogan ?? '') !== (before?.slogan ?? '');
  });
  return hasAboutChanges
    ? details.filter((detail) => hasText(detail) || hasText(inLanguage(saved, detail.language)))
    : undefined;
}

/** Empty when there is nothing to translate. */
export function translationItems(source: AboutDetail | undefined, target: number): TranslationItem[] {
  if (!source || !hasText(source)) return [];
  const targets = languageList.filter(
    ({ value }) => value !== source.language && (target === ALL_LANGUAGES || value === target),
  );
  return targets.flatMap(({ value: targetLanguage }) => [
    { mainLanguage: source.language, targetLanguage, value: source.about ?? '', key: 'about', type: 2 },
    { mainLanguage: source.language, targetLanguage, value: source.slogan ?? '', key: 'slogan', type: 1 },
  ]);
}

/** An emptied editor leaves its paragraph behind. */
const isBlank = (text: string | null) => !text?.replace(/<\/?(p|div|br)\s*\/?>|&nbsp;/g, '').trim();

/** An empty source or an empty answer replaces nothing. */
export function usableTranslations(asked: readonly TranslationItem[], answered: readonly TranslationItem[]) {
  const keys = asked.filter(({ value }) => !isBlank(value)).map(({ key }) => key);
  return answered.filter(({ key, value }) => keys.includes(key) && !isBlank(value));
}

export function withTranslations(details: readonly AboutDetail[], items: readonly TranslationItem[]): AboutDetail[] {
  return details.map((detail) => {
    const textOf = (key: TranslationItem['key']) =>
      items.find((item) => item.targetLanguage === detail.language && item.key === key)?.value;
    return { ...detail, about: textOf('about') ?? detail.about, slogan: textOf('slogan') ?? detail.slogan };
  });
}
