export type * from './filterOptions';
