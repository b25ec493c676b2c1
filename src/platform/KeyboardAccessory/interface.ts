import type { ComponentType } from 'react';
import type { InputAccessoryViewProps } from 'react-native';

/**
 * Content that is shown on top of the iOS keyboard while the text field with this `inputAccessoryViewID` has the focus.
 */
export type KeyboardAccessoryView = ComponentType<Pick<InputAccessoryViewProps, 'nativeID' | 'children'>>;
