import { openRequests, requestCards, requestList } from '../e2e/support/consultancy';
import { test } from '../e2e/support/fixtures';
import { boxOf } from '../e2e/support/gestures';
import { sampleAccounts } from '../sandbox';
import { consultanciesStore } from '../sandbox/data/consultancies';
import { report } from './support/report';

test('200 requests', async ({ app, page, sandbox }) => {
  const requests = sandbox.state(consultanciesStore);
  const own = requests.filter(({ ownerId }) => ownerId === sampleAccounts.owner.id);
  while (requests.length < 204)
    requests.push(...own.map((request, at) => ({ ...request, id: requests.length + at + 1 })));
  await app.open({ as: sampleAccounts.owner });
  await openRequests(page);

  const mounted = requestCards(requestList(page));
  const { height } = await boxOf(mounted.nth(1));
  const value = ((await mounted.count()) * height) / (await page.evaluate(() => innerHeight));
  report({ name: 'Consultancy: 200 requests, mounted', value, unit: 'screens', atMost: 3 });

  const agents = sandbox.requestsTo('/RealtorRegions/GetAgentDetail').map(({ query }) => query.Id);
  const perAgent = agents.length / new Set(agents).size;
  report({ name: 'Consultancy: 200 requests, details fetched', value: perAgent, unit: 'per agent', atMost: 1 });
});
