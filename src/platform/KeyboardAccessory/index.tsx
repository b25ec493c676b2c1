import { InputAccessoryView } from 'react-native';
import type { KeyboardAccessoryView } from './interface';

export const KeyboardAccessory: KeyboardAccessoryView = InputAccessoryView;
