import { Languages } from '@/locales';
import { withPath } from '../http';
import { Countries } from '../reference';
import { settings } from '../settings';

/** The public web site's address with a closing slash. Many shared links begin with it. */
export const url = `${settings.websiteUrl}/`;

/** The page on which an agent sees a consultancy request. Its path begins with "es", where others have "es-ES". */
export const leadPageUrl = (languageCode: string, id: string | number) => withPath(`${url}${languageCode}/lead`, id);

/** Most paths of the site begin with one of these. */
const languageSegments: Record<Languages, string> = {
  [Languages.Tr]: 'tr',
  [Languages.En]: 'en',
  [Languages.Es]: 'es-ES',
  [Languages.Pt]: 'pt-PT',
};

export function getLanguageCodeForShare(language: number | null | undefined): string {
  return languageSegments[Object.values(Languages).find((value) => value === language) ?? Languages.En];
}

/** The language that a path's first segment names. */
export function getLanguageCodeString(segment: string | undefined): Languages | undefined {
  return Object.values(Languages).find((language) => languageSegments[language] === segment);
}

export function getCountryCode(country: number | null | undefined): 'tr' | 'es' | 'pt' {
  if (country === Countries.Spain) return 'es';
  return country === Countries.Portugal ? 'pt' : 'tr';
}

/** Legal pages are the production site's, whatever the build's environment. */
function legalPage(tr: string, en: string, es: string, pt: string): Record<Languages, string> {
  const at = (language: Languages, page: string) =>
    `${settings.productionWebsiteUrl}/${languageSegments[language]}/${page}`;
  return {
    [Languages.Tr]: at(Languages.Tr, tr),
    [Languages.En]: at(Languages.En, en),
    [Languages.Es]: at(Languages.Es, es),
    [Languages.Pt]: at(Languages.Pt, pt),
  };
}

export const termsOfUseUrl = legalPage('kullanim', 'terms', 'terminos', 'termos');
export const privacyUrl = legalPage('gizlilik', 'privacy', 'privacidad', 'privacidade');
/** The notice on the processing of personal data. */
export const dataUrl = legalPage('aydinlatma', 'clarification', 'aclaracion', 'clarificacao');
export const consultantUrl = legalPage('danismanlik', 'consultancy', 'consultoria', 'consultoria');
/** The terms on which the address book is sent to the service. */
export const consentModalUrl = legalPage(
  'rehber-aktarim',
  'directory-transfer',
  'directory-transfer',
  'directory-transfer',
);

/**
 * The page that shows a PDF. Its parameter `file` is the PDF's address. Every environment uses the production site's
 * page.
 */
export const pdfViewerPage = `${settings.productionWebsiteUrl}/pdf/web/viewer.html`;
