/** A short description of a listing's web address. */
export interface UrlInfo {
  displayName: string;
  details: string;
}

type PortalReader = (segments: string[], host: string) => UrlInfo;

const UNTITLED = 'İlan';
const DEAL_WORDS = ['satilik', 'kiralik'];
const FILLER_WORDS = [...DEAL_WORDS, 'emlak', 'full', 'firsat'];
const TYPE_WORDS = [...DEAL_WORDS, 'daire', 'villa', 'arsa', 'isyeri'];

const cut = (text: string, length: number) => (text.length > length ? `${text.slice(0, length)}...` : text);

/**
 * Returns the words at the end of an address such as "/ilan/some-words-123456". The last of them is the listing's
 * number. Returns `undefined` for an address of another form.
 */
function listingWords([section, slug]: string[]): string[] | undefined {
  return section === 'ilan' ? slug?.split('-') : undefined;
}

const readSahibinden: PortalReader = (segments, host) => {
  const words = listingWords(segments);
  if (!words) return { displayName: 'Sahibinden', details: segments[0] ?? host };

  const telling = words.filter((word) => word.length > 3 && !FILLER_WORDS.includes(word.toLowerCase()));
  const title = (telling.length > 0 ? telling.slice(0, 4) : words.slice(0, -1)).join(' ');
  return { displayName: `Sahibinden - ${words.at(-1)}`, details: cut(title, 35) || UNTITLED };
};

const readHepsiemlak: PortalReader = (segments, host) => {
  const [place, kind, number] = segments;
  if (!place || !number) return { displayName: 'Hepsiemlak', details: cut(segments.join(' '), 40) || host };

  const words = place.split('-').filter((word) => !DEAL_WORDS.includes(word.toLowerCase()));
  return { displayName: `Hepsiemlak - ${number}`, details: [kind, ...words.slice(0, 3)].join(' ') };
};

/**
 * Returns the neighbourhood, which is the word before "mah" or a word that ends in "mah". If there is none, returns the
 * first two or three words, but only if a word such as "satilik" or "daire" comes after them.
 */
function placeIn(slug: string[]): string | undefined {
  for (const [index, word] of slug.entries()) {
    if (word === 'mah' && index > 0) return slug[index - 1];
    if (word.endsWith('mah')) return word.replace('mah', ' mah');
  }
  const typeAt = slug.findIndex((word) => TYPE_WORDS.includes(word));
  return typeAt >= 2 ? slug.slice(0, Math.min(3, typeAt)).join(' ') : undefined;
}

const readKelvorna: PortalReader = (segments, host) => {
  const words = listingWords(segments);
  if (!words) return { displayName: 'Kelvorna', details: cut(segments.join(' '), 40) || host };

  const slug = words.slice(0, -1);
  const rooms = slug.find((word) => /^\d+\+\d+$/.test(word));
  const details = [rooms, placeIn(slug)].filter(Boolean).join(' ');
  return { displayName: `Kelvorna - ${words.at(-1)}`, details: cut(details || UNTITLED, 35) };
};

const readOtherSite: PortalReader = (segments, host) => ({ displayName: host, details: segments[0] ?? 'Ana sayfa' });

/** `label` is the part of the host name that all of a portal's sites share. */
const portals: readonly (readonly [label: string, read: PortalReader])[] = [
  ['sahibinden', readSahibinden],
  ['hepsiemlak', readHepsiemlak],
  ['kelvorna', readKelvorna],
];

export function extractUrlInfo(url: string): UrlInfo {
  const [, host, path = ''] = /^https?:\/\/([^/]+)(.*)$/.exec(url) ?? [];
  if (!host) {
    console.warn('❌ URL parsing failed for:', url);
    return { displayName: cut(url, 30), details: 'URL' };
  }

  const labels = host.split('.');
  const read = portals.find(([label]) => labels.includes(label))?.[1] ?? readOtherSite;
  const { displayName, details } = read(path.split('/').filter(Boolean), host);
  return { displayName: displayName.replace('www.', ''), details: details.replace(/[/_-]/g, ' ').trim() };
}
