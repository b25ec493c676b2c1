/*
 * Pairs text keys with the numeric codes that describe shops, offices and warehouses. Each list is
 * a function built once when the module loads; it looks its labels up only when called with a
 * language file, so one list serves every language. The codes of the kinds have names because
 * other code may need to compare them, while the remaining codes stand only in their rows. A code
 * has a meaning only within its list: 10 is an independent unit, a single floor or a place on a
 * street, so keep a value together with its list.
 */
import { optionList } from './selectOption';

/**
 * `as const` keeps the literal numbers, so the type of the same name is 340 | 310 | 350 and not
 * just `number`.
 */
export const CommercialType = { Shop: 340, Office: 310, Warehouse: 350 } as const;
export type CommercialType = (typeof CommercialType)[keyof typeof CommercialType];

export const ShopUnitType = { Independent: 10, Detached: 20 } as const;
export type ShopUnitType = (typeof ShopUnitType)[keyof typeof ShopUnitType];

/**
 * `Detached` is 140 here but 20 in `ShopUnitType`, so the two must not be swapped.
 */
export const OfficeType = { InPlaza: 120, InFlat: 130, Detached: 140 } as const;
export type OfficeType = (typeof OfficeType)[keyof typeof OfficeType];

export const FloorType = { Single: 10, Several: 20 } as const;
export type FloorType = (typeof FloorType)[keyof typeof FloorType];

export const commercialTypeList = optionList([
  ['Dükkan/Mağaza', CommercialType.Shop],
  ['Ofis/Büro', CommercialType.Office],
  ['Depo/Antrepo', CommercialType.Warehouse],
]);

export const commercialUnitTypeList = optionList([
  ['Bağımsız Bölüm', ShopUnitType.Independent],
  ['detached', ShopUnitType.Detached],
]);

export const commercialOfficeTypeList = optionList([
  ['Plaza/İşhanı Ofis/Büro', OfficeType.InPlaza],
  ['Apartman Dairesi Ofis/Büro', OfficeType.InFlat],
  ['Müstakil Ofis/Büro', OfficeType.Detached],
]);

export const commercialFloorTypeList = optionList([
  ['Tek Katlı', FloorType.Single],
  ['Çok Katlı', FloorType.Several],
]);

/** Where a shop lies in relation to the street. */
export const commercialLevelList = optionList([
  ['on_street_level', 10],
  ['below_street_level', 20],
  ['in_business_center', 30],
]);

export const commercialPlaceFeatureList = optionList([
  ['Sanayi Bölgesi veya Sitesi İçerisinde Değil', 10],
  ['Organize Sanayi Bölgesi (OSB) İçerisinde', 20],
  ['Küçük Sanayi Sitesi (KSS) İçerisinde', 30],
]);

export const commercialWayOfOfficialAddressList = optionList([
  ['Sokak Üzerinde', 10],
  ['Cadde Üzerinde', 20],
  ['Anayol Üzerinde', 30],
]);

/**
 * The codes fall as the rows go on, from 30 for no relation to the sea to 10 for the seafront.
 * Sorting by value would change which option comes first.
 */
export const commercialProximitySeaList = optionList([
  ['Denizle İlişkisi Yok', 30],
  ['Denize Yakın', 20],
  ['Denize Sıfır', 10],
]);

export const commercialLandscapeList = optionList([
  ['Bahçe', 40],
  ['propertyManzaraCity', 50],
  ['Doğa', 60],
  ['Göl', 70],
  ['Deniz', 80],
  ['Boğaz', 90],
]);

/**
 * The rows are not in the order of their codes. Some codes agree with the housing facilities, such
 * as 50 for a lift, but 360 and 370 mean something else there, so a code found here cannot be
 * looked up in that list.
 */
export const commercialPossibilityList = optionList([
  ['Anayol Üzeri', 10],
  ['Cadde Üzeri', 15],
  ['Site İçerisinde', 20],
  ['Asansör', 50],
  ['Hidrofor', 280],
  ['Jeneratör', 60],
  ['Su Deposu', 290],
  ['Telefon Hattı', 220],
  ['Hırsız Alarmı', 300],
  ['outdoor_parking', 90],
  ['Yangın Alarmı', 310],
  ['İnternet Altyapısı', 320],
  ['Yangın Merdiveni', 330],
  ['Güvenlik Kamerası', 340],
  ['TV-Uydu Altyapısı', 350],
  ['Kapalı Otopark', 100],
  ['Köşe Parselde Konumlu', 185],
  ['Isı Yalıtımı', 130],
  ['Tır Manevra Alanı', 360],
  ['Endüstriyel Sarmal Kapı', 370],
  ['Yangın Söndürme', 380],
  ['Yükleme Rampası', 390],
]);

/** The condition of a warehouse's building. */
export const commercialStructureConditionList = optionList([
  ['Sıfır', 10],
  ['İkinci El', 20],
]);

/** From how far an office's sign can be seen. */
export const commercialAdList = optionList([
  ['Tabela Caddeden/Bulvardan Görülebilir', 10],
  ['Tabela Sokaktan Görülebilir', 20],
  ['Tabela Görülemez ya da Tabela İzni Yok', 30],
]);
