import { FullWindowOverlay } from 'react-native-screens';
import type { WindowOverlayComponent } from './interfaces/windowOverlay';

export const WindowOverlay: WindowOverlayComponent = ({ children }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
