import { resultWith } from '@testing/valuationRecords';
import { Currencies } from '@/core/reference';
import { UnconfirmedWriteError } from '@/core/requests';
import { files, Languages } from '@/locales';
import { amountRules, type PriceSubject, priceFailureText, realizedPriceRequest, startingDate } from './realizedPrice';

const subject: PriceSubject = {
  property: { Id: 7 },
  results: [resultWith({ IsSelected: true }), resultWith({ IsSelectedRent: true, RentValue: 8000 })],
  isRent: false,
  currency: Currencies.Try,
  rates: { date: '', 1: 1, 2: 40, 3: 45, 4: 52 },
};

// biome-ignore format: a table
test.each<[string, Partial<PriceSubject>, prefill: string | undefined, limits: object]>([
  ['a sale in lira', {}, '1000000', { amount: 10_000, minimumValue: 750_000, maximumValue: 1_250_000 }],
  ['a rent in dollars', { isRent: true, currency: Currencies.Usd }, '200', { amount: 100, minimumValue: 150, maximumValue: 250 }],
  ['a sale reported before', { property: { Id: 7, SalesValue: 800_000 }, currency: Currencies.Usd }, '20000', { amount: 1000, minimumValue: 18_750, maximumValue: 31_250 }],
  ['no estimate', { results: [] }, undefined, { amount: 10_000 }],
])('the amount field for %s', (_name, changes, prefill, limits) => {
  expect(amountRules({ ...subject, ...changes })).toMatchObject({ prefill, limits, wasReported: 'property' in changes });
});

test('without a rate the amount is entered, labelled and sent in lira', () => {
  const inDollars = { ...subject, currency: Currencies.Usd };
  expect(amountRules(inDollars)).toMatchObject({ symbol: '$', prefill: '25000' });

  const withoutRates = { ...inDollars, rates: null };
  expect(amountRules(withoutRates)).toMatchObject({ symbol: '₺', prefill: '1000000', limits: { amount: 10_000 } });
  expect(realizedPriceRequest(withoutRates, 900_000, new Date())).toMatchObject({ value: '900000' });
});

test('a day that the service never set is today', () => {
  const dayOf = (StatusChangeDate?: string) => startingDate({ Id: 7, StatusChangeDate }, '2025-01-31').getFullYear();
  expect([dayOf(), dayOf('0001-01-01T00:00:00'), dayOf('2023-05-01T00:00:00')]).toEqual([2025, 2025, 2023]);
});

test("the report carries the amount in the estimate's currency, and a date without leading zeros", () => {
  const property = { Id: 7, StatementDate: '2024-02-01T10:00:00' };
  const inDollars = { ...subject, property, isRent: true, currency: Currencies.Usd };

  expect(realizedPriceRequest(inDollars, 210, new Date(2025, 0, 5))).toEqual({
    ...{ propertyid: 7, value: '8400', date: '2025.1.5', status: 2, statementDate: '2024-02-01T10:00:00.000Z' },
    ...{ rentStatementValue: null, salesStatementValue: null },
  });
  const undated = { ...subject, property: { Id: 7, StatementDate: 'never' } };
  expect(realizedPriceRequest(undated, 1, new Date())).toMatchObject({ status: 3, statementDate: null });
});

const t = files[Languages.En];

test.each([
  [new Error('Invalid: too large'), t.locale.enter_valid_value],
  [new Error('TOO LARGE'), t.locale.value_range_invalid],
  [new Error('Already sold'), 'Already sold'],
  [new UnconfirmedWriteError('The server did not confirm the change.'), t.locale.account_error],
])('%s is told as "%s"', (error, text) => {
  expect(priceFailureText(error, t)).toBe(text);
});
