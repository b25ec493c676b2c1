import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { system } from '../system';
import type { DetachableLayerComponent } from './interface';

/** Android takes a window down only as its view leaves the native hierarchy. iOS needs no more than a hidden view. */
export const DetachableLayer: DetachableLayerComponent = ({ isDetached, children }) =>
  system.isAndroid ? (
    <ScreenContainer style={styles.point}>
      <Screen activityState={isDetached ? 0 : 2} style={styles.point}>
        {children}
      </Screen>
    </ScreenContainer>
  ) : (
    children
  );

// Windows need no room here, and touches are meant for the screens.
const styles = StyleSheet.create({ point: { position: 'absolute', width: 0, height: 0 } });
