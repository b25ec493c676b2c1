import type { ComponentType, PropsWithChildren } from 'react';

/**
 * For windows that are rendered outside of screens. While the layer is detached they are off the screen, but keep their
 * state. A covered screen does the same for the windows within it.
 */
export type DetachableLayerComponent = ComponentType<PropsWithChildren<{ isDetached: boolean }>>;
