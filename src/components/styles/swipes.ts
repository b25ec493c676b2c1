import { Easing } from 'react-native-reanimated';

/** How something that was let go of comes to rest. */
export const SETTLING = { duration: 260, easing: Easing.out(Easing.cubic) };

/** A flick counts as if the finger had gone on for this long. */
export const FLICK_SECONDS = 0.2;
