export * from './colorScales';
export * from './countries';
export * from './currencies';
export * from './flags';
export * from './levels';
export * from './phoneCodes';
export * from './properties';
export * from './units';
