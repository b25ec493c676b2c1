import type { ComponentType, PropsWithChildren } from 'react';

/**
 * For windows that stand outside of screens. While it is detached they are off the screen, and keep their state: a covered
 * screen does the same for those within it.
 */
export type DetachableLayerComponent = ComponentType<PropsWithChildren<{ isDetached: boolean }>>;
