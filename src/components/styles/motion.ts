import { Easing } from 'react-native-reanimated';

/** Quick to start and slow to settle. */
export const standardEasing = Easing.bezier(0.4, 0, 0.2, 1);
