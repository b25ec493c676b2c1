import type { ComponentType } from 'react';
import type { InputAccessoryViewProps } from 'react-native';

/**
 * Content that is shown on top of the iOS keyboard while a text field has the focus whose `inputAccessoryViewID` is the
 * `nativeID` given here.
 */
export type KeyboardAccessoryView = ComponentType<Pick<InputAccessoryViewProps, 'nativeID' | 'children'>>;
