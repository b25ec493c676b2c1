import { ToastAndroid } from 'react-native';
import { system } from '../system';
import type { Toast } from './interface';

/** From this version of Android on, a toast is cut off after two lines. Earlier ones show one toast of an app at a time. */
const TWO_LINES_API_LEVEL = 31;

/**
 * Splits a text into parts of 70 characters at most, about what two lines hold: the rest if it fits, else as many whole
 * sentences as fit, else as many words.
 */
const PARTS = /\S.{0,69}$|\S.{0,68}[.!?](?=\s)|\S.{0,69}(?=\s)|\S+/gs;

export const toast: Toast = {
  show(message) {
    const parts = system.androidApiLevel < TWO_LINES_API_LEVEL ? [message] : (message.match(PARTS) ?? []);
    for (const part of parts) ToastAndroid.showWithGravity(part, ToastAndroid.LONG, ToastAndroid.CENTER);
  },
};
