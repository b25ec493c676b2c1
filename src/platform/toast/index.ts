import { ToastAndroid } from 'react-native';
import type { Toast } from './interface';

export const toast: Toast = {
  show: (message) => ToastAndroid.showWithGravity(message, ToastAndroid.LONG, ToastAndroid.CENTER),
};
