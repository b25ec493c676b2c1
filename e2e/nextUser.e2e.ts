import type { Page } from '@playwright/test';
import { contactsOf } from '@sandbox/data/contacts';
import { sampleListing } from '@sandbox/data/listings';
import { assistantStore } from '@sandbox/routes/assistant';
import type { App } from './support/app';
import { answers, ask, chatInput } from './support/assistant';
import { endSignIn, openSignIn, signIn, submitPassword } from './support/auth';
import { agendaOf, dayFromToday, deviceEvent } from './support/calendar';
import { contactsAllowed, sheet } from './support/contacts';
import { contactDetail, hubTab, openContact, openHub, searchDirectory } from './support/crm';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, mainTabs, openDrawer } from './support/frame';
import { listingLink } from './support/listings';
import { pendingReminders } from './support/reminders';
import { loadingEnds, pendingRequests } from './support/screens';
import { openSearch, searchBar, searchForPlace, searchModal } from './support/search';
import { shownButton, signOutThroughSettings } from './support/settings';
import { expectValuation } from './support/valuationDetail';

const { agent, admin } = sampleAccounts;

const hers = {
  email: agent.email,
  valuation: 'Bahariye Flat',
  /** Followed, but not in the device's address book. */
  contact: 'Hakan Tunç',
  alert: '3+1 near Ferry',
  favorites: 'For the Demir family',
  notification: 'A client has commented on your profile.',
  question: 'Can my client afford Bebek',
  draft: 'And if he sells the boat',
  address: 'Lale Sokak 7',
  code: '5550123456',
  earlierSearch: 'An earlier search of hers',
  note: 'Would take less',
};

const historyKeys = ['city', 'coordinate', 'investNo', 'parcel', 'peer', 'uavt'].map((tab) => `${tab}SearchLogs`);
const earlierSearches = {
  ...Object.fromEntries(
    historyKeys.map((key) => [key, JSON.stringify([{ id: 1, item: { name: hers.earlierSearch } }])]),
  ),
  lastParcel: JSON.stringify({ Block: hers.earlierSearch }),
};

const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const investmentKinds = (page: Page) => page.getByTestId('investments').getByRole('tab');
const goBack = (page: Page) => shownButton(page, 'Back').last().click();
const openFromDrawer = async (page: Page, name: string) =>
  (await openDrawer(page)).getByRole('button', { name }).click();

/** Looks at hidden screens too, at what the fields hold, and at all that the app has stored. */
async function expectNothingOfHers(page: Page) {
  const everything = () =>
    page.evaluate(() =>
      [
        document.body.textContent,
        ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
        ...Object.entries(localStorage).filter(([key]) => key.startsWith('store:')),
      ].join(),
    );
  const findsIn = (text: string) => Object.values(hers).filter((trace) => text.includes(trace));
  await expect.poll(async () => findsIn(await everything())).toEqual([]);
}

test('a user who comes back finds her searches, and the next one meets nothing of hers', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  test.setTimeout(240_000);
  sandbox.state(assistantStore).wordMs = 5;
  await app.open({
    as: agent,
    device: agendaOf(deviceEvent('Viewing', [dayFromToday(1), '11:00', '12:00'], { alarms: [30] })),
    storage: { ...earlierSearches, pushNotificationsDisabled: 'true' },
  });

  await test.step('the agent uses the app', async () => {
    await expect(shown(page, hers.alert)).toBeVisible();
    await mainTab(page, 'Valuations').click();
    await expect(shown(page, hers.valuation)).toBeVisible();

    await mainTabs(page).nth(3).click();
    await investmentKinds(page).nth(1).click();

    await mainTab(page, 'CRM').click();
    await hubTab(page, 'contact').click();
    await searchDirectory(page, hers.contact, 1);
    await openContact(page, hers.contact);
    await goBack(page);

    for (const [row, text] of [
      ['Notifications', hers.notification],
      ['Favorites', hers.favorites],
    ] as const) {
      await mainTab(page, 'Home').click();
      await openFromDrawer(page, row);
      await expect(shown(page, text)).toBeVisible();
      await goBack(page);
      await page.getByTestId('drawer').getByRole('button').first().click();
    }

    const modal = await openSearch(page, 'Code');
    await modal.getByRole('textbox').fill(hers.code);
    await modal.getByRole('tab', { name: 'Address' }).click();
    await modal.getByRole('textbox', { name: 'Address' }).fill(hers.valuation);
    await modal.getByRole('button', { name: hers.valuation }).click();
    await expectValuation(page, hers.valuation);
    await goBack(page);
    await searchForPlace(page, `${hers.address}, Caferağa`);

    await mainTab(page, 'Ilvar').click();
    await ask(page, hers.question);
    await expect(answers(page)).toHaveCount(1);
    await chatInput(page).fill(hers.draft);
  });

  await test.step('she signs out and comes back', async () => {
    await signOutThroughSettings(page);
    expect((await device.read('push')).userPermission).toBe(false);
    await openSignIn(page);
    await signIn(page, agent);
    await expect.poll(async () => (await device.read('push')).userPermission).toBe(true);
    await expect(searchBar(page)).toContainText(hers.address);
    expect(await pendingReminders(app)).toEqual([]);
    const modal = await openSearch(page, 'Address');
    await expect(modal.getByRole('button', { name: hers.valuation })).toBeVisible();
    await modal.getByRole('button', { name: 'Cancel' }).click();
  });

  await test.step('somebody else signs in', async () => {
    await signOutThroughSettings(page);
    await openSignIn(page);
    await signIn(page, admin);
    await expect(searchBar(page)).toHaveText(/İstanbul, Kadıköy, Caferağa/);
    await expectNothingOfHers(page);
    expect(JSON.stringify(await device.read('shortcuts'))).not.toContain(hers.valuation);
    expect(await pendingReminders(app)).toEqual([]);
  });

  await test.step('every tab', async () => {
    for (const tab of await mainTabs(page).all()) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
      await expectNothingOfHers(page);
    }
    for (const list of ['agenda', 'contact', 'alert', 'summary'] as const) {
      await hubTab(page, list).click();
      await expect(hubTab(page, list)).toHaveAttribute('aria-selected', 'true');
      await expectNothingOfHers(page);
    }
    await mainTabs(page).nth(3).click();
    await expect(investmentKinds(page).first()).toHaveAttribute('aria-selected', 'true');
  });

  await test.step('every search', async () => {
    await mainTab(page, 'Home').click();
    await openSearch(page, 'Address');
    for (const tab of await searchModal(page).getByRole('tab').all()) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
      await expectNothingOfHers(page);
    }
    await searchModal(page).getByRole('button', { name: 'Cancel' }).click();
  });

  await test.step('the lists and sheets', async () => {
    for (const row of ['Notifications', 'Favorites']) {
      await openFromDrawer(page, row);
      await expect(shownButton(page, 'Back')).toBeVisible();
      await expectNothingOfHers(page);
      await goBack(page);
      await page.getByTestId('drawer').getByRole('button').first().click();
    }

    await openFromDrawer(page, 'Ilvar History');
    await expect(sheet(page, 'Ilvar History')).toContainText('Rental yields in Kadıköy');
    await expectNothingOfHers(page);
    await sheet(page, 'Ilvar History').getByRole('button', { name: 'Close' }).click();

    await device.emit('link', listingLink(sampleListing()));
    await shownButton(page, 'Add Favorite').click();
    await expect(sheet(page, 'Add Favorite')).toContainText('My Favorites');
    await expectNothingOfHers(page);
  });
});

test('a note that could not be sent waits for the user who comes back, and goes when another one signs in', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /updateContact/);
  const savedNote = () => contactsOf(sandbox.state, agent.id).find(({ Name }) => Name === 'Hakan')?.Note;
  const note = page.getByRole('textbox', { name: 'Notes' });
  const status = contactDetail(page).getByRole('status');

  async function writeAndSignOut(text: string) {
    const mend = sandbox.fail('/Contacts/Update', 500);
    await mainTab(page, 'CRM').click();
    await hubTab(page, 'contact').click();
    await searchDirectory(page, hers.contact, 1);
    await openContact(page, hers.contact);
    await note.fill(text);
    await expect.poll(() => device.stored('unsentNotes')).toContain(text);
    await expect(status).toContainText('Waiting');
    await goBack(page);
    await mainTab(page, 'Home').click();
    await signOutThroughSettings(page);
    mend();
    await openSignIn(page);
  }

  await app.open({ as: agent, device: contactsAllowed });
  await writeAndSignOut('Has the key');
  await signIn(page, agent);
  await expect.poll(savedNote).toBe('Has the key');

  await writeAndSignOut(hers.note);
  await signIn(page, admin);
  await expectNothingOfHers(page);
  expect(savedNote()).toBe('Has the key');
});

/** Its refresh token has expired too, so the app learns of the end without asking the service. */
async function runOut({ page, device }: App) {
  await page.evaluate(() => {
    const { secure } = window.simulator.shelves;
    const past = '2020-01-01T00:00:00';
    const pair = {
      ...JSON.parse(secure.get('token') ?? ''),
      accessTokenExpiration: past,
      refreshTokenExpiration: past,
    };
    secure.set('token', JSON.stringify(pair));
  });
  await device.emit('link', 'tavorin://en/agents/turkey/istanbul/x');
  await expect.poll(() => device.stored('token', 'secure')).toBeNull();
}

for (const [course, leave] of [
  ['she signs out', (app: App) => signOutThroughSettings(app.page)],
  ['her sign-in runs out', runOut],
] as const) {
  test(`nothing of hers is left when ${course} at any of the tabs while it loads`, async ({ app, page, sandbox }) => {
    test.setTimeout(300_000);
    const pending = pendingRequests(page);
    await app.open({ device: contactsAllowed });

    for (const tab of ['Home', 'Valuations', 'Ilvar', 'Investment', 'Analysis', 'Agents', 'CRM']) {
      await test.step(tab, async () => {
        await expect.poll(() => pending.size).toBe(0);
        const answer = sandbox.fail(/^(?!.*\/(auth|users\/me))/i, 'stall');
        await openSignIn(page);
        await submitPassword(page, agent);
        await mainTab(page, tab).click();
        if (tab === 'Ilvar') await ask(page, hers.question);
        await expect.poll(() => pending.size).toBeGreaterThan(0);

        await leave(app);
        answer();
        await expect(mainTabs(page)).toHaveCount(6);
        await expect.poll(() => pending.size).toBe(0);
        await expectNothingOfHers(page);
      });
    }
    for (const tab of await mainTabs(page).all()) {
      await tab.click();
      await loadingEnds(page);
      await expectNothingOfHers(page);
    }
  });
}

test("a client's page goes with the sign-in that the service ends, and comes back with the next", async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  await openHub(app, 'contact', { as: agent, device: contactsAllowed });
  await openContact(page, hers.contact);

  await endSignIn(app, sandbox);
  await expect(page.getByText('Sign in to continue.')).toBeVisible();
  await expectNothingOfHers(page);
  await page.screenshot({ path: test.info().outputPath('offer.png') });

  await shownButton(page, 'Sign In').click();
  await submitPassword(page, agent);
  await expect(contactDetail(page).getByRole('heading', { name: hers.contact })).toBeVisible();
});
