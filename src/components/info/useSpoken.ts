import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Reads a text out as it appears, and whenever it changes. Give it the text of each view with the role "alert": only a
 * browser reads those out by itself.
 */
export function useSpoken(text: string | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
