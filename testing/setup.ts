import { configureGlobal } from 'fast-check';
import 'react-native-gesture-handler/jestSetup';

declare const nodeGlobals: Record<string, unknown>;

for (const [name, value] of Object.entries(nodeGlobals)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

jest.mock('react-native-keyboard-controller', () => jest.requireActual('react-native-keyboard-controller/jest'));

// Generated cases are the same at every run, so that a test fails only for a change. `PROPERTY_SEED` tries others.
configureGlobal({ seed: Number(process.env.PROPERTY_SEED ?? 1) });
