import type { GeocoderMetaData, GeoObject } from '../geocoder';
import { geocoderRows } from './geocoderRows';
import { predictionRows } from './predictionRows';

describe('the geocoder for Turkey', () => {
  type Area = NonNullable<NonNullable<GeocoderMetaData['AddressDetails']>['Country']>['AdministrativeArea'];

  const inCounty = (Locality?: object): Area => ({
    AdministrativeAreaName: 'İzmir',
    SubAdministrativeArea: { Locality },
  });
  const inQuarter = inCounty({ DependentLocality: {} });
  const inSubQuarter = inCounty({ DependentLocality: { DependentLocality: {} } });

  function found(kind: string, text: string, area?: Area, { name = text, country_code = 'TR' } = {}): GeoObject {
    const AddressDetails = area && { Country: { AdministrativeArea: area } };
    return {
      name,
      Point: { pos: '29.0 41.0' },
      metaDataProperty: { GeocoderMetaData: { kind, text, Address: { country_code }, AddressDetails } },
    };
  }

  test.each<[string, string, Area, number, string | undefined]>([
    ['locality', 'Afyonkarahisar, Türkiye', {}, 1, 'city'],
    ['locality', 'Afyonkarahisar2', {}, 3, 'district'],
    ['locality', 'Bolu', undefined, 1, 'city'],
    ['locality', 'Alsancak', inSubQuarter, 3, 'district'],
    ['locality', 'Alsancak', inQuarter, 0, 'address'],
    ['locality', 'Urla', inCounty({ LocalityName: 'Urla' }), 2, 'county'],
    ['locality', 'Urla', inCounty(undefined), 2, 'county'],
    ['locality', 'İzmir', inCounty({ LocalityName: 'İzmir' }), 1, 'city'],
    ['province', 'İzmir', undefined, 2, 'county'],
    ['area', 'Konak', undefined, 2, 'county'],
    ['district', 'Yenikapı', inSubQuarter, 4, 'address'],
    ['district', 'Yenikapı', inQuarter, 0, 'address'],
    ['district', 'Alsancak', inCounty(undefined), 3, 'district'],
    ['district', 'Alsancak', undefined, 0, 'address'],
    ['metro', 'Halkapınar', inQuarter, 0, 'address'],
    ['country', 'Türkiye', undefined, 9, undefined],
  ])('%s "%s" in %j is level %i', (kind, text, area, id, type) => {
    expect(geocoderRows([found(kind, text, area)])).toMatchObject([{ id, type, latitude: 41, longitude: 29 }]);
  });

  test('a name is shown once, at its lowest level, and nameless or foreign finds not at all', () => {
    const rows = geocoderRows([
      found('district', ' bolu, Turkey', inQuarter),
      found('district', 'Site A, Bolu', inSubQuarter, { name: 'Site A' }),
      found('district', 'Site A, Gerede', inSubQuarter, { name: 'Site A' }),
      found('locality', 'Bolu, Türkiye'),
      found('locality', 'Batum', undefined, { country_code: 'GE' }),
      found('house', 'Somewhere', undefined, { name: '' }),
    ]);
    expect(rows.map(({ type, name }) => [type, name])).toEqual([
      ['city', 'Bolu'],
      ['address', 'Site A, Bolu'],
    ]);
  });
});

describe('the place search', () => {
  const predicted = (place: string, types: string) => ({
    description: `${place}, España`,
    place_id: place,
    terms: [{ value: 'España' }],
    types: types.split(' '),
  });

  test.each([
    ['Lale Sokak, Moda', 'neighborhood political', 0],
    ['Gar Caddesi', 'neighborhood political', 3],
    ['Lale Sokak Otopark', 'neighborhood political', 3],
    ['Lale Sokak', 'neighborhood political establishment', 3],
    ['Sokakbaşı', 'administrative_area_level_4 political', 3],
    ['Calle Mayor no 5', 'administrative_area_level_4 political', 0],
    ['Calle Mayor', 'route geocode', 0],
    ['Museo del Prado', 'point_of_interest establishment', 0],
    ['Retiro', 'administrative_area_level_3 political', 3],
    ['Getafe', 'administrative_area_level_2 political', 2],
    ['Getafe', 'administrative_area_level_2 geocode', 0],
    ['Madrid', 'administrative_area_level_1 political', 1],
    ['Madrid', 'locality political', 1],
    ['Moda Mahallesi', 'colloquial_area political', 3],
    ['Moda', 'colloquial_area political', 0],
  ])('"%s" of the kinds "%s" is level %i', (place, types, level) => {
    expect(predictionRows([predicted(place, types)])).toEqual([{ name: `${place}, España`, level, placeId: place }]);
  });

  test.each([
    ['Soria, Castilla, Soria', 'Soria', 1],
    ['Getafe, Madrid', 'Getafe, Madrid, España', 3],
    ['Sol, Sol Centro/Madrid', 'Sol Centro, Madrid, España', 3],
    ['Teruel, Sur, Aragón, Teruel', 'Sur, Aragón, Teruel, España', 3],
    ['Rami, Eyüp', 'Rami, Eyüpsultan, España', 3],
    ['Rami, Eyüpsultan', 'Rami, Eyüpsultan, España', 3],
  ])('the locality "%s" is named "%s"', (place, name, level) => {
    expect(predictionRows([predicted(place, 'locality political')])).toMatchObject([{ name, level }]);
  });

  test("rows are ordered by level, and a prediction's own kinds win over its list", () => {
    const rows = predictionRows([
      { ...predicted('Getafe', 'route'), type: 'administrative_area_level_2', alt_type: 'political' },
      predicted('Calle Real', 'route'),
    ]);
    expect(rows.map(({ level }) => level)).toEqual([0, 2]);
  });
});
