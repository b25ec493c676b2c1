import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { simulator } from '../simulator';
import type { QrScannerProps } from './interface';

export async function hasBackCamera(): Promise<boolean> {
  return simulator.read('camera').hasBackCamera;
}

/** The simulated camera reads the codes that a test sends it, or that are typed into its field. */
export function QrScanner({ onCode, onError }: QrScannerProps) {
  const see = useEffectEvent(onCode);
  const fail = useEffectEvent(onError);
  useEffect(() => simulator.on('qrCode', (text) => see(text)), []);
  useEffect(() => simulator.on('cameraError', (error) => fail(error)), []);

  return (
    <View style={styles.picture}>
      <TextInput
        aria-label="Simulated camera"
        placeholder="Simulated camera: type a code's text"
        onSubmitEditing={({ nativeEvent }) => onCode(nativeEvent.text)}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', inset: 0, justifyContent: 'flex-end', padding: 24, backgroundColor: 'dimgray' },
  field: { padding: 12, borderRadius: 8, backgroundColor: 'white' },
});
