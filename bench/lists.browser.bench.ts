import type { Request } from '@playwright/test';
import { test } from '../e2e/support/fixtures';
import { listingCards } from '../e2e/support/listings';
import { openList, valuationCards } from '../e2e/support/lists';
import { sampleAccounts } from '../sandbox';
import { FIRST_PROPERTY_ID, propertiesStore, requiredProperty } from '../sandbox/data/properties';
import { Level, samplePlace } from '../sandbox/geography';
import { mostScreensMounted } from './support/paging';
import { report } from './support/report';

test.setTimeout(240_000);

test('400 investments', async ({ app, page, sandbox }) => {
  const list = await openList(app, 'investments', samplePlace('kadikoy', Level.County));
  const lastPage = () => Number(sandbox.requestsTo('/investment/search').at(-1)?.query.ActivePageNumber);

  const value = await mostScreensMounted(page, listingCards(list), lastPage);
  report({ name: 'Investments: 400 rows, mounted', value, unit: 'screens', atMost: 3 });
});

test('400 valuations', async ({ app, page, sandbox }) => {
  const flat = requiredProperty(sandbox.state, FIRST_PROPERTY_ID);
  sandbox.state(propertiesStore).properties = Array.from({ length: 400 }, (_, index) => ({
    ...flat,
    record: { ...flat.record, Id: index + 1 },
  }));
  // A card that is recycled cancels its request, and rightly asks again when it comes back.
  const answered: (string | null)[] = [];
  let cancelled = 0;
  const isThumbnail = (request: Request) => request.method() === 'GET' && request.url().includes('/streetview?');
  page.on('requestfailed', (request) => isThumbnail(request) && cancelled++);
  page.on('requestfinished', (request) => {
    if (isThumbnail(request)) answered.push(new URL(request.url()).searchParams.get('propertyid'));
  });
  const list = await openList(app, 'valuations', undefined, { as: sampleAccounts.owner });
  const lastPage = () => Number(sandbox.requestsTo('/tasinmazliste').at(-1)?.query.ActivePageNumber);

  const value = await mostScreensMounted(page, valuationCards(list), lastPage);
  report({ name: 'Valuations: 400 rows, mounted', value, unit: 'screens', atMost: 3 });

  const perCard = answered.length / new Set(answered).size;
  report({ name: 'Valuations: thumbnails fetched for each card shown', value: perCard, unit: 'requests', atMost: 1 });
  report({ name: 'Valuations: thumbnails cancelled as their card was recycled', value: cancelled, unit: 'requests' });
});
