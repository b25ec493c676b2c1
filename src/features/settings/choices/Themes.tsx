import { type ThemeMenu, useLanguageContext, useThemeContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { themeList } from './themeList';

export function Themes() {
  const { t } = useLanguageContext();
  const { themeMenu, setThemeMenu } = useThemeContext();
  const close = useCloseScreen();

  function choose({ value }: { value: ThemeMenu }) {
    setThemeMenu(value);
    close();
  }

  return (
    <SettingsPage title={t.locale.theme}>
      <OptionList options={themeList(t)} isChosen={({ value }) => value === themeMenu} onPress={choose} />
    </SettingsPage>
  );
}
