import { InputAccessoryView } from 'react-native';
import type { KeyboardAccessoryView } from './interfaces/keyboardAccessory';

export const KeyboardAccessory: KeyboardAccessoryView = InputAccessoryView;
