import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Makes screen readers read out a text when it appears, and whenever it changes. Use this hook for the text of each
 * view with the role "alert", because only browsers read such views out by themselves.
 */
export function useSpoken(text: string | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
