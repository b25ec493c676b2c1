/*
 * Tells which homes stand on the parcel at a point. Without a parcel there, the common features
 * are refused with 404, but the search for complexes gives an empty result.
 */
import { commonFeaturesAt, complexesAt } from '../data/homes';
import { Level, placeAt } from '../geography';
import { type Fields, get, refuse } from '../server';

const parcelOf = (query: Fields) =>
  placeAt({ latitude: query.number('Lat'), longitude: query.number('Lon') }, Level.Parcel);

export const homesAtPointRoutes = [
  get('appUrl', '/commonfeatures', ({ query }) => {
    // Type 10 is assumed when none is sent; 20 sets the flag passed to `commonFeaturesAt`.
    const type = query.optionalNumber('PropertyTypeId') ?? 10;
    if (type !== 10 && type !== 20) refuse(400, 'PropertyTypeId must be 10 or 20.');
    return commonFeaturesAt(parcelOf(query) ?? refuse(404, 'There are no homes at the point.'), type === 20);
  }),

  get('appUrl', '/complexsearchpoint', ({ query }) => {
    const parcel = parcelOf(query);
    return parcel ? complexesAt(parcel) : { Total: 0, Data: [] };
  }),
];
