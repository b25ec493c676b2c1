import type { ComponentType } from 'react';
import type { ModalProps } from 'react-native';

/** React Native's modal. With `isSetAside` it leaves the screen but keeps the state of its content. */
export type ModalWindowComponent = ComponentType<ModalProps & { isSetAside: boolean }>;
