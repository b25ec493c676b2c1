import { BackHandler } from 'react-native';
import type { BackButton } from './interface';

export const backButton: BackButton = {
  subscribe: (handler) => BackHandler.addEventListener('hardwareBackPress', handler).remove,
};
