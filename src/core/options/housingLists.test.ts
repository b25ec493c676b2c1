/*
 * Checks by length alone that the housing lists change with the country, and that a country given
 * as a text works like a number.
 */
import { files, Languages } from '@/locales';
import { apartmentTypeList, heatingSystemList, landscapeList, possibilityList, usageStatusList } from './housingLists';

const t = files[Languages.En];
const lists = [apartmentTypeList, heatingSystemList, possibilityList, usageStatusList, landscapeList];

test.each([
  [undefined, [5, 12, 16, 3, 9]],
  [1, [5, 12, 16, 3, 9]],
  ['2', [4, 6, 6, 0, 4]],
  [3, [4, 6, 6, 0, 4]],
  [1276, [0, 0, 0, 0, 9]],
])('the country %s has its own options', (country, lengths) => {
  // The lengths follow the order of `lists`; for 1276 only the views remain.
  expect(lists.map((list) => list(t, country).length)).toEqual(lengths);
});
