import { sandboxKeys } from '../appSettings';
import { Country, Level, type Place, placeAt, placeFields, streetAddressOf } from '../geography';
import { get, refuse } from '../server';

const countries: Record<number, { code: string; names: Record<string, string> }> = {
  [Country.Turkey]: { code: 'TR', names: { tr_TR: 'Türkiye', en_US: 'Turkiye', es_ES: 'Turquía', pt_PT: 'Turquia' } },
  [Country.Spain]: { code: 'ES', names: { tr_TR: 'İspanya', en_US: 'Spain', es_ES: 'España', pt_PT: 'Espanha' } },
  [Country.Portugal]: { code: 'PT', names: { tr_TR: 'Portekiz' } },
};

function houseAt(parcel: Place, language: string) {
  const { CountryId, CountryName, CityName, CountyName, DistrictName } = placeFields(parcel);
  const country = countries[CountryId];
  const district = CountryId === Country.Turkey ? `${DistrictName} Mah.` : DistrictName;
  const name = streetAddressOf(parcel);
  const above = [district, CountyName, CityName, country?.names[language] ?? CountryName];
  const text = [...above].reverse().concat(name).join(', ');
  return {
    name,
    description: above.join(', '),
    Point: { pos: `${parcel.center.longitude} ${parcel.center.latitude}` },
    metaDataProperty: { GeocoderMetaData: { kind: 'house', text, Address: { country_code: country?.code } } },
  };
}

export const turkeyGeocoderRoutes = [
  get('turkeyGeocoderUrl', '/1.x', ({ query }) => {
    if (query.text('apikey') !== sandboxKeys.turkeyGeocoder) refuse(403, 'Invalid api key');
    if (query.text('format') !== 'json') refuse(400, 'Only the json format is served.');
    const language = query.text('lang');

    const point = query.text('geocode').match(/^(-?[\d.]+),(-?[\d.]+)$/);
    const parcel = point && placeAt({ longitude: Number(point[1]), latitude: Number(point[2]) }, Level.Parcel);
    const found = parcel ? [houseAt(parcel, language)] : [];
    return { response: { GeoObjectCollection: { featureMember: found.map((GeoObject) => ({ GeoObject })) } } };
  }),
];
