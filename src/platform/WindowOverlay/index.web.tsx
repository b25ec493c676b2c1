import { createPortal } from 'react-dom';
import { hasPage } from '../simulator/page';
import type { WindowOverlayComponent } from './interface';

/** The library's modals have the `zIndex` 9999. */
const aboveModals = { position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none' } as const;

export const WindowOverlay: WindowOverlayComponent = ({ children }) =>
  hasPage ? createPortal(<div style={aboveModals}>{children}</div>, document.body) : children;
