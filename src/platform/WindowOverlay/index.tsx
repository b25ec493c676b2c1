import { FullWindowOverlay } from 'react-native-screens';
import type { WindowOverlayComponent } from './interface';

export const WindowOverlay: WindowOverlayComponent = ({ isModal = false, children }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
);
