import type { TimezoneEntry, TimezoneOption } from '@/core/records/timezone';
import type { LanguageFile } from '@/locales';
import { getTimezoneAbbreviation, getTimezoneCity } from './names';
import { formatTimezoneOffset, getDeviceTimezone, getTimezoneOffset, isDaylightSavingTime } from './offsets';
import { findZoneRow, regionTextKeys, type ZoneRow, zoneTable } from './zoneTable';

// Without a dictionary the names are English.

const namedIn = (region: string, zone: string) => ({ name: `${getTimezoneCity(zone)} (${region})`, region });

function entryOf(row: ZoneRow, t?: LanguageFile): TimezoneEntry {
  return { ...row, ...namedIn(t?.locale[regionTextKeys[row.region]] ?? row.region, row.id) };
}

export const getTimezoneList = (t?: LanguageFile): TimezoneEntry[] => zoneTable.map((row) => entryOf(row, t));

/** A device zone outside the table gets an entry of its own, in the region "Device". */
export function getDeviceTimezoneInfo(t?: LanguageFile): TimezoneEntry {
  const zone = getDeviceTimezone();
  const row = findZoneRow(zone);
  if (row) return entryOf(row, t);
  return {
    id: zone,
    ...namedIn(t?.locale.p_useragent ?? 'Device', zone),
    offset: formatTimezoneOffset(getTimezoneOffset(zone)),
    abbreviation: getTimezoneAbbreviation(zone),
  };
}

/** The choice for a zone, with the offset and abbreviation in force now. */
function optionOf(entry: TimezoneEntry): TimezoneOption {
  const { id: value, name } = entry;
  const row = findZoneRow(value);
  if (!row) return { label: `${name} ${entry.offset}`, value };

  const isSummer = row.isDSTCapable && isDaylightSavingTime(value);
  const offset = isSummer ? row.summerTimeOffset : row.standardTimeOffset;
  const abbreviation = `${isSummer ? row.summerAbbreviation : row.standardAbbreviation} (${offset})`;
  return { label: `${name} ${offset}${isSummer ? ' (DST)' : ''}`, value, offset, abbreviation };
}

/** The device's zone comes first, and again at its place in the list. */
export function getTimezoneOptions(device: TimezoneEntry, list: TimezoneEntry[]): TimezoneOption[] {
  return [{ label: `🏠 ${optionOf(device).label}`, value: device.id, isRecommended: true }, ...list.map(optionOf)];
}
