import type { ComponentType, ReactNode } from 'react';

/** Content that rides on the iOS keyboard while the text field with this `inputAccessoryViewID` has the focus. */
export type KeyboardAccessoryView = ComponentType<{ nativeID: string; children: ReactNode }>;
