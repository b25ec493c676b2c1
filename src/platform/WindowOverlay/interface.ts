import type { ComponentType, PropsWithChildren } from 'react';

/** For iOS only. Draws its children over the whole app, above modals too. Touches beside the children pass through. */
export type WindowOverlayComponent = ComponentType<
  PropsWithChildren<{
    /** Screen readers then ignore everything beneath the overlay. */
    isModal?: boolean;
  }>
>;
