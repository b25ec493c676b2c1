export * from './dates';
export * from './formatters';
export * from './money';
export * from './numberInput';
export * from './numbers';
export * from './timezones';
export * from './trendConversion';
