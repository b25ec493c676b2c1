/*
 * Serves the paged list of valued properties and a picture for a property's street view. The list
 * filters by the query, then by the requested place, sorts, and cuts out the page last.
 */
import { propertyRow } from '../data/contactLinks';
import { propertyById, type StoredProperty } from '../data/properties';
import { filteredProperties } from '../data/propertySearch';
import { Category } from '../data/valuations';
import { isWithin, requestedPlace } from '../geography';
import type { PhotoKind } from '../media/photos';
import { photoUrl } from '../media/pictureUrls';
import { get, refuse } from '../server';

const DETACHED_HOUSE = 20;

/**
 * Relies on the history running from oldest to newest. A property without runs uses the record's
 * own date.
 */
const lastValuedAt = ({ history, record }: StoredProperty) => history.at(-1)?.CreateDate ?? record.CreateDate ?? '';

function looksOf({ record }: StoredProperty): PhotoKind {
  if (record.PropertyCategory === Category.LandPlot) return 'field';
  if (record.PropertyCategory === Category.Commercial) return 'shop';
  return record.Type === DETACHED_HOUSE ? 'villa' : 'apartment';
}

export const valuationListRoutes = [
  get('apiUrl', '/tasinmazliste', (call) => {
    const { query, state } = call;
    const place = requestedPlace(query.require('OrderBy', 'Sort'), 'DataLevel');
    const [page, size] = [query.number('ActivePageNumber'), query.number('ItemSize')];
    const found = filteredProperties(call)
      .filter((property) => place && isWithin(property.place, place))
      .sort((a, b) => lastValuedAt(b).localeCompare(lastValuedAt(a)));

    // The total counts what was found before paging. Page 2 with size 10 takes the entries from
    // index 10 up to, but not including, 20.
    return {
      TotalCount: found.length,
      Properties: found.slice((page - 1) * size, page * size).map((property) => propertyRow(state, property)),
    };
  }),

  get('appUrl', '/streetview', ({ query, state, settings }) => {
    if (!/^\d+x\d+$/.test(query.require('lat', 'lon').text('size'))) refuse(400, 'The size must be width by height.');
    const property = propertyById(state, query.number('propertyid'));
    // An unknown property is answered with a null address, not a refusal.
    return { Url: property ? photoUrl(settings, looksOf(property), property.record.Id) : null };
  }),
];
