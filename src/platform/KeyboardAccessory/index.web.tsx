import type { KeyboardAccessoryView } from './interface';

/** Shows nothing, as a browser has no on-screen keyboard that the content could sit on. */
export const KeyboardAccessory: KeyboardAccessoryView = () => null;
