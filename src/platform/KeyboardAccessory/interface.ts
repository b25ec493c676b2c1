import type { ComponentType } from 'react';
import type { InputAccessoryViewProps } from 'react-native';

/**
 * Content that is shown above the iOS keyboard while its text field has the focus. The field's `inputAccessoryViewID`
 * must be the same as the `nativeID` given here.
 */
export type KeyboardAccessoryView = ComponentType<Pick<InputAccessoryViewProps, 'nativeID' | 'children'>>;
