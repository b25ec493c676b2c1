export { onForeground, onInactive, onReconnect } from './comebacks';
export { getDeviceLanguage, isTabletDevice } from './facts';
export { getCurrentLocation, isLocationRefused } from './position';
export { getResponsiveDimensions } from './responsiveSizes';
export { useNetInfo } from './useNetInfo';
export { useToday } from './useToday';
export { percentHeightPixel, percentWidthPixel } from './windowShare';
