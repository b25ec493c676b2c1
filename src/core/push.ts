import { pushPlatform } from '@/platform/pushPlatform';

export type InAppScreen = 'Home' | 'Valuations' | 'Investment' | 'Agents' | 'Analysis' | 'Assistant' | 'Ilvar';

/** Tells the push platform that a screen gained focus, so that it may show that screen's in-app message. */
export function showInAppMessage(screen: InAppScreen): void {
  try {
    pushPlatform.showRealTimeInApp(screen, {});
  } catch (error) {
    console.warn(`Failed to show the in-app message of ${screen}:`, error);
  }
}
