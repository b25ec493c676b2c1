import { CameraView } from 'expo-camera';
import { hasPlatformFeatureAsync, isDevice } from 'expo-device';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { system } from '../system';
import type { QrScannerProps } from './interface';

/** How much of the camera's zoom range is covered when the user spreads two fingers to twice their distance. */
const ZOOM_PER_DOUBLING = 0.25;

/**
 * The camera library does not say whether there is a back camera. An Android device has one if it reports the feature
 * "android.hardware.camera". On iOS, only the simulator has none.
 */
export async function hasBackCamera(): Promise<boolean> {
  return system.isAndroid ? hasPlatformFeatureAsync('android.hardware.camera') : isDevice;
}

export function QrScanner({ onCode, onError }: QrScannerProps) {
  const [zoom, setZoom] = useState(0);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) =>
      setZoom((current) => Math.min(Math.max(current + Math.log2(scaleChange) * ZOOM_PER_DOUBLING, 0), 1)),
    );

  return (
    <GestureDetector gesture={pinch}>
      <View collapsable={false} style={StyleSheet.absoluteFill}>
        <CameraView
          facing="back"
          zoom={zoom}
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => onCode(data)}
          onMountError={({ message }) => onError({ message })}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </GestureDetector>
  );
}
