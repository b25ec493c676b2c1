export * from './choices';
export type * from './filterOptions';
export * from './filterState';
export * from './listingSets';
export * from './roomTypes';
export { copyFilterOptions, differsFromBaseline, type FilterChoice, withChoicesOf } from './selections';
export * from './sets';
export * from './signature';
