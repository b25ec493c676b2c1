import type { UserEdits } from '@/contexts';
import { ALL_LANGUAGES, languageList } from '@/core/options';
import type { AboutDetail } from '@/core/records/user';
import { Languages } from '@/locales';
import type { TranslationItem } from '../api';

type AboutEdits = UserEdits['about'];
type StoredDetails = readonly AboutDetail[] | null | undefined;

/** The longest description that can be saved, counted in characters of its HTML. */
export const LONGEST_ABOUT = 1500;

const hasText = (detail: AboutDetail | undefined) => Boolean(detail?.about || detail?.slogan);
export const inLanguage = (details: readonly AboutDetail[], language: number) =>
  details.find((detail) => detail.language === language);

/** The user's texts, with an empty record for each language that has none. */
export function addOtherLangs(stored: StoredDetails): AboutDetail[] {
  const missing = Object.values(Languages).filter((language) => !inLanguage(stored ?? [], language));
  const empty = missing.map((language) => ({ language, about: '', slogan: '', messagingNumber: '' }));
  return [...(stored ?? []), ...empty].sort((a, b) => a.language - b.language);
}

export const textEdit = (text: TranslationItem['key'], language: number, value: string): AboutEdits => ({
  [`${text} ${language}`]: value,
});

/** The stored texts with the user's edits. */
export const editedDetails = (stored: StoredDetails, edits: AboutEdits): AboutDetail[] =>
  addOtherLangs(stored).map((detail) => ({
    ...detail,
    about: edits[`about ${detail.language}`] ?? detail.about,
    slogan: edits[`slogan ${detail.language}`] ?? detail.slogan,
  }));

const isSameText = (text: string | null | undefined, other: string | null | undefined) =>
  (text ?? '') === (other ?? '');

/**
 * The texts to send; `undefined` if nothing has changed. If the user has cleared a language, its empty texts are sent.
 * A language that never had a text is left out.
 */
export function changedAboutDetails(stored: StoredDetails, edits: AboutEdits): AboutDetail[] | undefined {
  const before = (language: number) => inLanguage(stored ?? [], language);
  const details = editedDetails(stored, edits);
  const hasAboutChanges = details.some(
    ({ language, about, slogan }) =>
      !isSameText(about, before(language)?.about) || !isSameText(slogan, before(language)?.slogan),
  );
  return hasAboutChanges ? details.filter((detail) => hasText(detail) || hasText(before(detail.language))) : undefined;
}

/** The texts to be translated. Empty when there is nothing to translate. */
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

/**
 * Whether a text is empty. When the user deletes everything, the editor leaves an empty paragraph, which does not count
 * as text.
 */
const isBlank = (text: string | null) => !text?.replace(/<\/?(p|div|br)\s*\/?>|&nbsp;/g, '').trim();

/**
 * Leaves out the translations of empty texts, and translations that are empty themselves. They must not replace a text.
 */
export function usableTranslations(asked: readonly TranslationItem[], answered: readonly TranslationItem[]) {
  const keys = asked.filter(({ value }) => !isBlank(value)).map(({ key }) => key);
  return answered.filter(({ key, value }) => keys.includes(key) && !isBlank(value));
}

/** Whether the translations would take the place of a text that the user already has. */
export const replacesTexts = (items: readonly TranslationItem[], details: readonly AboutDetail[]) =>
  usableTranslations(items, items).some(
    ({ key, targetLanguage }) => !isBlank(inLanguage(details, targetLanguage)?.[key] ?? null),
  );

/**
 * Returns the translations as edits. A translation is dropped if the text that it would replace has changed since the
 * translation was requested.
 */
export function translatedTexts(
  translations: readonly TranslationItem[],
  before: readonly AboutDetail[],
  now: readonly AboutDetail[],
): AboutEdits {
  const isUntouched = ({ key, targetLanguage }: TranslationItem) =>
    isSameText(inLanguage(before, targetLanguage)?.[key], inLanguage(now, targetLanguage)?.[key]);
  return Object.fromEntries(
    translations.filter(isUntouched).map(({ key, targetLanguage, value }) => [`${key} ${targetLanguage}`, value ?? '']),
  );
}
