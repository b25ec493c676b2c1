import { useEffect, useEffectEvent } from 'react';
import { useKitFonts } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { splash } from '@/platform/splash';
import { restoreLanguage, restoreThemeMenu } from '../startup/restoreSession';

/**
 * Stands beside the root's error text. Loads the fonts, theme and language that the text needs, in case start-up failed
 * before it had done so.
 */
export function LaunchRescue() {
  const { themeMenu, setThemeMenu } = useThemeContext();
  const { setLanguage } = useLanguageContext();
  useKitFonts();

  const restoreLooks = useEffectEvent(async () => {
    if (themeMenu) return;
    setThemeMenu(await restoreThemeMenu());
    const language = await restoreLanguage(null);
    if (language) setLanguage(language);
  });

  useEffect(() => {
    void splash.hide();
    void restoreLooks();
  }, []);

  return null;
}
