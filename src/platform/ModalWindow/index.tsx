import { Modal } from 'react-native';
import type { ModalWindowComponent } from './interface';
import { Pausable } from './Pausable';

/**
 * iOS dismisses the window with its hidden view. Android does so once another screen has taken the window's own from the
 * native hierarchy, and shows it again as that returns.
 */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, ...props }) => (
  <Pausable isPaused={isSetAside}>
    <Modal {...props} />
  </Pausable>
);
