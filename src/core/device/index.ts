export { getDeviceLanguage, isTabletDevice } from './facts';
export { getResponsiveDimensions, ScreenSizeCategory } from './responsiveSizes';
export { useNetInfo } from './useNetInfo';
export { percentHeightPixel, percentWidthPixel } from './windowShare';
