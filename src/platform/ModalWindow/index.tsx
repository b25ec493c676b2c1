import { Modal, StyleSheet, View } from 'react-native';
import { system } from '../system';
import type { ModalWindowComponent } from './interface';
import { Pausable } from './Pausable';

/**
 * iOS dismisses the window when its view is hidden. Android dismisses it when another screen takes the window's own
 * from the native hierarchy, and shows it again when that returns. But Android also shows it again at any change of the
 * modal's own view, even the one that hides it. So there a view around the modal is hidden instead.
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

// The view takes no part in the layout, as the modal itself does not.
const styles = StyleSheet.create({ point: { position: 'absolute' } });
