import { decodeText } from '@/core/http';
import { getSubdirectory } from '@/core/links';
import { settings } from '@/core/settings';

export interface ParsedLink {
  /** The part of the link after its prefix, not decoded: with the query, but without a leading slash. */
  path: string;
  /** The path's segments, decoded. */
  segments: string[];
  query: URLSearchParams;
}

/** What the app's links begin with: the app's scheme, or the web site's address with or without "www". */
function prefixes(): string[] {
  const site = settings.productionWebsiteUrl;
  return ['tavorin://', `${site}/`, `${site.replace('://www.', '://')}/`];
}

function parseQuery(text: string): URLSearchParams {
  try {
    return new URLSearchParams(text);
  } catch {
    // The phones' implementation throws for a malformed escape.
    return new URLSearchParams();
  }
}

/** Returns null for a link that is not the app's. */
export function parseLink(url: string): ParsedLink | null {
  const prefix = prefixes().find((each) => url.startsWith(each));
  if (!prefix) return null;

  const path = url.slice(prefix.length).replace(/^\/+/, '');
  const [, places = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(path) ?? [];
  const segments = getSubdirectory(places, []).split('/');
  return { path, segments: segments.map(decodeText), query: parseQuery(query) };
}
