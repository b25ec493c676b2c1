import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, MapProvider, SearchProvider, UserProvider } from '@/contexts';

/** A `wrapper` for hooks that need the search context and the contexts that it stands on. */
export const searchProviders = ({ children }: PropsWithChildren) =>
  [SearchProvider, MapProvider, UserProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );
