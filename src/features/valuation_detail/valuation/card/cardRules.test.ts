/*
 * Tests the rules that decide what the valuation card shows, along with the choice of the result
 * they start from. Each case takes a complete record from resultWith and overrides only the fields
 * it is about, so the expected numbers without an override are those of the default record.
 */
import { resultWith } from '@testing/valuationRecords';
import { files, Languages } from '@/locales';
import { estimateOf, selectedResult } from '../results';
import { cardPrices, changeDirection, contactBadgeText, wasValuedToday } from './cardRules';

const signedIn = { isRent: false, isLogin: true };

// The amounts are listed as main, second, upper and per square metre. With an area of 100, a
// signed-in user gets 1,000,000 / 100 = 10,000 and a visitor 900,000 / 100 = 9000. A stated value
// of 2e6 replaces the main price but leaves 10,000 per square metre, because that figure is
// divided from the valuation's own value.
test.each([
  ['signed in', {}, {}, signedIn, [1_000_000, 900_000, 1_100_000, 10_000]],
  ['signed out', {}, {}, { isRent: false, isLogin: false }, [900_000, 1_000_000, 1_100_000, 9000]],
  ['for rent', {}, {}, { isRent: true, isLogin: true }, [5000, 4000, 6000, 50]],
  ['without a rent range', {}, { RentValueMin: 0, RentValueMax: 0 }, { isRent: true, isLogin: true }, [5000, 0, 0, 50]],
  [
    'with a stated value',
    { HasStatementValue: true, SaleStatementValue: 2e6 },
    {},
    signedIn,
    [2e6, 900_000, 1_100_000, 10_000],
  ],
  ['without an area', { Area: 0 }, {}, signedIn, [1_000_000, 900_000, 1_100_000, undefined]],
])('the prices %s', (_name, property, result, view, amounts) => {
  const { main, second, upper, perSquareMetre } = cardPrices(
    { Id: 7, Area: 100, ...property },
    resultWith(result),
    view,
  );
  expect([main.amount, second.amount, upper.amount, perSquareMetre]).toEqual(amounts);
  expect(main.period).toBe(view.isLogin ? 'value_per3' : 'value_per1');
});

test('the rent is that of the entry chosen for it, else of the one chosen for the sale', () => {
  const [forSale, forRent] = [resultWith({ IsSelected: true }), resultWith({ IsSelectedRent: true })];
  expect(selectedResult([forSale, forRent], true)).toBe(forRent);
  expect(selectedResult([forRent, forSale], false)).toBe(forSale);
  // The fallback goes one way only: an entry chosen for the rent is not used for the sale.
  expect(selectedResult([forRent], false)).toBeUndefined();
  expect(estimateOf([forSale], true)).toBe(5000);
});

// Only the last two prices count: 300, 100, 120 points up because 120 is above 100, whatever came
// before. A price of 0 is unknown and gives no direction.
test.each([
  [[100], undefined],
  [[100, 0], undefined],
  [[100, 100], undefined],
  [[300, 100, 120], 'up'],
  [[120, 100], 'down'],
])('main prices of %j point %s, whatever the other figures do', (prices, direction) => {
  const directionOf = (field: 'Value' | 'ValueMin', isLogin: boolean) => {
    // Value and ValueMin both fall by 1 with each entry unless they are the field under test, so
    // reading the wrong one would give "down".
    const chosen = prices.map((price, index) =>
      resultWith({ Value: 500 - index, ValueMin: 50 - index, [field]: price, IsSelected: true }),
    );
    // The last entry is not selected. If it were counted, its price of 1 would turn the result to
    // "down".
    const history = [...chosen, resultWith({ [field]: 1 })].map((entry) => ({ ...entry, Date: '' }));
    return changeDirection(history, { isRent: false, isLogin });
  };
  expect([directionOf('Value', true), directionOf('ValueMin', false)]).toEqual([direction, direction]);
});

test("the day's limit goes by the phone's calendar, and by the method that the summary names", () => {
  const midnight = new Date().setHours(0, 0, 0, 0);
  // Dropping the final Z leaves a UTC time without a zone mark. If it were read as local time, the
  // cases near midnight would fail on phones away from UTC.
  const serviceTime = (time: number) => new Date(time).toISOString().slice(0, -1);
  const [today, yesterday] = [serviceTime(midnight), serviceTime(midnight - 1000)];
  const summary = (CreateDate: string) =>
    resultWith({ ValuationMethod: 80, OriginalMethod: 90, IsSelected: true, CreateDate });

  // The selected summary names method 90, so the date of that method's entry decides, and the
  // summary's own date is ignored.
  expect(wasValuedToday([summary(yesterday), resultWith({ CreateDate: today })])).toBe(true);
  expect(wasValuedToday([summary(today), resultWith({ CreateDate: yesterday })])).toBe(false);
  expect(wasValuedToday([resultWith({ IsSelected: true, CreateDate: today })])).toBe(true);
  // No entry has the method that the summary names, so there is no date to compare and the answer
  // is false.
  expect(wasValuedToday([summary(today)])).toBe(false);
});

test("a contact's badge has the initial of its type, and its id for want of a name", () => {
  const text = (Name: string | null, Types: number[]) =>
    contactBadgeText({ Id: 1, ContactId: 42, Name, Surname: null, Types }, files[Languages.En], 'en-US');
  // The first type, 20, gives the initial, not the lowest. The fallback name uses ContactId 42 and
  // not Id 1, and without a type there is no bar either.
  expect([text('Ada', [20, 10]), text(null, [])]).toEqual(['S | Ada', 'Contact 42']);
});
