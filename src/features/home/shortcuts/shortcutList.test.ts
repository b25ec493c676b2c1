import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { shortcutList } from './shortcutList';

beforeEach(simulator.reset);

test.each([
  ['es', Languages.Es],
  ['de', Languages.En],
])('a device set to "%s" gets the labels of language %s', (language, expected) => {
  simulator.write('device', { language });
  const { n_mobile_valuation, search } = files[expected].locale;
  expect(shortcutList(false).map(({ title }) => title)).toEqual([n_mobile_valuation, search]);
});

test('the first valuation that has a name follows the fixed actions', () => {
  const list = shortcutList(true, [
    { Id: 1, Name: '' },
    { Id: 2, Name: 'Flat' },
    { Id: 3, Name: 'Shop' },
  ]);
  expect(list.slice(4)).toEqual([{ type: 'valuationDetail', title: 'Flat', iconName: 'ic_arrow', data: { id: 2 } }]);
});
