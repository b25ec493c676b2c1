import type { TextInput } from 'react-native';

/**
 * Selects the `length` characters of a field that has just been given the focus, so that typing replaces them. The
 * library's `selectTextOnFocus` does nothing on iOS when it is the user who gives the focus.
 */
export type SelectText = (field: TextInput | null, length: number) => void;
