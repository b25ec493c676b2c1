export { LanguageProvider, useLanguageContext } from './LanguageContext';
export { type ThemeMenu, ThemeProvider, useThemeContext } from './ThemeContext';
