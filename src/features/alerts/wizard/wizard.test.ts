import type { ReceivedAlert } from '@/core/records/alert';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { tablesOfKind } from '../options';
import { alertRecord, withoutStandIns } from './alertRecord';
import { type AlertDraft, draftAfter, draftOf, linksAfter, newDraft, offeredKinds, withKind, withType } from './draft';
import { changedPolygon, editedRegion, regionComplaint, regionOnMap, storedLevel } from './region';

const t = files[Languages.En];
const [SALE, RENT] = [1, 2];
const [HOUSING, COMMERCIAL, LAND] = [1, 2, 3];
const WKT = 'POLYGON((29 41, 29.1 41, 29 41.1, 29 41))';

const crumb = (id: number, label: string, level: Levels) => ({ id, label, level });
const county = {
  activeLevel: Levels.County,
  country: crumb(1, 'Turkey', Levels.Country),
  city: crumb(34, 'İstanbul', Levels.City),
  county: crumb(341, 'Kadıköy', Levels.County),
};
const district = {
  ...county,
  activeLevel: Levels.BlockDistrict,
  districtBlock: crumb(3411, 'Moda', Levels.BlockDistrict),
};
const point = {
  ...district,
  activeLevel: Levels.Point,
  point: { ...crumb(0, 'Lale Sokak, 7', Levels.Point), coordinate: { latitude: 41, longitude: 29 } },
};

describe('the choices', () => {
  test('rent turns land into housing and narrows the prices; sale opens them again', () => {
    const rented = withType(withKind(newDraft, LAND), RENT);
    expect(rented).toMatchObject({ kind: HOUSING, category: 4, rooms: 5, price: [0, 100_000] });
    expect(offeredKinds(t, RENT).map(({ value }) => value)).toEqual([HOUSING, COMMERCIAL]);
    expect(withType(rented, SALE).price).toEqual([0, 500_000_000]);
  });

  test.each([
    [HOUSING, { category: 3, rooms: 2 }],
    [COMMERCIAL, { category: 5, rooms: 5 }],
    [LAND, { category: 1, rooms: 5 }],
  ])('only a change of kind brings its defaults (housing to %i)', (kind, expected) => {
    expect(withKind({ ...newDraft, category: 3, rooms: 2 }, kind)).toMatchObject(expected);
  });

  test.each([
    [1, '1+1'],
    [2, files[Languages.Tr].locale.one_room],
    [undefined, files[Languages.Tr].locale.one_room],
  ])('in country %s the smallest home reads "%s"', (id, label) => {
    expect(tablesOfKind(HOUSING)?.rooms?.(files[Languages.Tr], id)[0]?.label).toBe(label);
  });

  test('a link that the contacts field could not show survives its changes', () => {
    expect(linksAfter([1, 2, 9], [1, 2], [2, 3])).toEqual([9, 2, 3]);
  });
});

describe('a new alert', () => {
  test.each([
    [point, { Level: 0, Lat: 41, Lon: 29, Distance: 0.15, Address: 'Lale Sokak, 7', Wkt: '' }],
    [
      { ...point, radius: 2500, polygonWKT: WKT },
      { Level: 4, Distance: 2.5, Wkt: WKT },
    ],
    [district, { Level: 3, DistrictId: 3411, Lat: undefined, Address: 'Moda, Kadıköy, İstanbul, Turkey' }],
    [
      { ...county, polygonWKT: WKT },
      { Level: 4, DistrictId: undefined, Address: 'Kadıköy, İstanbul, Turkey' },
    ],
  ])('takes its region from the map (%#)', (place, region) => {
    expect(regionOnMap(place)).toMatchObject(region);
  });

  test.each([
    [Levels.Point, false, undefined, undefined],
    [Levels.County, false, undefined, 'not_selected'],
    [Levels.Parcel, false, undefined, 'not_selected'],
    [Levels.Point, true, undefined, 'finish_drawing'],
    [Levels.County, true, WKT, undefined],
    [Levels.World, true, WKT, 'not_selected'],
  ])(
    'at level %i, drawing %s, with polygon %s, is held by %s',
    (level, isPolygonDrawingMode, polygonWKT, complaint) => {
      expect(regionComplaint(level, { isPolygonDrawingMode, polygonWKT })).toBe(complaint);
    },
  );
});

describe('a stored alert', () => {
  const saved = (alert: ReceivedAlert, polygon?: string) =>
    alertRecord(draftOf(alert, t), editedRegion(alert, polygon), 'u', 7);

  test('is saved again as it was made', () => {
    const draft = { ...withKind(withType(newDraft, RENT), COMMERCIAL), category: 4, rooms: 2, age: 3, publisher: 0 };
    const chosen = { ...draft, views: [60, 80], facilities: [0, 3], contactIds: [5, 4], listingAge: 30, name: 'Shops' };
    const made = alertRecord(chosen, regionOnMap(point), 'u');
    expect(saved({ ...made, Datalevel: Levels.Point })).toEqual({ ...made, Id: 7 });
  });

  test('sends no bound and no contacts that it lacks, until the user sets them', () => {
    const alert = { AreaMin: 0, AreaMax: null, PriceMin: null, ContactIds: null };
    const sent = (changes: Partial<AlertDraft>) =>
      withoutStandIns(alertRecord({ ...draftOf(alert, t), ...changes }, {}, 'u', 7), alert, t);
    const unset = { PriceMin: undefined, PriceMax: undefined, MinDuration: undefined };

    expect(sent({})).toMatchObject({ ...unset, AreaMin: 0, AreaMax: undefined, ContactIds: undefined });
    expect(sent({ area: [0, 90], contactIds: [4] })).toMatchObject({ ...unset, AreaMax: 90, ContactIds: [4] });
  });

  test.each([{}, { Datalevel: null, Level: 3 }])('can be edited without a level to show it at: %j', (alert) => {
    expect(regionComplaint(storedLevel(alert), { isPolygonDrawingMode: false })).toBeUndefined();
    expect(editedRegion(alert, undefined).Level).toBe(alert.Level);
  });

  test.each<[string, (draft: AlertDraft) => AlertDraft, (draft: AlertDraft) => AlertDraft, Partial<AlertDraft>]>([
    [
      'rooms, and elsewhere the kind',
      (draft) => ({ ...draft, rooms: 2 }),
      (draft) => withKind(draft, COMMERCIAL),
      { kind: HOUSING, category: 4, rooms: 2 },
    ],
    [
      'the kind, and elsewhere the rooms and a price',
      (draft) => withKind(draft, COMMERCIAL),
      (draft) => ({ ...draft, rooms: 3, price: [0, 1_000_000] }),
      { kind: COMMERCIAL, category: 5, rooms: 5, price: [0, 1_000_000] },
    ],
    [
      'to land, and elsewhere to rent',
      (draft) => withKind(draft, LAND),
      (draft) => withType(draft, RENT),
      { type: SALE, kind: LAND, category: 1 },
    ],
    [
      'the name, and elsewhere the kind',
      (draft) => ({ ...draft, name: 'Mine' }),
      (draft) => withKind(draft, LAND),
      { name: 'Mine', kind: LAND, category: 1 },
    ],
  ])('changed here in %s, stays one that a user could have chosen', (_, here, elsewhere, expected) => {
    expect(draftAfter(elsewhere(newDraft), newDraft, here(newDraft))).toMatchObject(expected);
  });

  test('for homes asks for no rooms once it is for land', () => {
    const draft = draftOf({ PropertyCategory: HOUSING, Rooms: 3, BuildYear: 2 }, t);
    expect(alertRecord(withKind(draft, LAND), {}, 'u', 7)).toMatchObject({ Rooms: 5, BuildYear: 5 });
  });

  test('leaves out a code that matches no option', () => {
    const alert = { PropertyCategory: LAND, PropertyType: 9, Rooms: 5, BuildYear: 0 };
    expect(saved(alert)).toMatchObject({ PropertyType: undefined, Rooms: undefined, BuildYear: undefined });
  });

  test.each([
    [`SRID=4326;${WKT}`, undefined, { Level: 4, Wkt: WKT }],
    ['SRID=4326;POLYGON((old))', WKT, { Level: 4, Wkt: WKT }],
    ['SRID=4326', undefined, { Level: 3, Wkt: '' }],
  ])('with the shape %s and the polygon %s', (ShapeGeography, polygon, region) => {
    expect(saved({ ShapeGeography, Datalevel: 3 }, polygon)).toMatchObject(region);
  });

  test('keeps the area that another device has drawn since, unless the user has changed the one they saw', () => {
    const opened = { ShapeGeography: 'SRID=4326;POLYGON ((29 41, 29.1 41, 29 41.1, 29 41))' };
    const latest = { ShapeGeography: 'SRID=4326;POLYGON((30 41, 30.1 41, 30 41.1, 30 41))' };
    const sent = (confirmed: string) => editedRegion(latest, changedPolygon(opened, confirmed)).Wkt;
    const drawn = WKT.replace('29.1', '29.2');
    expect([sent(WKT), sent(drawn)]).toEqual([latest.ShapeGeography.split(';')[1], drawn]);
  });
});
