import { Easing } from 'react-native-reanimated';

/** An easing that starts quickly and ends slowly. */
export const standardEasing = Easing.bezier(0.4, 0, 0.2, 1);
