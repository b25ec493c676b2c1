/** A place, by its slugs, as read from an area path of the web site. Empty if the path names none. */
export interface LinkGeography {
  type?: 'country' | 'city' | 'county' | 'district' | 'block' | 'location';
  country?: string;
  city?: string;
  county?: string;
  /** The district. */
  street?: string;
  block?: string;
  /** The parcel. */
  plot?: string;
  latitude?: string;
  longitude?: string;
}

/**
 * The levels of an area path, from the country down: the field for each segment, and the type of a path that ends
 * there.
 */
const depths = [
  { field: 'country', type: 'country' },
  { field: 'city', type: 'city' },
  { field: 'county', type: 'county' },
  { field: 'street', type: 'district' },
  { field: 'block', type: 'block' },
  { field: 'plot', type: 'location' },
] as const;

/** A path can name a point in place of the city, as "41,0082;28,9784". */
function pointOf(segment = ''): LinkGeography {
  if (!segment.includes(';')) return {};
  const [latitude, longitude] = segment.split(';').map((degrees) => degrees.replace(',', '.'));
  return { latitude, longitude, type: 'location' };
}

/**
 * Reads the places of a path. Two segments come before them, the language and the section, and `closingSegments` come
 * after them.
 */
function readAreaPath(path: string, closingSegments: number): LinkGeography {
  const places = path.split('/').filter(Boolean).slice(2, -closingSegments);
  const type = depths[places.length - 1]?.type;
  if (!type) return {};
  if (type === 'city' && path.includes(';')) return pointOf(places[1]);
  const named = depths.slice(0, places.length).map(({ field }, index) => [field, places[index]]);
  return { ...Object.fromEntries(named), type };
}

/** For paths that close with the word for "index", the trend type and the trend category: "/endeks/satilik/konut". */
export const linkToObjectForTrend = (path: string) => readAreaPath(path, 3);

/** For paths that close with one word: portfolio, agents, investments or demography. */
export const linkToObjectForValuationsAndAgents = (path: string) => readAreaPath(path, 1);

/** A link's path, without the first matching prefix and without empty segments. */
export function getSubdirectory(link: string, prefixes: readonly string[]): string {
  const prefix = prefixes.find((candidate) => link.startsWith(candidate)) ?? '';
  return link
    .slice(prefix.length)
    .split('/')
    .filter((segment) => segment.trim())
    .join('/');
}
