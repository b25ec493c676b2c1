import { streetNames, streetOf } from './address';
import { slugOf } from './names';
import { ancestorAt, Country, Level, type Place } from './place';
import { samplePlace } from './samplePlaces';
import { childrenOf, namesBelow, world } from './subdivision';

const MOST_PLACES = 5;

/** Dividing every city would take seconds, so others are searched only when the text names them or a county of theirs. */
const SEARCHED_CITIES = ['İstanbul', 'Ankara', 'İzmir', 'Madrid', 'Barcelona', 'Lisboa', 'Porto'];
/** Where a street is looked for when the text names no district. */
const SEARCHED_DISTRICTS = ['kadikoy', 'cankaya', 'konak', 'madrid', 'lisboa'] as const;
const IDLE_WORDS = /^(mah|mahallesi|no|turkiye|turkey|turquia|espana|espanha|spain|ispanya|portugal|portekiz)$/;

const wordsOf = (text: string) => slugOf(text.replaceAll(/[,/]/g, ' ')).split('-').filter(Boolean);
const startsAWord = (names: string) => (word: string) => wordsOf(names).some((each) => each.startsWith(word));

/** Every word of the text begins a word of the names, whatever the case and the accents. */
export function matchesText(text: string, ...names: string[]): boolean {
  return wordsOf(text).every(startsAWord(names.join(' ')));
}

/** The words must fit the name with those above it, in any order, and one of them the name itself. */
function isNamed(words: string[], name: string, ...above: string[]): boolean {
  return words.some(startsAWord(name)) && matchesText(words.join(' '), name, ...above);
}

/** Only Turkey's counties are known by name before their city is divided. */
function hasCountyNamed(words: string[], city: Place): boolean {
  return city.parent?.id === Country.Turkey && namesBelow(city).some((name) => isNamed(words, name, city.name));
}

export interface SearchScope {
  /** All three countries without it. */
  countryId?: number;
  /** Keeps the search inside this city. */
  city?: Place;
}

function findRegions(words: string[], { countryId, city: onlyCity }: SearchScope): Place[] {
  const countryIds: number[] = countryId ? [countryId] : Object.values(Country);
  const countries = childrenOf(world).filter(({ id }) => countryIds.includes(id));
  const cities = onlyCity ? [onlyCity] : countries.flatMap(childrenOf);
  const counties = cities
    .filter(
      (city) =>
        city === onlyCity ||
        SEARCHED_CITIES.includes(city.name) ||
        words.includes(slugOf(city.name)) ||
        hasCountyNamed(words, city),
    )
    .flatMap(childrenOf);

  const found = [...cities, ...counties].filter(({ name, parent }) => isNamed(words, name, parent?.name ?? ''));
  for (const county of counties) {
    if (found.length >= MOST_PLACES) break;
    const names = namesBelow(county).filter((name) => isNamed(words, name, county.name, county.parent?.name ?? ''));
    if (names.length > 0) found.push(...childrenOf(county).filter(({ name }) => names.includes(name)));
  }
  return found;
}

function findOnStreet(words: string[], scope: SearchScope): Place[] {
  const text = words.join('-');
  const street = streetNames.find((name) => text.startsWith(slugOf(name)) || slugOf(name).startsWith(text));
  if (!street) return [];

  const rest = words.slice(wordsOf(street).length);
  const door = rest[0]?.match(/^\d+$/)?.[0];
  const regionWords = rest.slice(door ? 1 : 0);
  const districts =
    regionWords.length > 0
      ? findRegions(regionWords, scope).filter(({ level }) => level === Level.District)
      : SEARCHED_DISTRICTS.map((name) => samplePlace(name)).filter((district) => isInScope(district, scope));

  return districts.flatMap((district) => {
    const blocks = childrenOf(district).filter((block) => streetOf(block) === street);
    return (door ? blocks.flatMap(childrenOf).find(({ name }) => name === door) : blocks[0]) ?? [];
  });
}

function isInScope(place: Place, { countryId, city }: SearchScope): boolean {
  if (city) return ancestorAt(place, Level.City) === city;
  return !countryId || ancestorAt(place, Level.Country)?.id === countryId;
}

/**
 * What a typed address may mean, "Lale Sokak 7, Caferağa" or "Antalya Konyaaltı". A street is given as a
 * block on it, and a door as its parcel.
 */
export function findPlaces(text: string, scope: SearchScope = {}): Place[] {
  const words = wordsOf(text).filter((word) => !IDLE_WORDS.test(word));
  if (words.length === 0) return [];
  return [...findRegions(words, scope), ...findOnStreet(words, scope)].slice(0, MOST_PLACES);
}
