import type { Page } from '@playwright/test';
import { consultanciesStore, sampleRequests } from '@sandbox/data/consultancies';
import { Level, samplePlace } from '@sandbox/geography';
import type { Sandbox } from '@sandbox/index';
import { agentCards, agentComments, openAgent, openAgents, showAgentTab } from './support/agents';
import type { App } from './support/app';
import { button, field, openSignIn, signIn } from './support/auth';
import { confirmOn, leadSheet, openRequests, requestCard, requestCards, requestList } from './support/consultancy';
import { chooseOption, setNumber } from './support/controls';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { openDrawer, returnToForeground } from './support/frame';
import { dragBy } from './support/gestures';
import { pressDialAction } from './support/listings';
import { loadingEnds } from './support/screens';
import { shownButton, signOutThroughSettings } from './support/settings';

const { owner, agent } = sampleAccounts;
const GENERAL_ERROR = /unable to process your request/;

const lastBody = (sandbox: Sandbox, path: string) => sandbox.requestsTo(path).at(-1)?.body;
const closureSheet = (page: Page) => page.getByRole('dialog', { name: 'Close Request' });
const wizard = (page: Page) => page.getByTestId('rating-wizard');

async function fillLead(page: Page) {
  await field(page, 'Name').fill('aYŞE nur');
  await field(page, 'Last Name').fill('demir');
  await field(page, 'Phone').fill('+90 532 111 22 33');
  for (const box of await leadSheet(page).getByRole('checkbox').all()) {
    await expect(button(page, 'Send Request')).toBeDisabled();
    // Beside its links.
    await box.click({ position: { x: 10, y: 10 } });
  }
}

async function writeComment(page: Page, text: string) {
  await wizard(page).getByRole('radiogroup', { name: 'Accessibility' }).getByRole('radio', { name: '5/5' }).click();
  await button(page, 'Next').click();
  await wizard(page)
    .getByPlaceholder(/Describe your experience/)
    .fill(text);
  await expect(button(page, 'Complete')).toBeDisabled();
  await wizard(page)
    .getByRole('checkbox', { name: /^I certify/ })
    .click();
}

test('a visitor who found an agent at the foot of Home sees their request at its top', async ({ app, page }) => {
  await app.open();
  const home = page.getByTestId('home');
  await agentCards(home).first().click();
  await button(page, 'Consultancy Request').click();
  await fillLead(page);
  await button(page, 'Send Request').click();
  await expect(requestCards(home)).toBeInViewport({ timeout: 10_000 });
});

test('a visitor contacts an agent, and follows the request in the list', async ({ app, page, sandbox }) => {
  await openAgent(app, agent);
  // None of her regions is mainly commercial.
  await page.getByRole('radio', { name: 'Commercial' }).click();
  await button(page, 'Consultancy Request').click();
  await expect(leadSheet(page)).toContainText('our team and agent will contact you');
  await fillLead(page);
  // On a narrow phone, the "required" mark would cover the last digit.
  await expect(field(page, 'Phone').locator('..')).not.toContainText('✲');
  await button(page, 'Send Request').click();

  await expect(leadSheet(page)).toBeHidden();
  expect(lastBody(sandbox, '/consultancy')).toEqual({
    description: '',
    language: 2,
    url: 'mobile_agents',
    phone: '+905321112233',
    name: 'Ayşe Nur',
    surname: 'Demir',
    fingerPrint: 'simulated-visitor',
    geoInfo: null,
    permissions: [140, 150, 160],
    consultancySourceUserId: agent.id,
  });
  await openRequests(page);
  await expect(requestCards(requestList(page))).toContainText('Selin Karaca', { timeout: 10_000 });
  expect(sandbox.sockets.joined()).toEqual(['simulated-visitor_mobile']);

  // The drawer has stayed open beneath.
  await button(page, 'Back').click();
  await button(page, 'Home').click();
  await openSignIn(page);
  await signIn(page, owner);
  await signOutThroughSettings(page);
  await expect((await openDrawer(page)).getByRole('button', { name: 'Requests, 1' })).toBeVisible();
});

test('a lead and its success outlast a link; unconfirmed it stays open, and refused it closes and keeps its note', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error saving seller lead/);
  await openAgents(app, samplePlace('kadikoy', Level.County));
  await button(page, 'Find Agent').click();
  const note = leadSheet(page).getByPlaceholder(/Anything you would like us to know/);
  await note.fill('A flat in Moda');
  await fillLead(page);

  await device.emit('link', 'tavorin://en/blog');
  await expect(leadSheet(page)).toBeHidden();
  await shownButton(page, 'Back').last().click();

  sandbox.fail('/consultancy', 504, { times: 1 });
  await button(page, 'Send Request').click();
  await expect(page.getByText(GENERAL_ERROR)).toBeAttached();
  const accept = sandbox.answer('/consultancy', { value: false });
  await button(page, 'Send Request').click();
  await expect(leadSheet(page)).toBeHidden();
  expect(lastBody(sandbox, '/consultancy')).toMatchObject({ url: 'mobile_agentList', description: 'A flat in Moda' });

  await button(page, 'Find Agent').click();
  await expect(note).toHaveValue('A flat in Moda');
  await expect(field(page, 'Name')).toBeEmpty();

  accept();
  await fillLead(page);
  const answer = sandbox.fail('/consultancy', 'stall', { times: 1 });
  await button(page, 'Send Request').click();
  await device.emit('link', 'tavorin://en/blog');
  await expect(leadSheet(page)).toBeHidden();
  answer();
  await page.waitForTimeout(1500);
  await shownButton(page, 'Back').last().click();
  await expect(leadSheet(page).getByRole('img', { name: 'Ok' })).toBeVisible();
});

test("the owner's card follows the agent's steps, and the owner rates the sale", async ({
  app,
  page,
  otherApp,
  sandbox,
}) => {
  test.slow();
  await Promise.all([app.open({ as: owner }), otherApp.open({ as: agent })]);
  await Promise.all([openRequests(page), openRequests(otherApp.page)]);
  const [owners, agents] = [
    requestCard(page, sampleRequests.offered),
    requestCard(otherApp.page, sampleRequests.offered),
  ];
  const bothHaveJoined = () => expect.poll(() => sandbox.sockets.joined()).toHaveLength(2);
  await bothHaveJoined();

  await confirmOn(agents, 'Accept');
  await expect(otherApp.page.getByText('Consultancy request accepted')).toBeVisible();
  await expect(owners).toContainText('50%');
  await confirmOn(agents, 'Contacted');
  await expect(owners.getByTestId('consultancy-badge')).toHaveText('Follow Up');

  sandbox.sockets.disconnectAll();
  await bothHaveJoined();
  await confirmOn(agents, 'Authorized');
  await expect(owners).toContainText('75%');

  await agents.getByRole('button', { name: 'Complete' }).click();
  const sheet = closureSheet(otherApp.page);
  await chooseOption(sheet, 'How Did It Close?', 'Deal Won/Successful');
  await chooseOption(sheet, 'Closure Reason', 'Completed the sale');
  await expect(sheet.getByRole('button', { name: 'Ok' })).toBeDisabled();
  await setNumber(sheet, 'Realized Value (₺)', 2_500_000);
  await sheet.getByRole('button', { name: 'Ok' }).click();
  await expect(owners).toContainText('Request concluded');
  expect(lastBody(sandbox, '/consultancy/setconsultancystatusclosed')).toEqual({
    id: { value: sampleRequests.offered },
    status: 50,
    closureReason: 10,
    note: '',
    currency: expect.any(Number),
    closurePrice: 2_500_000,
  });

  await confirmOn(owners, 'Rate your agent', 'Continue');
  await writeComment(page, 'Sold within a month.');
  await expect(wizard(page).getByRole('img', { name: /^5(\.0)?\/5$/ })).toBeVisible();
  await button(page, 'Complete').click();
  await expect(wizard(page)).toBeHidden();
  expect(lastBody(sandbox, '/usercomments/post')).toMatchObject({
    creatorName: owner.name,
    consultancyId: sampleRequests.offered,
    isCustomer: false,
    displayPersonalInfo: true,
    scores: [20, 30, 40, 50, 60, 70, 80, 10].map((scoreTypeId, index) => ({
      scoreTypeId,
      score: index < 6 ? 0 : 5,
    })),
  });
  await showAgentTab(page, 'Comments');
  await expect(agentComments(page).filter({ hasText: 'Sold within a month.' })).toContainText(
    "hasn't been approved yet",
  );
});

test('a small phone shows the whole name of who is on the other side', async ({ app, page }) => {
  await page.setViewportSize({ width: 360, height: 700 });
  await app.open({ as: owner });
  await openRequests(page);
  const name = requestCard(page, sampleRequests.offered).getByText('Selin Karaca');
  expect(await name.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test.describe('on Android', () => {
  test.use(devices.androidPhone);

  test('the owner cancels a waiting request with a note, unless the service says no', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open({ as: owner });
    await openRequests(page);
    const [card, alert] = [requestCard(page, sampleRequests.awaiting), page.getByRole('alertdialog')];

    sandbox.answer('/consultancy/cancelconsultancy', { value: false }, { times: 1 });
    await confirmOn(card, 'Cancel Request', 'Cancel Request');
    await expect(alert).toContainText('cannot be closed at this stage');
    await alert.getByRole('button').click();

    await card.getByRole('button', { name: 'Cancel Request' }).click();
    await alert.getByRole('textbox').fill('Sold it myself');
    sandbox.fail('/consultancy/cancelconsultancy', { delay: 1500 });
    await alert.getByRole('button', { name: 'Cancel Request' }).click();
    await expect(card.getByRole('button', { name: 'Cancel Request' })).toBeDisabled();
    await expect(card.getByTestId('consultancy-badge')).toHaveText('Cancelled');
    expect(lastBody(sandbox, '/consultancy/cancelconsultancy')).toMatchObject({ note: 'Sold it myself' });
  });
});

test('after a step the cards stay in sight, and wait with the next until the lists have been read again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: agent });
  await openRequests(page);
  const terminate = requestCard(page, sampleRequests.contacted).getByRole('button', { name: 'Terminate' });
  await expect(terminate).toBeEnabled();
  const answer = sandbox.fail('/consultancy/getuseractiveconsultancies', 'stall');
  await confirmOn(requestCard(page, sampleRequests.offered), 'Accept');
  await expect(terminate).toBeDisabled();
  answer();
  await expect(terminate).toBeEnabled();
  await expect(requestCard(page, sampleRequests.offered).getByRole('button', { name: 'Contacted' })).toBeEnabled();
});

test('a rating that was left is not begun again from a card that is older than it', async ({ app, page, sandbox }) => {
  await app.open({ as: owner });
  await openRequests(page);
  const rate = requestCard(page, sampleRequests.sold).getByRole('button', { name: 'Rate your agent' });
  await confirmOn(requestCard(page, sampleRequests.sold), 'Rate your agent', 'Continue');
  const answer = sandbox.fail('/consultancy/getuseractiveconsultancies', 'stall');
  await wizard(page).getByRole('button', { name: 'Close' }).click();
  await shownButton(page, 'Back').last().click();
  await expect(rate).toBeDisabled();
  answer();
  await expect(rate).toHaveCount(0);
});

test('a closure that is never answered shuts nobody in, and keeps what was chosen', async ({ app, page, sandbox }) => {
  await app.open({ as: agent });
  await openRequests(page);
  await requestCard(page, sampleRequests.contacted).getByRole('button', { name: 'Terminate' }).click();
  const sheet = closureSheet(page);
  await chooseOption(sheet, 'How Did It Close?', 'Deal Lost/Unsuccessfully');
  await chooseOption(sheet, 'Closure Reason', 'Client could not be reached');
  sandbox.fail('/consultancy/setconsultancystatusclosed', 'stall');
  await sheet.getByRole('button', { name: 'Ok' }).click();
  await expect.poll(() => sandbox.requestsTo('/consultancy/setconsultancystatusclosed')).toHaveLength(1);
  await sheet.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(sheet).toBeHidden();
  await requestCard(page, sampleRequests.contacted).getByRole('button', { name: 'Terminate' }).click();
  await expect(sheet.getByText('Client could not be reached')).toBeVisible();
});

test('a closure that the service does not confirm can be sent again', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource/, /Error closing consultancy/);
  await app.open({ as: agent });
  await openRequests(page);
  await requestCard(page, sampleRequests.contacted).getByRole('button', { name: 'Terminate' }).click();
  const sheet = closureSheet(page);
  await chooseOption(sheet, 'How Did It Close?', 'Deal Lost/Unsuccessfully');
  await expect(sheet.getByRole('button', { name: 'Ok' })).toBeDisabled();
  await chooseOption(sheet, 'Closure Reason', 'Client could not be reached');

  sandbox.fail('/consultancy/setconsultancystatusclosed', 502, { times: 1 });
  await sheet.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByText('Failed to close consultancy request')).toBeAttached();
  await sheet.getByRole('button', { name: 'Ok' }).click();
  await expect(requestCard(page, sampleRequests.contacted)).toContainText('Request closed/canceled.');
});

test('a pull on Home brings the requests that could not be read, and a failed one keeps them', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  const LIST = '/consultancy/getuseractiveconsultancies';
  const home = page.getByTestId('home');
  const tryAgain = home.getByRole('button', { name: 'Try Again' });
  const mend = sandbox.fail(LIST, 502);
  await app.open({ as: owner });
  // The app reads them again by itself once it knows the visitor.
  await expect.poll(() => sandbox.requestsTo(LIST).at(-1)?.query.fingerPrint).toBeTruthy();
  await loadingEnds(page);
  await expect(tryAgain).toBeVisible();

  mend();
  await dragBy(home.getByText(GENERAL_ERROR), 0, 250);
  await expect(requestCards(home)).toHaveCount(1);
  await loadingEnds(page);
  sandbox.fail(LIST, 502);
  await dragBy(requestCards(home), 0, 250);
  await expect(tryAgain).toBeVisible();
  await expect(requestCards(home)).toHaveCount(1);
});

/** Opens the app for an agent who has no requests, and then gives them one. */
async function receiveFirstRequest(app: App, page: Page, sandbox: Sandbox): Promise<void> {
  const requests = sandbox.state(consultanciesStore);
  const [first] = requests.splice(0);
  await app.open({ as: agent });
  await expect(page.getByTestId('drawer')).toContainText('Ilvar History');
  await loadingEnds(page);

  if (first) requests.push(first);
}

test("an agent's first request shows as they come back to the app", async ({ app, page, sandbox }) => {
  await receiveFirstRequest(app, page, sandbox);
  await page.clock.setSystemTime(Date.now() + 5 * 60_000);
  await returnToForeground(page);
  await expect(requestCards(page.getByTestId('home'))).toHaveCount(1);
  await expect.poll(() => sandbox.sockets.joined()).toEqual([`${agent.id}_mobile`]);
});

test("an agent's first request shows once its push has been pressed", async ({ app, page, sandbox, device }) => {
  await receiveFirstRequest(app, page, sandbox);
  const customParams = Object.entries({ Id: '1', Key: '80', Value: 'first' }).map(([key, value]) => ({ key, value }));
  await device.emit('pushPress', { customParams });
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/en\/lead\/first/);
  await expect(requestCards(page.getByTestId('home'))).toHaveCount(1);
});

test('signing out forgets the requests and hangs up', async ({ app, page, sandbox }) => {
  await app.open({ as: owner });
  await expect.poll(() => sandbox.sockets.joined()).toEqual([`${owner.id}_mobile`]);
  await signOutThroughSettings(page);
  await expect.poll(() => sandbox.sockets.joined()).toEqual([]);
  await expect((await openDrawer(page)).getByRole('button', { name: /^Requests/ })).toBeHidden();
});

test.describe("rating from an agent's page", () => {
  test('of several requests one is picked, and an open one asks about the deal', async ({ app, page, sandbox }) => {
    const sold = sandbox.state(consultanciesStore).find(({ id }) => id === sampleRequests.sold);
    for (const offer of sold?.offers ?? []) offer.agentId = agent.id;
    await openAgent(app, agent, { as: owner });
    await pressDialAction(page, 'Rate Your Agent');
    await wizard(page)
      .getByRole('button', { name: /^48201/ })
      .click();
    await expect(wizard(page)).toContainText('Has a sale or rental transaction occurred');
    await button(page, 'Yes').click();
    await writeComment(page, 'Very helpful.');
    await button(page, 'Complete').click();
    await expect
      .poll(() => lastBody(sandbox, '/usercomments/post'))
      .toMatchObject({ consultancyId: 1, isCustomer: true });
  });

  test('a failed look-up says so and asks the question, and a failed comment keeps its text', async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    expectErrors(/Failed to load resource/, /Error posting agent comment/);
    sandbox.fail('/consultancy/getconsultancyidsbyagentidandownerinfo', 500);
    await openAgent(app, agent);
    await pressDialAction(page, 'Rate Your Agent');
    await expect(wizard(page)).toContainText('get service from Selin Karaca?');
    await expect(button(page, 'Try Again')).toBeVisible();
    await button(page, 'Yes').click();
    await button(page, 'No').click();
    await writeComment(page, 'Never called back.');

    sandbox.fail('/usercomments/post', 504, { times: 1 });
    await button(page, 'Complete').click();
    await expect(page.getByText(GENERAL_ERROR)).toBeVisible();
    sandbox.fail('/usercomments/post', { status: 400, body: { detail: 'Brokers can not comment.' } }, { times: 1 });
    await button(page, 'Complete').click();
    await expect(page.getByText(/you cannot rate other agents/)).toBeVisible();
    await button(page, 'Complete').click();
    await expect(wizard(page)).toBeHidden();
    expect(lastBody(sandbox, '/usercomments/post')).toMatchObject({
      text: 'Never called back.',
      consultancyId: null,
      creatorName: '',
    });
  });
});
