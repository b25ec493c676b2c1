import { renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, ThemeProvider, useLanguageContext, useThemeContext } from '@/contexts';
import { keyValueStore } from '@/platform/keyValueStore';
import { LaunchRescue } from './LaunchRescue';

test("the root's error text has the stored theme and language, even when the start-up never came to them", async () => {
  keyValueStore.setItem('themeMenu', 'dark');
  keyValueStore.setItem('language', '1');
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(ThemeProvider, null, createElement(LanguageProvider, null, createElement(LaunchRescue), children));
  const { result } = renderHook(() => [useThemeContext().theme, useLanguageContext().language.code], { wrapper });
  await waitFor(() => expect(result.current).toEqual(['dark', 'tr']));
});
