import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a screen reader read a text when it appears, and whenever it changes. Use it for the text of each view with the
 * role "alert", because only browsers read such views by themselves.
 */
export function useSpoken(text: string | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
