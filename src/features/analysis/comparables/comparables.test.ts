import { withSet, withVisibleChoices } from '@/components';
import { PriceType } from '@/core/domain/listings';
import { ALL_SOURCES, liraOption } from '@/core/options';
import { Countries, FromWho, Levels, ValuationType } from '@/core/reference';
import { files, Languages } from '@/locales';
import type { MapPlace } from '../query/mapPlace';
import { comparableQuery } from './api';
import { type ComparableFilter, comparableFilterRules, initialComparableFilter } from './comparableFilter';
import { comparablePage, rowLimit, withTitle } from './comparablePages';
import { NO_COUNTS } from './useComparableChoices';

const t = files[Languages.En];
const subject = { today: '2025-03-31', currency: liraOption, countryId: Countries.Turkey };
const initial = initialComparableFilter(t, subject);

const crumb = (id: number, level: Levels) => ({ id, level, label: '' });
const place: MapPlace = {
  country: crumb(1, Levels.Country),
  city: crumb(34, Levels.City),
  districtBlock: crumb(7, Levels.BlockDistrict),
  point: { ...crumb(0, Levels.Point), coordinate: { latitude: 41, longitude: 29 } },
};
const search = { place, filter: initial, radius: 150.4, source: ALL_SOURCES, currencyId: 1 };
const sent = (changes: Partial<typeof search>) =>
  JSON.parse(JSON.stringify(comparableQuery({ ...search, ...changes })));

function withKind(filter: ComparableFilter, kind: ValuationType, countryId: number = Countries.Turkey) {
  const chosen = withSet(filter, 'realEstate', { ...filter.realEstate, selected: { label: '', value: kind } });
  return comparableFilterRules(t, { ...subject, countryId }).afterSelect?.(chosen, 'realEstate') ?? chosen;
}

describe('the query', () => {
  test('at first asks for homes for sale, and leaves out all that does not narrow it', () => {
    expect(sent({})).toEqual({
      ...{ CountryId: 1, CityId: 34, DistrictId: 7, Lat: 41, Lon: 29, Radius: 150, Level: 0, Wkt: '', FromWhoInt: '' },
      ...{ CurrencyId: 1, PropertyCategory: 1, PropertyType: 4, PropertyPriceType: 1 },
      ...{ StartDate: expect.any(String), EndDate: expect.any(String) },
    });
  });

  test('keeps the point with a drawn polygon, and is not sent without one', () => {
    const polygonWKT = 'POLYGON((1 1,2 2,1 2,1 1))';
    expect(sent({ place: { ...place, polygonWKT } })).toMatchObject({
      Level: 4,
      Wkt: polygonWKT,
      Lat: 41,
      Radius: 150,
    });
    expect(comparableQuery({ ...search, place: { ...place, polygonWKT, point: undefined } })).toBeUndefined();
  });

  test('sends a "no", the source 0 and plain bounds', () => {
    const filter: ComparableFilter = {
      ...initial,
      duplex: { ...initial.duplex, selected: { label: '', value: false } },
      year: { ...initial.year, selected: initial.year.options.slice(0, 2) },
      price: { ...initial.price, options: initial.price.options.map((bound) => ({ ...bound, value: '1500000' })) },
    };
    expect(sent({ filter, source: FromWho.Other })).toMatchObject({
      ...{ AttributeDuplex: false, FromWhoInt: 0, PriceMin: 1500000, PriceMax: 1500000, Ages: '10,20' },
    });
  });

  test('leaves out the choices that another kind hides or does not offer, but sends the hidden defaults', () => {
    const filter: ComparableFilter = {
      ...initial,
      type: { ...initial.type, selected: initial.type.options.find(({ value }) => value === PriceType.Rent) },
      room: { ...initial.room, selected: [{ label: '2+1', value: '2v1' }] },
      possibilities: { ...initial.possibilities, selected: initial.possibilities.options.slice(0, 1) },
    };
    const sentFor = (kind: ValuationType) => sent({ filter: withVisibleChoices(withKind(filter, kind), initial) });

    expect(sentFor(ValuationType.Commercial)).toMatchObject({ PropertyCategory: 2, PropertyPriceType: PriceType.Rent });
    expect(sentFor(ValuationType.Commercial)).not.toHaveProperty('Rooms');
    expect(sentFor(ValuationType.LandPlot)).toMatchObject({ PropertyType: 5, PropertyPriceType: PriceType.Rent });
    expect(sentFor(ValuationType.LandPlot)).not.toHaveProperty('Attributes');
  });

  test("follows the home screen's wishes", () => {
    const filter = initialComparableFilter(t, { ...subject, homeListingActive: true, homeStartDate: '2024-02-03' });
    expect(sent({ filter })).toMatchObject({ ListingActive: true, StartDate: '2024-02-03' });
  });
});

test.each([
  [ValuationType.Housing, Countries.Turkey, 'roomCount'],
  [ValuationType.Housing, Countries.Spain, 'room'],
  [ValuationType.Commercial, Countries.Turkey, 'room duplex site'],
  [ValuationType.LandPlot, Countries.Spain, 'room roomCount divider3 year floor duplex heatType site usageStatus'],
])('the kind %i in the country %i hides: %s', (kind, countryId, hidden) => {
  const filter = withKind(withKind(initial, ValuationType.LandPlot), kind, countryId);
  const keys = Object.entries(filter).flatMap(([key, set]) => (set.isHide ? key : []));
  expect(keys.join(' ')).toBe(hidden);
});

describe('a page', () => {
  const Data = [
    { TavorinId: 1, Title: 'Çarşıya yakın', UpdateDate: '2025-01-01T00:00:00' },
    { TavorinId: 2, Title: 'İnönü Caddesi', UpdateDate: '2025-03-01T00:00:00' },
    { TavorinId: 3 },
  ];
  const answer = { Data, ItemCount: 3, TotalCount: 150, FromWhos: [{ FromWhoInt: 1, Count: 180 }] };

  test.each([
    ['', [2, 1, 3]],
    [' CAR ', [1]],
    ['inonu', [2]],
    ['yakin', [1]],
  ])('is sorted newest first, and a search for "%s" finds %j', (text, ids) => {
    expect(withTitle(comparablePage(answer, 1).rows, text).map(({ TavorinId }) => TavorinId)).toEqual(ids);
  });

  test("shows a source's count as sent, but pages only up to the total, and never past 200", () => {
    const { counts } = comparablePage(answer, 1);
    expect(counts).toEqual({ ...NO_COUNTS, all: 150, owner: 180 });
    expect([FromWho.Owner, FromWho.Bank].map((source) => rowLimit(counts, source))).toEqual([150, 0]);
    expect(rowLimit({ ...counts, all: 500 }, ALL_SOURCES)).toBe(200);
  });

  test('is empty when the first answer counts no items', () => {
    expect(comparablePage({ ...answer, ItemCount: 0 }, 1)).toEqual({ rows: [], hasMore: false, counts: NO_COUNTS });
  });
});
