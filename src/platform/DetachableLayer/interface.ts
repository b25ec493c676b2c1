import type { ComponentType, PropsWithChildren } from 'react';

/**
 * For modal windows that are rendered outside of screens. While the layer is detached, these windows are hidden but
 * keep their state. A covered screen does the same for the windows within it.
 */
export type DetachableLayerComponent = ComponentType<PropsWithChildren<{ isDetached: boolean }>>;
