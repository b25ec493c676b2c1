import { useEffect, useEffectEvent } from 'react';
import { useKitFonts } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { splash } from '@/platform/splash';
import { restoreLanguage, restoreThemeMenu } from '../startup/restoreSession';

/** Beside the root's error text: what the text needs of the start-up, which may have gone down before it came to that. */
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
