import { Dimensions } from 'react-native';

/** The part of the window's width that is left for the content when the map is shown beside it. */
function splitShare(isLandscape: boolean, factor: number | undefined): number {
  if (factor) return isLandscape ? factor : 1;
  return isLandscape ? 0.6 : 0.5;
}

/** Reads the window as it is now. A component that must follow a rotation takes the size from the theme context. */
export function percentWidthPixel(percent: number, isInSplitScreen = false, factor?: number): number {
  const { width, height } = Dimensions.get('window');
  const share = isInSplitScreen ? splitShare(width > height, factor) : 1;
  return (width * share * percent) / 100;
}

export function percentHeightPixel(percent: number): number {
  return (Dimensions.get('window').height * percent) / 100;
}
