/*
 * Pins down how the search answer and the cadastre's floor names are read, including the odd rows
 * and names that are easy to break.
 */
import { files, Languages } from '@/locales';
import { floorCountOf, selectFloor, unitOption } from './buildings';
import { complexesOf } from './complexes';

const outside = { ComplexId: null, SiteName: null };
const complex = (ComplexId: number) => ({ ComplexId, SiteName: `Site ${ComplexId}` });

// A row without id and name shifts the window to `slice(1, Total)`. With a total of 2, that leaves
// only complex 4 of the three rows in the fourth case.
test.each([
  [null, []],
  [{ Total: 1, Data: [complex(4)] }, []],
  [{ Total: 2, Data: [complex(4), complex(5)] }, [4, 5]],
  [{ Total: 2, Data: [outside, complex(4), complex(5)] }, [4]],
  [{ Total: 3, Data: [complex(4), outside, complex(5)] }, [5]],
])('the search answer %j offers the complexes %j', (answer, ids) => {
  expect(complexesOf(answer).map(({ value }) => value)).toEqual(ids);
});

test.each([
  ['', 0],
  ['Zemin Kat', 0],
  ['3', 3],
  ['2. Bodrum', -2],
  ['Bodrum', 0],
  ['Çatı', undefined],
])('the floor "%s" is number %s', (text, floor) => {
  expect(selectFloor(text)).toBe(floor);
});

// Floor 3 makes 4 floors because the ground floor counts too. Basements and attics add none.
test.each([
  [['1. Bodrum', 'Zemin', '3', '1', 'Çatı'], 4],
  [['2. Bodrum', 'Çatı'], 0],
])('units on %j make %i floors', (floors, count) => {
  expect(floorCountOf(floors.map((kat) => ({ kat })))).toBe(count);
});

test('flats whose floor and number run together alike stay apart', () => {
  const t = files[Languages.En];
  expect(unitOption({ kat: '1', no: '12' }, t).value).not.toBe(unitOption({ kat: '11', no: '2' }, t).value);
});
