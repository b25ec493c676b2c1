/*
 * Interprets the numeric `PropertyTypeId` of a listing or property: one function tells fields from
 * building plots, the other finds the type's name in the given language file. Both accept a
 * missing record and treat a missing id as 0, a code that neither table holds. The tables are
 * independent, so a code added to one is not thereby known to the other.
 */
import type { LanguageFile, TextKey } from '@/locales';
import { LandValuationType } from './properties';

/** A listing or a property. */
type Typed = { PropertyTypeId?: number | null } | null | undefined;

/**
 * The codes 99, 10000236 and 10000400 have no entry in `typeNames`, so a record with one of them
 * counts as `Land` but is named 'Diğer'.
 */
const LAND_TYPES = [10, 20, 30, 40, 99, 10000236, 10000400];

/**
 * Any code outside `LAND_TYPES` gives `Plot`, even that of a flat (2) or a missing one, so the
 * answer means something only for a record known to be a land plot.
 */
export function defineLandVsPlot(record: Typed): LandValuationType {
  return LAND_TYPES.includes(record?.PropertyTypeId ?? 0) ? LandValuationType.Land : LandValuationType.Plot;
}

/**
 * Codes can share a text, as 2 and 10000201 do, so a name cannot be turned back into its code.
 */
const typeNames: Readonly<Record<number, TextKey>> = {
  1: 'Müstakil Ev',
  2: 'Apartman Dairesi',
  10: 'Arazi',
  20: 'Tarla',
  30: 'Zeytinlik',
  40: 'Tarla, Bağ, Bahçe',
  50: 'Konut',
  60: 'Villa İmarlı',
  70: 'Konut İmarlı',
  10000201: 'Apartman Dairesi',
  10000202: 'İmalathane',
  10000203: 'AVM',
  10000204: 'Komple Bina',
  10000205: 'Depo & Antrepo',
  10000206: 'Dükkan & Mağaza',
  10000207: 'Fabrika',
  10000208: 'Genel',
  10000209: 'Sağlık Merkezi',
  10000211: 'İş Hanı Katı & Ofisi',
  10000212: 'Tatil Köyü',
  10000213: 'Kaplıca Tesisi',
  10000214: 'Büro & Ofis',
  10000215: 'Plaza Katı & Ofisi',
  10000216: 'Komple Plaza',
  10000217: 'Müstakil İşyeri',
  10000219: 'Turistik İşletme',
  10000222: 'Eczane & Medikal',
  10000223: 'Taksi Durağı',
  10000224: 'Pazar Yeri',
  10000226: 'Villa Katı',
  10000227: 'Otel',
  10000228: 'Benzin İstasyonu',
  10000229: 'Devre Mülk',
  10000231: 'Büfe & Market',
  10000232: 'Çiftlik',
  10000233: 'Yeme & İçme',
  10000234: 'Yurt & Pansiyon',
  10000235: 'Kamp Yeri (Mocamp)',
  10000303: 'Çiftlik',
  10000304: 'Depo, Antrepo İzinli',
  10000305: 'Hastane (Sağlık Tesisi)',
  10000307: 'Sanayi İmarlı',
  10000308: 'İmarlı - Ticari',
  10000309: 'Konut + Ticari',
  10000310: 'Maden Ocağı',
  10000311: 'Muhtelif Arsa',
  10000312: 'Okul (Eğitim Tesisi)',
  10000313: 'Özel Kullanım',
  10000314: 'Sit Alanı',
  10000316: 'Toplu Konut',
  10000317: 'İmarlı - Turizm',
  10000401: 'Ada - Toprak Parçası',
  10000402: 'A-Lejantlı',
  10000403: 'Enerji Depolama',
  10000404: 'Sera',
  10000405: 'Spor Alanı',
  10000406: 'Turizm + Konut',
  10000407: 'Turizm + Ticari',
};

/** The name of the record's property type; "Other" for a code that has none. */
export function propertyTypeIds(t: LanguageFile, record: Typed): string {
  return t.locale[typeNames[record?.PropertyTypeId ?? 0] ?? 'Diğer'];
}
