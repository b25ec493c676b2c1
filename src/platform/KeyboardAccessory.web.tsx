import type { KeyboardAccessoryView } from './interfaces/keyboardAccessory';

/** A browser has no on-screen keyboard to carry it. */
export const KeyboardAccessory: KeyboardAccessoryView = () => null;
