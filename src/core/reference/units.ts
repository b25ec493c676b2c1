/**
 * Signs for lengths and areas, kept outside the language files.
 */
export const meter = 'm';
export const kilometer = 'km';
export const squareMeters = 'm²';
export const squareKiloMeters = 'km²';
