import { Easing } from 'react-native-reanimated';

/** The timing with which something comes to rest after the finger has let go of it. */
export const SETTLING = { duration: 260, easing: Easing.out(Easing.cubic) };

/** After a flick, the content goes as far as if the finger had moved on for this long. */
export const FLICK_SECONDS = 0.2;
