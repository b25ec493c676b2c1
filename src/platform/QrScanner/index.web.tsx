import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { simulator } from '../simulator';
import type { QrScannerProps } from './interface';

export async function hasBackCamera(): Promise<boolean> {
  return simulator.read('camera').hasBackCamera;
}

const FRAME_MS = 16;

/** The simulated camera reads the code that a test sends it, or that is typed into its field, until another follows. */
export function QrScanner({ onCode, onError }: QrScannerProps) {
  const [inView, setInView] = useState('');
  const see = useEffectEvent(() => inView && onCode(inView));
  const fail = useEffectEvent(onError);
  useEffect(() => simulator.on('qrCode', setInView), []);
  useEffect(() => {
    const frames = setInterval(() => see(), FRAME_MS);
    return () => clearInterval(frames);
  }, []);
  useEffect(() => simulator.on('cameraError', (error) => fail(error)), []);

  return (
    <View style={styles.picture}>
      <TextInput
        aria-label="Simulated camera"
        placeholder="Simulated camera: type a code's text"
        onSubmitEditing={({ nativeEvent }) => setInView(nativeEvent.text)}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', inset: 0, justifyContent: 'flex-end', padding: 24, backgroundColor: 'dimgray' },
  field: { padding: 12, borderRadius: 8, backgroundColor: 'white' },
});
