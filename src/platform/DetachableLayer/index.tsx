import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { system } from '../system';
import type { DetachableLayerComponent } from './interface';

const Layer = ({ isDetached = false, children }: PropsWithChildren<{ isDetached?: boolean }>) => (
  <ScreenContainer style={styles.point}>
    <Screen activityState={isDetached ? 0 : 2} style={styles.point}>
      {children}
    </Screen>
  </ScreenContainer>
);

/**
 * Android takes a window down only as its view leaves the native hierarchy. iOS needs no more than a hidden view. The outer
 * layer is for the root stack beside it: a change right there would take the page that is sliding out away at once.
 */
export const DetachableLayer: DetachableLayerComponent = ({ isDetached, children }) =>
  system.isAndroid ? (
    <Layer>
      <Layer isDetached={isDetached}>{children}</Layer>
    </Layer>
  ) : (
    children
  );

// Windows need no room here, and touches are meant for the screens.
const styles = StyleSheet.create({ point: { position: 'absolute', width: 0, height: 0 } });
