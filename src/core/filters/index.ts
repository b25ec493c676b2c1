export * from './choices';
export type * from './filterOptions';
export * from './filterState';
export * from './listingSets';
export * from './roomTypes';
export { copyFilterOptions } from './selections';
export * from './sets';
export * from './signature';
