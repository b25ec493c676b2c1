export * from './bounds';
export * from './breadcrumbs';
export * from './findCenter';
export * from './geodesy';
export type * from './geoJson';
export * from './polygons';
export type * from './types';
