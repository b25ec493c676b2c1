/*
 * Gives today's rates for a requested date, and a monthly series of rates running from RATE_MONTHS
 * down to 0.
 */
import { RATE_MONTHS, ratesOf, todaysRates } from '../data/currencyRates';
import { get, refuse } from '../server';

export const currencyRoutes = [
  get('appV3Url', '/currency', ({ query }) => {
    // '05.03.2024' comes back as 2024-03-05; the date does not affect the rates.
    const [, day, month, year] =
      query.text('date').match(/^([0-3]\d)\.(0\d|1[0-2])\.(\d{4})$/) ?? refuse(400, 'The date must be DD.MM.YYYY.');
    return { rateDate: `${year}-${month}-${day}T00:00:00`, ...todaysRates };
  }),

  get('appV3Url', '/currency/trend', () =>
    Array.from({ length: RATE_MONTHS + 1 }, (_, month) => ratesOf(RATE_MONTHS - month)),
  ),
];
