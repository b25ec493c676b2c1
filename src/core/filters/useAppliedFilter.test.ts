import { act, renderHook } from '@testing-library/react-native';
import { files, Languages } from '@/locales';
import { euroOption, liraOption } from '../options';
import { listingSets } from './listingSets';
import { useAppliedFilter } from './useAppliedFilter';

const seenAs = (language: Languages, { currency = euroOption, country = 1 } = {}) => ({ language, currency, country });
const inLiras = { currency: liraOption };

test('another language and currency keep what was chosen but for sums of money; another country keeps nothing', () => {
  const { result, rerender } = renderHook(
    ({ language, currency, country }: ReturnType<typeof seenAs>) =>
      useAppliedFilter({
        subject: country,
        notation: [language, currency.value],
        build: () => listingSets(files[language], currency, country),
      }),
    { initialProps: seenAs(Languages.En) },
  );
  const chosenIn = ({ area, price, credit, room }: ReturnType<typeof listingSets>) => [
    ...[area, price].map(({ options }) => options[0]?.value),
    credit.selected?.label,
    room.selected?.length,
  ];
  const [{ area, price, credit, room, ...others }, setFilter] = result.current;
  const withMinimum = <Set extends typeof area>(set: Set) => ({
    ...set,
    options: set.options.map((bound) => (bound.key === 'minimum' ? { ...bound, value: '90' } : bound)),
  });
  act(() =>
    setFilter({
      ...others,
      area: withMinimum(area),
      price: withMinimum(price),
      credit: { ...credit, selected: credit.options.find(({ value }) => value === true) },
      room: { ...room, selected: [{ label: '2+1', value: '2v1' }] },
    }),
  );
  const creditIn = (language: Languages) =>
    listingSets(files[language], euroOption, 1).credit.options.find(({ value }) => value === true)?.label;
  expect(chosenIn(result.current[0])).toEqual(['90', '90', creditIn(Languages.En), 1]);

  rerender(seenAs(Languages.Tr, inLiras));
  expect(chosenIn(result.current[0])).toEqual(['90', '0', creditIn(Languages.Tr), 1]);
  expect(result.current[0].price.label).toContain('₺');

  rerender(seenAs(Languages.Tr, { ...inLiras, country: 2 }));
  expect(chosenIn(result.current[0]).slice(0, 2)).toEqual(['0', '0']);
});
