import type { KeyboardAccessoryView } from './interface';

/** A browser has no on-screen keyboard to carry it. */
export const KeyboardAccessory: KeyboardAccessoryView = () => null;
