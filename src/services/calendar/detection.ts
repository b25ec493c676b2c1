import type { CalendarCategory } from '@/core/records/calendarEvent';
import { files, Languages, type TextKey } from '@/locales';
import { CALENDAR_CATEGORIES, CALENDAR_TYPES } from './categories';

// A calendar keeps the title that it got in the language of its day, so titles are read in all four.

type Words = (category: CalendarCategory) => readonly string[];

const FIXED_WORDS: Record<CalendarCategory, string[]> = {
  PORTFOLIO: ['portföy', 'portfolio', 'visitas', 'visita', 'ziyaret'],
  BUYER: ['alıcı', 'buyer', 'comprador'],
  SELLER: ['satıcı', 'seller', 'vendedor'],
  OFFICIAL: ['resmi', 'kurum', 'official', 'proceeding', 'administrativ', 'oficial'],
  OTHER: ['diğer', 'other', 'otro', 'outro'],
};

const STOP_WORDS = new Set(['de', 'el', 'con', 'do', 'da', 'ao', 'com', 'and', 'the', 'of', 'to', 'with']);

/** The words of each category's names in these languages. */
function dictionaryWords(languages: Languages[], otherKey: TextKey): Words {
  function wordsOf(category: CalendarCategory) {
    const { pluralKey, nameKey } = CALENDAR_TYPES[category];
    const words = languages.flatMap((language) => {
      const { locale } = files[language];
      return category === 'OTHER' ? [locale[otherKey]] : `${locale[pluralKey]} ${locale[nameKey]}`.split(' ');
    });
    const distinct = new Set(words.map((word) => word.toLowerCase()));
    return [...distinct].filter((word) => word.length >= 3 && !STOP_WORDS.has(word));
  }

  const lists = new Map(CALENDAR_CATEGORIES.map((category) => [category, wordsOf(category)]));
  return (category) => lists.get(category) ?? [];
}

const detectionWords = dictionaryWords(Object.values(Languages), 'Diğer');

/** A tie goes to the earlier one. */
const LANGUAGE_WEIGHTS = [
  { weight: 1000, words: dictionaryWords([Languages.Tr], 'Diğer') },
  { weight: 900, words: dictionaryWords([Languages.En], 'others') },
  { weight: 800, words: dictionaryWords([Languages.Es], 'others') },
  { weight: 700, words: dictionaryWords([Languages.Pt], 'others') },
];
const UNKNOWN_LANGUAGE_WEIGHT = 500;

/** The categories whose words the title holds, once for each word. */
function matchesIn(title: string, words: Words): CalendarCategory[] {
  const text = title.toLowerCase();
  return CALENDAR_CATEGORIES.flatMap((category) =>
    words(category).flatMap((word) => (text.includes(word) ? [category] : [])),
  );
}

export function detectCalendarCategory(title: string): CalendarCategory | undefined {
  return matchesIn(title, (category) => FIXED_WORDS[category])[0] ?? matchesIn(title, detectionWords)[0];
}

function languageWeight(title: string): number {
  const counts = LANGUAGE_WEIGHTS.map(({ words }) => matchesIn(title, words).length);
  const highest = Math.max(...counts);
  return LANGUAGE_WEIGHTS.find((_, i) => highest > 0 && counts[i] === highest)?.weight ?? UNKNOWN_LANGUAGE_WEIGHT;
}

function confidenceWeight(isDetected: boolean, matchingCategories: number): number {
  if (!isDetected || matchingCategories > 2) return 50;
  return matchingCategories === 1 ? 200 : 100;
}

/** Ranks calendars that claim one category: by language, then by how clearly and briefly the title names it. */
export function calculateCalendarScore({ title }: { title: string }): number {
  const isDetected = detectCalendarCategory(title) !== undefined;
  const matches = matchesIn(title, detectionWords);
  return (
    languageWeight(title) +
    confidenceWeight(isDetected, new Set(matches).size) +
    (isDetected ? 300 : 0) +
    matches.length * 10 +
    Math.max(0, 100 - title.length)
  );
}
