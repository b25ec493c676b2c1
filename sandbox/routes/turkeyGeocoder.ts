/*
 * Answers geocoder queries with a collection of geo objects, after checking the key and the
 * format. `placesAskedFor` reads the query as either a position or a text to search, and
 * `geoObjectOf` gives the places found their nested form in the asked language. A text search
 * keeps to Turkey and may be limited by a box. A position goes straight to the parcel there.
 */
import { sandboxKeys } from '../appSettings';
import {
  addressLinesOf,
  Country,
  childrenOf,
  findPlaces,
  Level,
  type Place,
  placeAt,
  placeFields,
  world,
} from '../geography';
import { type Fields, get, refuse } from '../server';

/**
 * A language without an entry falls back to the place's own `CountryName`, as English does for
 * Portugal.
 */
const countries: Record<number, { code: string; names: Record<string, string> }> = {
  [Country.Turkey]: { code: 'TR', names: { tr_TR: 'Türkiye', en_US: 'Turkiye' } },
  [Country.Spain]: { code: 'ES', names: { tr_TR: 'İspanya', en_US: 'Spain', es_ES: 'España', pt_PT: 'Espanha' } },
  [Country.Portugal]: { code: 'PT', names: { tr_TR: 'Portekiz' } },
};

const kinds: Record<number, string> = {
  [Level.City]: 'locality',
  [Level.County]: 'area',
  [Level.District]: 'district',
  [Level.Block]: 'street',
  [Level.Parcel]: 'house',
};

function geoObjectOf(place: Place, language: string) {
  const { CountryId, CountryName, CityName, CountyName, DistrictName } = placeFields(place);
  const country = countries[CountryId];
  // The first address line is the name, and the rest with the country make the description: lines
  // A and B in country C give "A" and "B, C". A place without address lines is named by its
  // country.
  const [name, ...above] = [...addressLinesOf(place), country?.names[language] ?? CountryName];
  // The nesting stops where the names stop: a city has no sub-area, and a county has one without a
  // locality.
  const Locality = DistrictName
    ? { LocalityName: CountyName, DependentLocality: { DependentLocalityName: DistrictName } }
    : undefined;
  const SubAdministrativeArea = CountyName ? { SubAdministrativeAreaName: CountyName, Locality } : undefined;

  return {
    name,
    description: above.join(', '),
    Point: { pos: `${place.center.longitude} ${place.center.latitude}` },
    metaDataProperty: {
      GeocoderMetaData: {
        kind: kinds[place.level],
        text: [name, ...above].join(', '),
        Address: { country_code: country?.code },
        AddressDetails: {
          Country: { AdministrativeArea: { AdministrativeAreaName: CityName, SubAdministrativeArea } },
        },
      },
    },
  };
}

type Box = Place['bounds'];

/**
 * Reads "west,south~east,north", so "28.5,40.8~29.4,41.3" has its west edge at 28.5 and its north
 * edge at 41.3. A text of another form is refused.
 */
function readBox(bbox: string): Box {
  const [west = 0, south = 0, east = 0, north = 0] =
    bbox
      .match(/^(-?[\d.]+),(-?[\d.]+)~(-?[\d.]+),(-?[\d.]+)$/)
      ?.slice(1)
      .map(Number) ?? refuse(400, 'Invalid bbox');
  return { west, south, east, north };
}

/**
 * Tests the centre alone, with the edges included. A place that reaches into the box from a centre
 * outside it is left out.
 */
function liesIn({ west, south, east, north }: Box, { center: { latitude, longitude } }: Place): boolean {
  return longitude >= west && longitude <= east && latitude >= south && latitude <= north;
}

/** The city that a box was drawn around. A larger box is the whole country's, and a smaller one lies within a city. */
function cityOfBox({ west, south, east, north }: Box): Place | undefined {
  // In degrees. Without a city the search is not held to one, though the box still filters its
  // results.
  if (east - west > 6) return undefined;

  // The largest gap among the four edges. A city fits the box when every edge is less than 0.1
  // degrees off.
  const misfit = ({ bounds }: Place) =>
    Math.max(...[bounds.west - west, bounds.south - south, bounds.east - east, bounds.north - north].map(Math.abs));
  const cities = childrenOf(world)
    .filter(({ id }) => id === Country.Turkey)
    .flatMap(childrenOf);
  const center = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  // When no city's bounds fit, the box is taken as lying within a city, and the one at its centre
  // is used.
  return cities.find((city) => misfit(city) < 0.1) ?? placeAt(center, Level.City);
}

function placesAskedFor(query: Fields): Place[] {
  const text = query.optionalText('geocode') ?? '';
  // Longitude comes first here: "29.03,40.98" is longitude 29.03 and latitude 40.98.
  const point = text.match(/^(-?[\d.]+),(-?[\d.]+)$/);
  // `[undefined ?? []].flat()` is an empty list, so a position with no parcel gives no results and
  // no refusal.
  if (point) return [placeAt({ longitude: Number(point[1]), latitude: Number(point[2]) }, Level.Parcel) ?? []].flat();

  // With `rspn` at 0 or absent the box is neither read nor checked.
  const box = query.optionalNumber('rspn') ? readBox(query.text('bbox')) : undefined;
  // The cut to `results` comes last. Before the box filter, places outside the box would use up
  // the number and hide fitting ones.
  return findPlaces(text, { countryId: Country.Turkey, city: box && cityOfBox(box) })
    .filter((place) => !box || liesIn(box, place))
    .slice(0, query.number('results'));
}

export const turkeyGeocoderRoutes = [
  get('turkeyGeocoderUrl', '/1.x', ({ query }) => {
    if (query.text('apikey') !== sandboxKeys.turkeyGeocoder) refuse(403, 'Invalid api key');
    if (query.text('format') !== 'json') refuse(400, 'Only the json format is served.');
    const language = query.text('lang');

    const featureMember = placesAskedFor(query).map((place) => ({ GeoObject: geoObjectOf(place, language) }));
    return { response: { GeoObjectCollection: { featureMember } } };
  }),
];
