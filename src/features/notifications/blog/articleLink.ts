import { withPath } from '@/core/http';
import { getLanguageCodeForShare } from '@/core/links';
import { settings } from '@/core/settings';
import { Languages } from '@/locales';

const ARTICLE_WORDS: Record<Languages, string> = {
  [Languages.Tr]: 'yazi',
  [Languages.En]: 'article',
  [Languages.Es]: 'articulo',
  [Languages.Pt]: 'artigo',
};

/** The article's page on the public site. */
export function articleLink(name: string, language: Languages): string {
  return withPath(
    settings.productionWebsiteUrl,
    getLanguageCodeForShare(language),
    'blog',
    ARTICLE_WORDS[language],
    name,
  );
}
