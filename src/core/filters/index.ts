export * from './choices';
export type * from './filterOptions';
export * from './filterState';
export * from './listingSets';
export * from './roomTypes';
export { copyFilterOptions, type FilterSelections } from './selections';
export * from './sets';
export * from './signature';
