import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, MapProvider, SearchProvider, ThemeProvider, UserProvider } from '@/contexts';

/** A `wrapper` for hooks that need the search context and the contexts that it stands on. */
export const searchProviders = ({ children }: PropsWithChildren) =>
  [SearchProvider, MapProvider, UserProvider, LanguageProvider, ThemeProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );
