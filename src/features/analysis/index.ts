export { DemographyCards, DemographyTable } from './demography/summary/DemographyTable';
export { useDemographySummary } from './demography/summary/useDemographySummary';
export { PoiCards, PoiTable } from './poi/PoiTable';
export { usePoiCounts } from './poi/usePoiCounts';
export { areaLink } from './screen/shareLink';
export { currencyOfRow } from './trend/notation';
export { getTrendIndex, middleOfMonth, monthOfRow, pricesInOneCurrency, withEveryMonth } from './trend/trendMonths';
