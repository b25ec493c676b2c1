export type * from './filterOptions';
export * from './filterState';
export { copyFilterOptions, type FilterSelections } from './selections';
export * from './signature';
export * from './roomTypes';
