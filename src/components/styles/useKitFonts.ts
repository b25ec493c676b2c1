/*
 * Loads the fonts in two steps, first those the app waits for, then the spare ones in the
 * background. Both maps take their keys from `fonts`, so the names under which files are
 * registered match the names that styles use.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Inter_100Thin } from '@expo-google-fonts/inter/100Thin';
import { Inter_200ExtraLight } from '@expo-google-fonts/inter/200ExtraLight';
import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';
import { Inter_900Black } from '@expo-google-fonts/inter/900Black';
import { LibreBaskerville_700Bold } from '@expo-google-fonts/libre-baskerville/700Bold';
import { loadAsync, useFonts } from 'expo-font';
import { useEffect } from 'react';
import { assistantTitleStyle, fontFamilies, italicStyle } from './fonts';

/**
 * A family that is in neither map isn't loaded here. The last entry adds the icon font under its
 * own name.
 */
const fontFiles = {
  [fontFamilies.light]: Inter_300Light,
  [fontFamilies.regular]: Inter_400Regular,
  [fontFamilies.medium]: Inter_500Medium,
  [fontFamilies.semiBold]: Inter_600SemiBold,
  [fontFamilies.bold]: Inter_700Bold,
  [fontFamilies.extraBold]: Inter_800ExtraBold,
  [italicStyle.fontFamily]: Inter_400Regular_Italic,
  [assistantTitleStyle.fontFamily]: LibreBaskerville_700Bold,
  ...MaterialCommunityIcons.font,
};

/** Fonts that components offer but no screen uses. They are loaded after the others. */
const spareFontFiles = {
  [fontFamilies.thin]: Inter_100Thin,
  [fontFamilies.extraLight]: Inter_200ExtraLight,
  [fontFamilies.black]: Inter_900Black,
};

/** Loads the text and icon fonts. Returns true once that is over. If it fails, the app uses system fonts. */
export function useKitFonts(): boolean {
  const [isLoaded, error] = useFonts(fontFiles);
  useEffect(() => {
    // Waits for the main fonts so that the spare ones don't compete with them. A failure is only
    // logged and doesn't change the result of the hook.
    if (isLoaded) loadAsync(spareFontFiles).catch(console.warn);
  }, [isLoaded]);
  // An error also ends the wait. Otherwise, a caller that waits for true would never go on.
  return isLoaded || error !== null;
}
