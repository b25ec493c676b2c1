/*
 * Answers questions about places in three ways: as shapes for the map, as a plain list of what
 * lies below a place, and as the ids behind the names in a link. The first two find their place
 * with `requestedPlace`, the third by names. Map and coding answers are encrypted, the list is
 * not. A place that is not found gives an empty answer instead of a refusal.
 */
import {
  ancestorAt,
  childrenOf,
  geometryOf,
  Level,
  type Place,
  placeByNames,
  placeFields,
  requestedPlace,
} from '../geography';
import { encrypted, get } from '../server';

/**
 * The names are taken out of the place's fields because the map uses shorter keys for them, while
 * the ids pass through unchanged. A place above block level gets 0 and an empty text for its block
 * and parcel.
 */
function featureOf(place: Place) {
  const { CountryName, CityName, CountyName, DistrictName, ...ids } = placeFields(place);
  const [block, parcel] = [ancestorAt(place, Level.Block), ancestorAt(place, Level.Parcel)];
  return {
    type: 'Feature',
    id: place.id,
    geometry: geometryOf(place.outline),
    properties: {
      ...ids,
      BlockId: block?.id ?? 0,
      ParcelId: parcel?.id ?? 0,
      Country: CountryName,
      City: CityName,
      County: CountyName,
      District: DistrictName,
      BlockNo: block?.name ?? '',
      ParcelNo: parcel?.name ?? '',
      description: place.name,
    },
  };
}

export const geoRoutes = [
  get('appUrl', '/geo/map', ({ query }) => {
    const place = requestedPlace(query);
    if (!place) return encrypted([]);

    // A district shows its blocks only when asked for as BlockDistrict.
    const isDivided = query.optionalFlag('subGeometries') && query.number('Level') !== Level.District;
    const children = isDivided ? childrenOf(place) : [];
    // A place with nothing below it is drawn itself, so the collection has at least one feature.
    const features = (children.length > 0 ? children : [place]).map(featureOf);
    return encrypted({ type: 'FeatureCollection', features });
  }),

  get('appUrl', '/geolistbyid', ({ query }) => {
    const place = requestedPlace(query);
    return { List: place ? childrenOf(place).map(placeFields) : [] };
  }),

  get('appUrl', '/geo/coding', ({ query }) => {
    const [country, ...below] = ['countryname', 'cityname', 'countyname', 'districtname', 'block', 'parcel'].map(
      (field) => query.optionalText(field),
    );
    const names = below.filter((name) => name !== undefined);
    // A country missing from the table is looked up as written: "Turkey" becomes "Türkiye", while
    // "turkiye" stays as it is.
    const place = country && placeByNames(countryNames[country.toLowerCase()] ?? country, ...names);
    if (!place) return encrypted({});
    return encrypted({ ...placeFields(place), Lat: place.center.latitude, Lon: place.center.longitude });
  }),
];

/** The web site names a country in the language of the page. */
const countryNames: Record<string, string> = {
  turkey: 'Türkiye',
  turquia: 'Türkiye',
  spain: 'España',
  ispanya: 'España',
  espanha: 'España',
  portekiz: 'Portugal',
};
