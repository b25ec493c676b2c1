import type { ComponentType, PropsWithChildren } from 'react';

/** Draws its children over the whole window, above modals too. Touches that miss them pass through. iOS only. */
export type WindowOverlayComponent = ComponentType<
  PropsWithChildren<{
    /** A screen reader finds nothing beneath it. */
    isModal?: boolean;
  }>
>;
