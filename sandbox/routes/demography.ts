import { realizedSales } from '../data/realizedSales';
import { requestedPlace } from '../geography';
import { encrypted, get } from '../server';

export const demographyRoutes = [
  get('appUrl', '/demography/Values', ({ query }) => {
    const place = requestedPlace(query);
    return encrypted({ Demography: place && realizedSales(place) });
  }),
];
