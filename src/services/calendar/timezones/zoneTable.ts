import type { TimezoneEntry } from '@/core/records/timezone';
import type { TextKey } from '@/locales';

export const regionTextKeys = {
  'North America': 'tz_north_america',
  Europe: 'tz_europe',
  Asia: 'tz_asia',
  'Australia & Pacific': 'tz_australia_pacific',
  'South America': 'tz_south_america',
  Africa: 'tz_africa',
} as const satisfies Record<string, TextKey>;

type Region = keyof typeof regionTextKeys;
type Season = readonly [offset: string, abbreviation: string];

export interface ZoneRow extends Required<Omit<TimezoneEntry, 'name'>> {
  region: Region;
}

function zone(id: string, region: Region, standard: Season, summer = standard): ZoneRow {
  return {
    id,
    region,
    offset: standard[0],
    abbreviation: standard[1],
    isDSTCapable: summer !== standard,
    standardTimeOffset: standard[0],
    standardAbbreviation: standard[1],
    summerTimeOffset: summer[0],
    summerAbbreviation: summer[1],
  };
}

/** A zone of the southern hemisphere. The table's `offset` is that of January, which is in summer there. */
function southernZone(id: string, region: Region, standard: Season, summer: Season): ZoneRow {
  return { ...zone(id, region, standard, summer), offset: summer[0], abbreviation: summer[1] };
}

/** The zones that the calendar offers, by offset in January 2025 and then by name. Conversions never use this table. */
export const zoneTable: readonly ZoneRow[] = [
  zone('Pacific/Honolulu', 'Australia & Pacific', ['UTC-10:00', 'HST']),
  zone('America/Anchorage', 'North America', ['UTC-09:00', 'AKST'], ['UTC-08:00', 'AKDT']),
  zone('America/Los_Angeles', 'North America', ['UTC-08:00', 'PST'], ['UTC-07:00', 'PDT']),
  zone('America/Vancouver', 'North America', ['UTC-08:00', 'PST'], ['UTC-07:00', 'PDT']),
  zone('America/Denver', 'North America', ['UTC-07:00', 'MST'], ['UTC-06:00', 'MDT']),
  zone('America/Chicago', 'North America', ['UTC-06:00', 'CST'], ['UTC-05:00', 'CDT']),
  zone('America/Mexico_City', 'North America', ['UTC-06:00', 'CST']),
  zone('America/Bogota', 'South America', ['UTC-05:00', 'COT']),
  zone('America/Lima', 'South America', ['UTC-05:00', 'PET']),
  zone('America/New_York', 'North America', ['UTC-05:00', 'EST'], ['UTC-04:00', 'EDT']),
  zone('America/Toronto', 'North America', ['UTC-05:00', 'EST'], ['UTC-04:00', 'EDT']),
  zone('America/Caracas', 'South America', ['UTC-04:00', 'VET']),
  zone('America/Argentina/Buenos_Aires', 'South America', ['UTC-03:00', 'ART']),
  zone('America/Montevideo', 'South America', ['UTC-03:00', 'UYT']),
  southernZone('America/Santiago', 'South America', ['UTC-04:00', 'CLT'], ['UTC-03:00', 'CLST']),
  zone('America/Sao_Paulo', 'South America', ['UTC-03:00', 'BRT']),
  zone('Europe/London', 'Europe', ['UTC+00:00', 'GMT'], ['UTC+01:00', 'BST']),
  zone('Africa/Algiers', 'Africa', ['UTC+01:00', 'CET']),
  zone('Europe/Amsterdam', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Berlin', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Brussels', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Africa/Casablanca', 'Africa', ['UTC+01:00', 'WET']),
  zone('Europe/Copenhagen', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Africa/Lagos', 'Africa', ['UTC+01:00', 'WAT']),
  zone('Europe/Madrid', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Oslo', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Paris', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Prague', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Rome', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Stockholm', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Africa/Tunis', 'Africa', ['UTC+01:00', 'CET']),
  zone('Europe/Vienna', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Warsaw', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Europe/Zurich', 'Europe', ['UTC+01:00', 'CET'], ['UTC+02:00', 'CEST']),
  zone('Africa/Cairo', 'Africa', ['UTC+02:00', 'EET'], ['UTC+03:00', 'EET']),
  zone('Europe/Helsinki', 'Europe', ['UTC+02:00', 'EET'], ['UTC+03:00', 'EEST']),
  zone('Africa/Johannesburg', 'Africa', ['UTC+02:00', 'SAST']),
  zone('Europe/Istanbul', 'Europe', ['UTC+03:00', 'TRT']),
  zone('Europe/Moscow', 'Europe', ['UTC+03:00', 'MSK']),
  zone('Africa/Nairobi', 'Africa', ['UTC+03:00', 'EAT']),
  zone('Asia/Riyadh', 'Asia', ['UTC+03:00', 'AST']),
  zone('Asia/Tehran', 'Asia', ['UTC+03:30', 'IRST']),
  zone('Asia/Dubai', 'Asia', ['UTC+04:00', 'GST']),
  zone('Asia/Karachi', 'Asia', ['UTC+05:00', 'PKT']),
  zone('Asia/Kolkata', 'Asia', ['UTC+05:30', 'IST']),
  zone('Asia/Kathmandu', 'Asia', ['UTC+05:45', 'NPT']),
  zone('Asia/Dhaka', 'Asia', ['UTC+06:00', 'BDT']),
  zone('Asia/Bangkok', 'Asia', ['UTC+07:00', 'ICT']),
  zone('Asia/Jakarta', 'Asia', ['UTC+07:00', 'WIB']),
  zone('Asia/Hong_Kong', 'Asia', ['UTC+08:00', 'HKT']),
  zone('Asia/Kuala_Lumpur', 'Asia', ['UTC+08:00', 'MYT']),
  zone('Asia/Manila', 'Asia', ['UTC+08:00', 'PHT']),
  zone('Australia/Perth', 'Australia & Pacific', ['UTC+08:00', 'AWST']),
  zone('Asia/Shanghai', 'Asia', ['UTC+08:00', 'CST']),
  zone('Asia/Singapore', 'Asia', ['UTC+08:00', 'SGT']),
  zone('Asia/Taipei', 'Asia', ['UTC+08:00', 'CST']),
  zone('Asia/Seoul', 'Asia', ['UTC+09:00', 'KST']),
  zone('Asia/Tokyo', 'Asia', ['UTC+09:00', 'JST']),
  zone('Australia/Darwin', 'Australia & Pacific', ['UTC+09:30', 'ACST']),
  zone('Australia/Brisbane', 'Australia & Pacific', ['UTC+10:00', 'AEST']),
  zone('Pacific/Guam', 'Australia & Pacific', ['UTC+10:00', 'ChST']),
  southernZone('Australia/Adelaide', 'Australia & Pacific', ['UTC+09:30', 'ACST'], ['UTC+10:30', 'ACDT']),
  southernZone('Australia/Melbourne', 'Australia & Pacific', ['UTC+10:00', 'AEST'], ['UTC+11:00', 'AEDT']),
  southernZone('Australia/Sydney', 'Australia & Pacific', ['UTC+10:00', 'AEST'], ['UTC+11:00', 'AEDT']),
  zone('Pacific/Fiji', 'Australia & Pacific', ['UTC+12:00', 'FJT']),
  southernZone('Pacific/Auckland', 'Australia & Pacific', ['UTC+12:00', 'NZST'], ['UTC+13:00', 'NZDT']),
];

export const findZoneRow = (zone: string) => zoneTable.find((row) => row.id === zone);
