import type { ComponentType } from 'react';
import type { ModalProps } from 'react-native';

/** React Native's modal, which can leave the screen and come back with the state of its content. */
export type ModalWindowComponent = ComponentType<ModalProps & { isSetAside: boolean }>;
