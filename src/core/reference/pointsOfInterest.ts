/** One entry of a query's `MultipleSearch`. The brands are the service's own Turkish texts. */
export interface PoiSearch {
  /**
   * In this file `MainCategoryId` is 100 throughout, so `SubCategoryId` and `Brand` are what tell
   * one search from another.
   */
  readonly MainCategoryId: number;
  readonly SubCategoryId: number;
  readonly Brand: string | null;
}

/**
 * Makes one search per brand. Without brands it makes a single search whose `Brand` is null:
 * `searches(1030)` gives one entry, while the school list gives four.
 */
function searches(SubCategoryId: number, brands: (string | null)[] = [null]): readonly PoiSearch[] {
  return brands.map((Brand) => ({ MainCategoryId: 100, SubCategoryId, Brand }));
}

export const poiForSchoolList = searches(960, ['İlkokul', 'Ortaokul', 'Lise', 'Kolej']);
export const poiForStopStationList = searches(1020, [
  'Otobüs Durağı',
  'Metro Durağı',
  'Tren İstasyonu',
  'Metrobüs Durağı',
]);
export const poiForGreenAreaList = searches(1030);
export const poiForSportsCenter = searches(1000);
export const poiForHealthCenter = searches(990, ['Hastane', 'Poliklinik', 'Aile Sağlık Merkezi']);
/**
 * Pharmacies share subcategory 990 with `poiForHealthCenter`, so only the brand keeps the two
 * apart.
 */
export const poiForPharmacy = searches(990, ['Eczane']);
