import { withPath } from '@/core/http';
import { getLanguageCodeForShare, url } from '@/core/links';

/** The page of the public site that shows a list of listings shared with a contact. */
export function sharedListUrl(sharedId: string, language: { value: number }): string {
  return withPath(`${url}${getLanguageCodeForShare(language.value)}/sizin-icin-buldum`, sharedId);
}
