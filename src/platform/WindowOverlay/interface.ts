import type { ComponentType, PropsWithChildren } from 'react';

/** Draws its children over the whole app, above modals too. Touches that miss them pass through. iOS only. */
export type WindowOverlayComponent = ComponentType<
  PropsWithChildren<{
    /** Screen readers then ignore everything beneath the overlay. */
    isModal?: boolean;
  }>
>;
