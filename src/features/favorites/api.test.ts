import { sandbox } from '@testing/sandbox';
import { liraOption } from '@/core/options';
import { fetchFavoriteItemCard } from './api';

test.each([
  [{ status: 200, body: { RealtyPrice: 5_000_000, ListingActive: true } }, '5,000,000 ₺'],
  [{ status: 200, body: { RealtyPrice: 5_000_000, ListingActive: false } }, undefined],
  [404, undefined],
  [502, undefined],
])('a listing answered %j has the card %s', async (answer, FormattedPrice) => {
  sandbox().fail(/SearchDetail/, answer);
  const card = await fetchFavoriteItemCard('7', { currency: liraOption, rates: null, locale: 'en-US' });
  expect(card).toEqual(FormattedPrice && expect.objectContaining({ TavorinId: '7', FormattedPrice }));
});
