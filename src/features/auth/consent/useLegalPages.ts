import { useLanguageContext, useModalManagerContext } from '@/contexts';
import { dataUrl, privacyUrl, termsOfUseUrl } from '@/core/links';
import type { Languages } from '@/locales';

export type LegalPageName = 'dataNotice' | 'terms' | 'privacy';

/** The legal texts in the current language. Each opens in the web-view modal. */
export function useLegalPages(): Record<LegalPageName, { title: string; open: () => void }> {
  const { t, language } = useLanguageContext();
  const { showWebView } = useModalManagerContext();
  const page = (title: string, urls: Record<Languages, string>) => ({
    title,
    open: () => showWebView(urls[language.value]),
  });

  return {
    dataNotice: page(t.locale.rg_personal_data2, dataUrl),
    terms: page(t.locale.rg_usage_managment, termsOfUseUrl),
    privacy: page(t.locale.rg_personal_data, privacyUrl),
  };
}
