import { type PropsWithChildren, useEffect, useState } from 'react';
import { Appearance, useWindowDimensions } from 'react-native';
import { setStorageItem } from '@/core/storage';
import { type Colors, type Theme, themeColors } from '@/core/theme/palette';
import { createRequiredContext } from './createRequiredContext';

/** The user's choice; "default" follows the system. */
export type ThemeMenu = Theme | 'default';

export interface ThemeContextValue {
  theme: Theme;
  colors: Colors;
  /** None until start-up has restored it. */
  themeMenu: ThemeMenu | null;
  setThemeMenu: (choice: ThemeMenu) => void;
  windowWidth: number;
  windowHeight: number;
  isPad: boolean;
  isSmallPhone: boolean;
}

const WIDEST_PHONE = 800;
const NARROWEST_REGULAR_PHONE = 398;

const [ThemeContext, useThemeContext] = createRequiredContext<ThemeContextValue>(
  'useThemeContext',
  'ThemeContextProvider',
);

export { useThemeContext };

interface AppliedChoice {
  themeMenu: ThemeMenu | null;
  theme: Theme;
}

/** The system's scheme is read when a choice is applied, and not followed afterwards. */
function applyChoice(themeMenu: ThemeMenu | null): AppliedChoice {
  if (themeMenu === 'light' || themeMenu === 'dark') return { themeMenu, theme: themeMenu };
  return { themeMenu, theme: Appearance.getColorScheme() === 'dark' ? 'dark' : 'light' };
}

export function ThemeProvider({ children }: PropsWithChildren) {
  const [{ theme, themeMenu }, setApplied] = useState(() => applyChoice(null));
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    // The store logs a failed write, and the theme holds until the app closes.
    if (themeMenu) setStorageItem('themeMenu', themeMenu).catch(() => {});
  }, [themeMenu]);

  const value: ThemeContextValue = {
    theme,
    colors: themeColors[theme],
    themeMenu,
    setThemeMenu: (choice) => setApplied((applied) => (applied.themeMenu === choice ? applied : applyChoice(choice))),
    windowWidth: width,
    windowHeight: height,
    isPad: width > WIDEST_PHONE,
    isSmallPhone: width < NARROWEST_REGULAR_PHONE,
  };

  return <ThemeContext value={value}>{children}</ThemeContext>;
}
