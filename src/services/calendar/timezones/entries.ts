import type { TimezoneEntry, TimezoneOption } from '@/core/records/timezone';
import type { LanguageFile } from '@/locales';
import { getTimezoneAbbreviation, getTimezoneCity } from './names';
import { formatTimezoneOffset, getDeviceTimezone, getTimezoneOffset, isDaylightSavingTime } from './offsets';
import { findZoneRow, regionTextKeys, type ZoneRow, zoneTable } from './zoneTable';

// Without `t`, the functions of this file return English names.

const namedIn = (region: string, zone: string, t?: LanguageFile) => ({
  name: `${getTimezoneCity(zone, t)} (${region})`,
  region,
});

function entryOf(row: ZoneRow, t?: LanguageFile): TimezoneEntry {
  return { ...row, ...namedIn(t?.locale[regionTextKeys[row.region]] ?? row.region, row.id, t) };
}

export const getTimezoneList = (t?: LanguageFile): TimezoneEntry[] => zoneTable.map((row) => entryOf(row, t));

/** The table, with details of how it was made. It is part of the bundle, so this never has to wait. */
export const loadStaticTimezoneData = async () => ({
  version: '1.1.0',
  generatedAt: '2025-07-19T12:40:58.024Z',
  referenceDate: '2025-01-14T21:00:00.000Z',
  referenceType: 'winter_standard_time',
  totalTimezones: zoneTable.length,
  regions: Object.keys(regionTextKeys),
  timezones: getTimezoneList(),
});

export function getTimezoneInfo(zone: string, t?: LanguageFile): TimezoneEntry | null {
  const row = findZoneRow(zone);
  return row ? entryOf(row, t) : null;
}

/** An entry with the offset and the abbreviation that the system gives the zone now. */
const measuredEntry = (id: string, region: string): TimezoneEntry => ({
  id,
  ...namedIn(region, id),
  offset: formatTimezoneOffset(getTimezoneOffset(id)),
  abbreviation: getTimezoneAbbreviation(id),
});

/** The table's zones as they are now, by offset and then by name. */
export const getTimezoneListDynamic = (t?: LanguageFile): TimezoneEntry[] =>
  getTimezoneList(t)
    .map(({ id, region }) => measuredEntry(id, region))
    .sort((a, b) => getTimezoneOffset(a.id) - getTimezoneOffset(b.id) || a.name.localeCompare(b.name));

/** A device zone outside the table gets an entry of its own, in the region "Device". */
export function getDeviceTimezoneInfo(t?: LanguageFile): TimezoneEntry {
  const zone = getDeviceTimezone();
  return getTimezoneInfo(zone, t) ?? measuredEntry(zone, t?.locale.p_useragent ?? 'Device');
}

/**
 * Such as "Berlin (Europe) UTC+01:00". Screens and reminders use the function of the same name in `names.ts`, which
 * leaves out the offset.
 */
export function getTimezoneDisplayName(zone: string, t?: LanguageFile): string {
  const entry = getTimezoneInfo(zone, t);
  if (entry) return `${entry.name} ${entry.offset}`;
  return `${getTimezoneCity(zone)} (${formatTimezoneOffset(getTimezoneOffset(zone))})`;
}

/** A zone of the table, with the offset and the abbreviation of the present season. */
export function getCurrentTimezoneInfo(zone: string, t?: LanguageFile): TimezoneEntry | null {
  const row = findZoneRow(zone);
  if (!row) return null;
  const isSummer = row.isDSTCapable && isDaylightSavingTime(zone);
  const offset = isSummer ? row.summerTimeOffset : row.standardTimeOffset;
  const abbreviation = `${isSummer ? row.summerAbbreviation : row.standardAbbreviation} (${offset})`;
  return { ...entryOf(row, t), offset, abbreviation };
}

function optionOf(entry: TimezoneEntry): TimezoneOption {
  const { id: value, name } = entry;
  const current = getCurrentTimezoneInfo(value);
  if (!current) return { label: `${name} ${entry.offset}`, value };

  const { offset, abbreviation, standardTimeOffset } = current;
  return { label: `${name} ${offset}${offset === standardTimeOffset ? '' : ' (DST)'}`, value, offset, abbreviation };
}

/** The device's zone comes first, and again at its place in the list. */
export function getTimezoneOptions(device: TimezoneEntry, list: TimezoneEntry[]): TimezoneOption[] {
  return [{ label: `🏠 ${optionOf(device).label}`, value: device.id, isRecommended: true }, ...list.map(optionOf)];
}
