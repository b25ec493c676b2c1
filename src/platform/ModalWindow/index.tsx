import { Modal, StyleSheet, View } from 'react-native';
import { system } from '../system';
import type { ModalWindowComponent } from './interface';
import { Pausable } from './Pausable';

/**
 * iOS dismisses the window with its hidden view. Android does so once another screen has taken the window's own from the
 * native hierarchy, and shows it again as that returns. But it also does at any change of the modal's own view, even the
 * one that hides it: there the view around it is hidden in its stead.
 */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, ...props }) => (
  <Pausable isPaused={isSetAside}>
    {system.isAndroid ? (
      <View collapsable={false} style={styles.point}>
        <Modal {...props} />
      </View>
    ) : (
      <Modal {...props} />
    )}
  </Pausable>
);

// It takes no part in the layout, as the modal itself does not.
const styles = StyleSheet.create({ point: { position: 'absolute' } });
