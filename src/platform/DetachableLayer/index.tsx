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
 * Android closes a modal window only when its view leaves the native hierarchy, so the layer around it is detached. On
 * iOS it is enough that `ModalWindow` hides the view. Of the two layers, only the inner one is ever detached. If a
 * layer directly beside the root stack were detached or attached while a page slides out of that stack, the page would
 * vanish at once.
 */
export const DetachableLayer: DetachableLayerComponent = ({ isDetached, children }) =>
  system.isAndroid ? (
    <Layer>
      <Layer isDetached={isDetached}>{children}</Layer>
    </Layer>
  ) : (
    children
  );

// A layer has no size: windows need no room here, and touches must reach the screens.
const styles = StyleSheet.create({ point: { position: 'absolute', width: 0, height: 0 } });
