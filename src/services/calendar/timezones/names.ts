import { dateFormatter } from '@/core/format';
import type { TimezoneInfo } from '@/core/records/timezone';
import { type LanguageFile, lookupText } from '@/locales';
import { formatTimezoneOffset, getTimezoneOffset, isDaylightSavingTime, isValidTimezone } from './offsets';
import { findZoneRow } from './zoneTable';

const lastSegment = (zone: string) => zone.slice(zone.lastIndexOf('/') + 1) || zone;
const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);
const initialsOf = (words: string[]) => words.map((word) => word.charAt(0).toUpperCase()).join('');

/** "America/Argentina/Buenos_Aires" gives "Buenos Aires", unless the dictionary names the zone. */
export function getTimezoneCity(zone: string, t?: LanguageFile): string {
  const city = lastSegment(zone).replaceAll('_', ' ');
  return t ? lookupText(t, zone, city) : city;
}

/** "Madrid (Europe)" for a zone that the app has an entry for, else just the city. */
export function getTimezoneDisplayName(zone: string, timezoneInfo?: TimezoneInfo | null): string {
  if (!timezoneInfo || timezoneInfo.isLoading) return getTimezoneCity(zone);
  if (zone === timezoneInfo.deviceTimezone) return timezoneInfo.deviceTimezoneInfo.name || zone;
  return timezoneInfo.timezoneList.find((entry) => entry.id === zone)?.name ?? getTimezoneCity(zone);
}

/** Cuts the zone's name out of a formatted date, since Hermes on iOS cannot reliably split a date into its parts. */
function safeExtractTimezoneName(
  zone: string,
  instant: Date,
  timeZoneName: Intl.DateTimeFormatOptions['timeZoneName'],
) {
  try {
    const text = dateFormatter('en-US', { timeZone: zone, year: 'numeric', timeZoneName }).format(instant);
    return /\d{4}(?:,| at)?\s+(.+)/.exec(text)?.[1] ?? '';
  } catch {
    return '';
  }
}

/** Rejects texts such as "GMT+3", which a system returns when it knows no abbreviation. */
const isValidAbbreviation = (name: string) =>
  /^\S{2,6}$/.test(name) && !/Time|Standard|Daylight|Summer|^(GMT|UTC)[+-]\d+$/.test(name);

function extractAbbreviationFromLongName(name: string): string {
  const words = wordsOf(name.replace(/Time|Standard|Daylight|Summer|Winter/gi, ''));
  return words.length >= 2 && words.length <= 4 ? initialsOf(words) : '';
}

function createAbbreviationFromTimezoneId(zone: string): string {
  const city = getTimezoneCity(zone);
  const words = wordsOf(city);
  return (city.length > 4 && words.length > 1 ? initialsOf(words) : city.toUpperCase()).slice(0, 4);
}

function abbreviationOf(zone: string, instant: Date): string {
  const row = findZoneRow(zone);
  if (row) return isDaylightSavingTime(zone, instant) ? row.summerAbbreviation : row.standardAbbreviation;

  const systemNames = [
    safeExtractTimezoneName(zone, instant, 'short'),
    safeExtractTimezoneName(zone, instant, 'shortOffset'),
    extractAbbreviationFromLongName(safeExtractTimezoneName(zone, instant, 'long')),
  ];
  return systemNames.find(isValidAbbreviation) ?? createAbbreviationFromTimezoneId(zone);
}

/** Such as "CEST (UTC+02:00)". */
export function getTimezoneAbbreviation(zone: string, instant = new Date()): string {
  if (!isValidTimezone(zone)) return lastSegment(zone);
  return `${abbreviationOf(zone, instant)} (${formatTimezoneOffset(getTimezoneOffset(zone, instant))})`;
}
