import type { CalendarCategory } from '@/core/records/calendarEvent';
import { files, Languages, type TextKey } from '@/locales';
import { CALENDAR_CATEGORIES, CALENDAR_TYPES } from './categories';

// A calendar keeps its title when the app's language changes, so titles are searched for the words of all four
// languages.

type Words = Readonly<Record<CalendarCategory, readonly string[]>>;

const FIXED_WORDS: Words = {
  PORTFOLIO: ['portföy', 'portfolio', 'visitas', 'visita', 'ziyaret'],
  BUYER: ['alıcı', 'buyer', 'comprador'],
  SELLER: ['satıcı', 'seller', 'vendedor'],
  OFFICIAL: ['resmi', 'kurum', 'official', 'proceeding', 'administrativ', 'oficial'],
  OTHER: ['diğer', 'other', 'otro', 'outro'],
};

const STOP_WORDS = new Set(['de', 'el', 'con', 'do', 'da', 'ao', 'com', 'and', 'the', 'of', 'to', 'with']);

const byCategory = (wordsOf: (category: CalendarCategory) => string[]): Words => ({
  PORTFOLIO: wordsOf('PORTFOLIO'),
  BUYER: wordsOf('BUYER'),
  SELLER: wordsOf('SELLER'),
  OFFICIAL: wordsOf('OFFICIAL'),
  OTHER: wordsOf('OTHER'),
});

/** The words of each category's names in these languages. */
function dictionaryWords(languages: Languages[], otherKey: TextKey): Words {
  return byCategory((category) => {
    const { pluralKey, nameKey } = CALENDAR_TYPES[category];
    const words = languages.flatMap((language) => {
      const { locale } = files[language];
      return category === 'OTHER' ? [locale[otherKey]] : `${locale[pluralKey]} ${locale[nameKey]}`.split(' ');
    });
    const distinct = new Set(words.map((word) => word.toLowerCase()));
    return [...distinct].filter((word) => word.length >= 3 && !STOP_WORDS.has(word));
  });
}

/** If a title fits several languages equally well, the first of these languages counts. */
const TITLE_LANGUAGES = ['turkish', 'english', 'spanish', 'portuguese'] as const;

// The words of the dictionaries are collected only when first needed, because this loads all four dictionaries.
// For the titles of the app's own calendars, `FIXED_WORDS` are enough to find the category.

let detectionWords: Words | undefined;

export function getCalendarDetectionKeywords(): Words {
  detectionWords ??= dictionaryWords([Languages.En, Languages.Es, Languages.Pt, Languages.Tr], 'Diğer');
  return detectionWords;
}

let languageWords: Record<(typeof TITLE_LANGUAGES)[number], Words> | undefined;

export function getLanguageSpecificKeywords() {
  languageWords ??= {
    turkish: dictionaryWords([Languages.Tr], 'Diğer'),
    english: dictionaryWords([Languages.En], 'others'),
    spanish: dictionaryWords([Languages.Es], 'others'),
    portuguese: dictionaryWords([Languages.Pt], 'others'),
  };
  return languageWords;
}

const LANGUAGE_WEIGHTS = { turkish: 1000, english: 900, spanish: 800, portuguese: 700, unknown: 500 };
const CONFIDENCE_WEIGHTS = { high: 200, medium: 100, low: 50 };

/** The words that the title holds. */
function matchesIn(title: string, words: Words): Words {
  const text = title.toLowerCase();
  return byCategory((category) => words[category].filter((word) => text.includes(word)));
}

const categoriesOf = (matches: Words) => CALENDAR_CATEGORIES.filter((category) => matches[category].length > 0);

/** The categories that the title names with a word from the dictionaries. `FIXED_WORDS` do not count here. */
export const getAllCategoryMatches = (title: string) => categoriesOf(matchesIn(title, getCalendarDetectionKeywords()));

export function detectCalendarCategory(title: string): CalendarCategory | undefined {
  return categoriesOf(matchesIn(title, FIXED_WORDS))[0] ?? getAllCategoryMatches(title)[0];
}

export function detectLanguageFromTranslations(title: string): keyof typeof LANGUAGE_WEIGHTS {
  const counts = TITLE_LANGUAGES.map(
    (name) => Object.values(matchesIn(title, getLanguageSpecificKeywords()[name])).flat().length,
  );
  const highest = Math.max(...counts);
  return TITLE_LANGUAGES.find((_, i) => highest > 0 && counts[i] === highest) ?? 'unknown';
}

function confidenceOf(isDetected: boolean, matchingCategories: number): keyof typeof CONFIDENCE_WEIGHTS {
  if (!isDetected || matchingCategories > 2) return 'low';
  return matchingCategories === 1 ? 'high' : 'medium';
}

export function analyzeCalendarDetection(title: string) {
  const detectedType = detectCalendarCategory(title);
  const matches = matchesIn(title, getCalendarDetectionKeywords());
  const allMatches = categoriesOf(matches);
  const matchDetails: Partial<Words> = Object.fromEntries(allMatches.map((category) => [category, matches[category]]));
  const confidence = confidenceOf(detectedType !== undefined, allMatches.length);
  return { detectedType, allMatches, confidence, language: detectLanguageFromTranslations(title), matchDetails };
}

/**
 * Ranks calendars of the same category. A title gets points for its language, for how clearly it names the category,
 * and for being short.
 */
export function calculateCalendarScore({ title }: { title: string }): number {
  if (!title) return 0;
  const { detectedType, confidence, language, matchDetails } = analyzeCalendarDetection(title);
  return (
    LANGUAGE_WEIGHTS[language] +
    CONFIDENCE_WEIGHTS[confidence] +
    (detectedType ? 300 : 0) +
    Object.values(matchDetails).flat().length * 10 +
    Math.max(0, 100 - title.length)
  );
}
