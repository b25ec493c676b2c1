import { Activity } from 'react';
import { Modal } from 'react-native';
import type { ModalWindowComponent } from './interface';

/**
 * iOS dismisses the window with its hidden view. Android does so once another screen has taken the window's own from the
 * native hierarchy, and shows it again as that returns.
 */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, ...props }) => (
  <Activity mode={isSetAside ? 'hidden' : 'visible'}>
    <Modal {...props} />
  </Activity>
);
