import { findAccount } from '@sandbox/data/accounts';
import { type Agent, agentById, CommentStatus, commentsOf } from '@sandbox/data/agents';
import { Level, samplePlace } from '@sandbox/geography';
import type { Sandbox } from '@sandbox/index';
import { agentCards, agentComments, agentPage, openAgent, openAgents, showAgentTab } from './support/agents';
import { chooseOption, topWindow } from './support/controls';
import { devices } from './support/devices';
import { expect, sampleAccounts, test } from './support/fixtures';
import { pressCardAction, pressDialAction, scrollUntil } from './support/listings';
import { cameraAtRest, mainMap } from './support/map';

const { agent, owner, turkish } = sampleAccounts;
const LIST = '/RealtorRegions/GetAgentList';
const DETAIL = '/RealtorRegions/GetAgentDetail';

function sampleAgent(sandbox: Sandbox): Agent {
  const found = agentById(sandbox, agent.id);
  if (!found) throw new Error('The sample agent is missing.');
  return found;
}

test('the directory pages, sorts, filters and shares', async ({ app, page, sandbox, device }) => {
  const county = samplePlace('kadikoy', Level.County);
  const directory = await openAgents(app, county);
  const lastQuery = () => sandbox.requestsTo(LIST).at(-1)?.query;
  expect(lastQuery()).toMatchObject({ level: '2', countyId: String(county.id), Sort: '1', itemSize: '40' });

  await scrollUntil(page, () => lastQuery()?.activePageNumber === '2');
  await directory.getByRole('tab', { name: 'User Score' }).click();
  await expect.poll(lastQuery).toMatchObject({ Sort: '3', activePageNumber: '1' });

  await directory.getByRole('button', { name: 'Filter' }).click();
  await chooseOption(page, 'Real Estate', 'Land/Plot');
  await topWindow(page).getByRole('button', { name: 'Ok' }).click();
  await expect.poll(lastQuery).toMatchObject({ Sort: '3', categoryId: '3' });
  await expect
    .poll(() => device.callsTo('pushPlatform.sendDeviceEvent'))
    .toContainEqual(['agents_tab', expect.objectContaining({ county_name: 'Kadıköy', realestate_type: 3 })]);

  await pressCardAction(agentCards(directory).nth(1), 'Share');
  await pressDialAction(page, 'Share');
  await expect
    .poll(() => device.callsTo('share.open'))
    .toMatchObject([
      [{ url: expect.stringMatching(/\/en\/danisman\/[a-z-]+\/[\w-]{36}$/) }],
      [{ url: expect.stringMatching(/\/en\/analysis\/\w+\/istanbul\/kadikoy\/agents$/), message: 'The Best Agents' }],
    ]);
});

test.describe('beside the map', () => {
  test.use(devices.androidTablet);

  test("a district's agents stand on the map once each, and a callout leads to the agent", async ({ app, page }) => {
    const directory = await openAgents(app, samplePlace('kadikoy'));
    const pin = mainMap(page).getByRole('button', { name: 'Selin Karaca' });
    await directory.getByRole('tab', { name: 'Comment Count' }).click();
    await expect(agentCards(directory).first()).toBeVisible();

    await cameraAtRest(page);
    await pin.click();
    await cameraAtRest(page);
    await page.getByTestId('map-callout').click();
    await expect(agentPage(page).getByRole('heading', { name: 'Selin Karaca' })).toBeVisible();
  });
});

test('the work area follows the chosen kind and region', async ({ app, page, sandbox }) => {
  const directory = await openAgents(app, samplePlace('kadikoy'));
  await agentCards(directory).filter({ hasText: 'Selin Karaca' }).getByRole('button').first().click();
  const profile = agentPage(page);
  const lastTrend = () => sandbox.requestsTo('/dynamictrend').at(-1)?.query;
  await expect(profile.getByText(/^Last 3 Months: \d+ Transactions$/)).toBeVisible();
  await expect(profile.getByTestId('chart-read-out')).toContainText(/Points\s*Residential/);
  await expect(profile.getByRole('group', { name: /election/i })).toBeAttached();

  // The region drawn by hand comes first from the service, and last here.
  const [, drawn] = sampleAgent(sandbox).regions;
  await expect(profile.getByRole('radio').last()).toContainText(`${drawn?.district.name}/Kadıköy`);
  await profile.getByRole('radio').last().click();
  await profile.getByRole('radio', { name: 'Commercial' }).click();
  await expect.poll(lastTrend).toMatchObject({
    DistrictId: String(drawn?.district.id),
    PropertyCategory: '2',
    PropertyType: '5',
    Rooms: '4',
  });
  await expect(profile.getByTestId('chart-read-out')).toContainText('Commercial');

  expect(sandbox.requestsTo(DETAIL)).toHaveLength(1);
  const visits = sandbox.requestsTo('/userhistories').map(({ body }) => body);
  expect(visits).toContainEqual(expect.objectContaining({ screenName: 'agent', agentId: agent.id }));
});

test('the phone number shows only once its viewing is recorded', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 504/, /Error during phone action/);
  sandbox.fail('/userviewing/phoneviewing', 504, { times: 1 });
  await openAgent(app, agent, { as: owner });
  const masked = page.getByRole('button', { name: '+90 532 000 ...' });

  await Promise.all([page.waitForEvent('console', (line) => /phone action/.test(line.text())), masked.click()]);
  await masked.click();
  await expect(page.getByRole('button', { name: '+90 532 000 00 02' })).toBeVisible();
  await expect.poll(() => device.callsTo('links.open')).toEqual([[`telprompt:${agent.phone}`]]);

  // The page reads the agent again on the way back.
  Object.assign(findAccount(sandbox.state, agent.id)?.information.profile ?? {}, { officeName: 'Ferry Homes' });
  await pressDialAction(page, 'Rate Your Agent');
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(agentPage(page)).toContainText('Ferry Homes');
  await expect(page.getByRole('button', { name: '+90 532 000 00 02' })).toBeVisible();
});

test('comments sort, take likes and can be deleted by their author', async ({ app, page, sandbox }) => {
  const [own, other] = commentsOf(sandbox, sampleAgent(sandbox));
  Object.assign(own ?? {}, { authorId: owner.id, status: CommentStatus.AwaitingApproval, otherLikes: 0 });
  Object.assign(other ?? {}, { otherLikes: 41 });
  const lastBody = () => sandbox.requestsTo('/usercomments/list').at(-1)?.body;
  const pending = agentComments(page).filter({ hasText: "hasn't been approved yet" });

  await openAgent(app, agent, { as: owner });
  await page.getByRole('link', { name: '13 Comment(s)' }).click();
  await expect(pending).toHaveCSS('opacity', '0.5');

  await chooseOption(page, 'Sort', 'Most liked');
  await page.getByRole('checkbox', { name: 'Like (41)' }).click();
  await page.getByRole('checkbox', { name: 'Like (42)', checked: true }).click();
  await expect(page.getByRole('checkbox', { name: 'Like (41)', checked: false })).toBeInViewport();
  expect(lastBody()).toMatchObject({ orderBy: 50, sortBy: 2 });

  await scrollUntil(page, async () => (await pending.count()) > 0);
  await pending.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete Only Comment' }).click();
  await expect.poll(lastBody).toMatchObject({ orderBy: 10, sortBy: 2, activePageNumber: 1 });
  await expect(agentComments(page).first()).toBeVisible();
  await expect(pending).toHaveCount(0);
  expect(sandbox.requestsTo('/usercomments/delete')).toMatchObject([{ body: { deleteScore: false } }]);
});

test("a visitor's like leads to signing in, and a failed reload on the way back keeps the page", async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  await openAgent(app, agent);
  await showAgentTab(page, 'Comments');
  await page.getByRole('checkbox', { name: /^Like/ }).first().click();
  await expect(agentPage(page)).toBeHidden();
  sandbox.fail(DETAIL, 502);
  await page
    .getByRole('button', { name: /^(Back|Close)$/ })
    .filter({ visible: true })
    .last()
    .click();

  await expect(agentPage(page).getByRole('button', { name: 'Try Again' })).toHaveCount(1);
  await expect(agentPage(page).getByRole('heading', { name: 'Selin Karaca' })).toBeVisible();
  await expect(agentComments(page).first()).toBeVisible();
  expect(sandbox.requestsTo('/usercomments/like')).toHaveLength(0);
  // Reading them again would take a reader back to the top.
  expect(sandbox.requestsTo('/usercomments/list')).toHaveLength(1);
});

test('certificates and comments that could not be read are not shown as none', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  for (const read of ['/users/getcertificatesbyuserid', '/usercomments/list']) sandbox.fail(read, 502, { times: 1 });
  await openAgent(app, agent);

  for (const [tab, content] of [
    ['Certificates', agentPage(page).getByTestId('certificate')],
    ['Comments', agentComments(page)],
  ] as const) {
    await showAgentTab(page, tab);
    await agentPage(page).getByRole('button', { name: 'Try Again' }).click();
    await expect(content.first()).toBeVisible();
  }
});

test("a link's language chooses the about text, and a certificate opens in the viewer", async ({ app, page }) => {
  await openAgent(app, agent, { link: `tavorin://es-ES/agentes/selin-karaca/${agent.id}` });
  await showAgentTab(page, 'About');
  await expect(agentPage(page).frameLocator('iframe').getByText('Llevo 12 años')).toBeVisible();

  await showAgentTab(page, 'Certificates');
  await page.getByRole('button', { name: 'Negotiation Skills' }).click();
  await expect(topWindow(page).locator('iframe')).toHaveAttribute('src', /viewer\.html\?file=http%3A.*\.pdf$/);
  await topWindow(page).getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Photo' }).click();
  await expect(topWindow(page).getByRole('img', { name: 'Selin Karaca' })).toBeVisible();
});

test('a user who is no agent has an own page, which nobody else can see', async ({ app, page, device }) => {
  await openAgent(app, owner, { as: owner });
  await expect(page.getByText('Profile Settings Not Active')).toBeVisible();
  await expect(page.getByText(/^You do not have an active region/)).toBeVisible();

  await device.emit('link', `tavorin://en/agents/ayse-yilmaz/${turkish.id}`);
  await expect(agentPage(page).getByRole('button', { name: 'Share' })).toBeVisible();
  await expect(agentPage(page).getByText(/Deniz|Ayşe|Profile Settings/)).toHaveCount(0);
  await expect(agentPage(page).getByText('There is no information yet.')).toBeVisible();
  await expect(agentPage(page).getByText(/^You do not have an active region/)).toHaveCount(0);
});
