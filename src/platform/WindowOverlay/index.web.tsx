import { createPortal } from 'react-dom';
import { hasPage } from '../simulator/page';
import type { WindowOverlayComponent } from './interface';

/** The modals of React Native for Web have the `zIndex` 9999, so this is higher. */
const aboveModals = { position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none' } as const;

export const WindowOverlay: WindowOverlayComponent = ({ children }) =>
  hasPage ? createPortal(<div style={aboveModals}>{children}</div>, document.body) : children;
