import { shareAsync } from 'expo-sharing';
import { Share as ShareSheet } from 'react-native';
import type { Share } from './interface';

export const share: Share = {
  async open({ message, url, title, ...options }) {
    const content = url ? { url, message, title } : { message: message ?? '', title };
    const { action, activityType } = await ShareSheet.share(content, options);
    return { action: action === ShareSheet.sharedAction ? 'shared' : 'dismissed', activityType: activityType ?? null };
  },
  openFile: (path, { mimeType, title } = {}) => shareAsync(path, { mimeType, dialogTitle: title }),
};
