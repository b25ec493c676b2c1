import type { PropertyRecord } from '@/core/records/property';
import { Languages } from '@/locales';
import { calculateOwnershipPercentage, formatOwnershipShare } from './ownershipShare';
import { calculateEffectiveArea, photosOf, shareLinkOf } from './storedProperty';

test.each<[Partial<PropertyRecord>, number]>([
  [{ PropertyCategory: 2, Type: 340, GroundFloorClosedArea: 120.6 }, 120],
  [{ PropertyCategory: 2, Type: 340 }, 0],
  [{ PropertyCategory: 2, Type: 310, GroundFloorClosedArea: 120 }, 500],
  [{ OwnedShareArea: '1', TotalShareArea: '4' }, 125],
  [{ OwnedShareArea: 0, TotalShareArea: 4 }, 500],
  [{ OwnedShareArea: 1, TotalShareArea: null }, 500],
])('of 500 m² with %j, prices are divided by %d', (fields, area) => {
  expect(calculateEffectiveArea({ Id: 7, Area: 500, ...fields })).toBe(area);
});

test('only a list of addresses gives photos', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(['["a","b"]', '["a",null]', '{"a":1}', '', null, '[oops'].map(photosOf)).toEqual([
    ['a', 'b'],
    ['a'],
    [],
    [],
    [],
    [],
  ]);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('the shared link names the language, the id and the address', () => {
  expect(shareLinkOf({ Id: 7, Address: 'Çamlık Sok. 5' }, Languages.Es)).toMatch(
    /\/es-ES\/properties\/7\/camlik-sok-5$/,
  );
});

test.each([
  [1, 4, '1/4', 25],
  [0, 4, null, null],
  [1, null, null, null],
])('a share of %s in %s is %s, or %s per cent', (owned, total, text, percentage) => {
  expect([formatOwnershipShare(owned, total), calculateOwnershipPercentage(owned, total)]).toEqual([text, percentage]);
});
