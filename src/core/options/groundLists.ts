/*
 * Supplies the choices for land and for building plots: their kind, slope, crops, views and
 * facilities. The lists are functions that take a language file and return its labels beside fixed
 * codes. Land and plots have separate kinds and facilities but share one list of views.
 */
import { optionList } from './selectOption';

export const LandType = { OliveGrove: 225, Field: 230, Vineyard: 235 } as const;
export type LandType = (typeof LandType)[keyof typeof LandType];

/**
 * No code is also a `LandType`, but the two sets interleave: 225 to 235 lie between 220 and 240.
 * Test for membership, not for a range.
 */
export const PlotType = { Residential: 210, Mixed: 220, Commercial: 240, Villa: 280, Village: 290 } as const;
export type PlotType = (typeof PlotType)[keyof typeof PlotType];

export const landTypeList = optionList([
  ['Tarla', LandType.Field],
  ['Bağ, Bahçe', LandType.Vineyard],
  ['zeytinlik', LandType.OliveGrove],
]);

export const landSlopeList = optionList([
  ['Düz Arazi (%0-3)', 1],
  ['Az Eğimli (%4-15)', 2],
  ['Eğimli (%15+)', 3],
]);

export const landCropList = optionList([
  ['Tahıl', 100],
  ['Baklagil', 200],
  ['Yağ/Lif/Nişasta/Şeker', 300],
  ['Tıbbi/Aromatik', 400],
  ['Sebze', 500],
  ['Nadas', 600],
]);

/**
 * Codes that also occur in `plotPossibilitiesList` mean the same there. They do clash with plot
 * kinds, though: 210 is natural gas here and `PlotType.Residential` above.
 */
export const landPossibilityList = optionList([
  ['Elektrik', 170],
  ['Su', 175],
  ['Yolu Açık', 180],
  ['natural_gas', 210],
  ['p_telephone', 220],
  ['drain', 230],
  ['ground_survey', 240],
  ['close_to_the_road', 250],
  ['Denize Sıfır', 195],
  ['Denize Yakın', 200],
]);

/** The views from land and from a plot alike. */
export const landLandscapeList = optionList([
  ['Şehir', 50],
  ['Doğa', 60],
  ['Göl', 70],
  ['Deniz', 80],
  ['Boğaz', 90],
]);

export const plotTypeList = optionList([
  ['plot_residential', PlotType.Residential],
  ['valuation_land_type2', PlotType.Mixed],
  ['valuation_land_type3', PlotType.Villa],
  ['ticariimar', PlotType.Commercial],
  ['koyici', PlotType.Village],
]);

/** What stands on a plot. */
export const structuralSituationList = optionList([
  ['step3_structural_label2', 1],
  ['step3_structural_label3', 2],
  ['plot_empty', 3],
]);

export const plotPossibilitiesList = optionList([
  ['Elektrik', 170],
  ['Su', 175],
  ['Yolu Açık', 180],
  ['Köşe Parsel', 185],
  ['İfraz Görmüş', 190],
  ['Denize Sıfır', 195],
  ['Denize Yakın', 200],
]);
