import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Reads a text out as it appears, and whenever it changes. Give it what a view with the role "alert" says: only a browser
 * speaks that by itself.
 */
export function useSpoken(text: string | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
