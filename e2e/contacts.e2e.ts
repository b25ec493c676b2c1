import type { Page } from '@playwright/test';
import { contactsOf, contactsStore, sharedListsStore } from '@sandbox/data/contacts';
import { type Sandbox, samplePoints } from '@sandbox/index';
import { goToAlertStep, openAlerts, startAlert } from './support/alerts';
import { analysisList } from './support/analysis';
import type { App, LaunchOptions } from './support/app';
import {
  acceptConsent,
  contactsAllowed,
  numberedEntries,
  pickContacts,
  saveContactForm,
  sheet,
} from './support/contacts';
import { selectField } from './support/controls';
import {
  contactCard,
  contactCards,
  contactDetail,
  contactTab,
  hub,
  hubTab,
  openContact,
  openHub,
  searchDirectory,
} from './support/crm';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, openDrawer, returnToForeground } from './support/frame';
import { dragBy } from './support/gestures';
import { listingCards, openComparables, pressCardAction } from './support/listings';
import { screenInFront } from './support/screens';
import { openValuation, valueCard } from './support/valuationDetail';
import { sampleProperty } from './support/valuationEntry';

const { agent, admin } = sampleAccounts;

const controlsOf = (page: Page) => ({
  press: (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click(),
  box: (name: string) => page.getByRole('checkbox', { name, exact: true }),
  card: (name: string) => contactCard(page, name),
});

async function open(app: App, options: LaunchOptions = {}) {
  await openHub(app, 'contact', { as: agent, device: contactsAllowed, ...options });
  return controlsOf(app.page);
}

const expectDetailOf = (page: Page, name: string) =>
  expect(contactDetail(page).getByRole('heading', { name })).toBeVisible();

const bodiesTo = (sandbox: Sandbox, path: string) => sandbox.requestsTo(path).map(({ body }) => body);
const idOf = (sandbox: Sandbox, name: string) =>
  contactsOf(sandbox.state, agent.id).find(({ Name }) => Name === name)?.Id;

test.describe('the directory', () => {
  test('with access and the consent, 250 ticked contacts go out in three requests under the overlay', async ({
    app,
    page,
    sandbox,
    device,
  }) => {
    const entries = numberedEntries(250);
    const { press, box, card } = await open(app, { as: admin, device: { addressBook: { entries } } });
    await press('Grant Access');
    await expect(card('Person 00001')).toBeVisible();

    await press('Follow');
    await box('Select All').click();
    await press('Save');
    await expect(page.locator('iframe')).toHaveAttribute('src', /\/en\/directory-transfer\?device=mobile&theme=light$/);
    await press('Close');
    await expect(box('Person 00001')).not.toBeChecked();
    expect(sandbox.requestsTo('/contactsAddRange')).toEqual([]);

    await box('Select All').click();
    await press('Save');
    await acceptConsent(page);
    await expect(page.getByText('250 / 250 contacts processed')).toBeVisible();
    await expect(card('Person 00001').getByTestId('follow-mark')).toBeVisible();
    expect(bodiesTo(sandbox, '/contactsAddRange')).toMatchObject([{ length: 100 }, { length: 100 }, { length: 50 }]);
    expect((await device.read('addressBook')).entries).toEqual(entries);
  });

  test('select-all reaches only the rows shown; cancelling and "No" send nothing; a chunk may fail or hang', async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    const { press, box, card } = await open(app);
    await press('Follow');
    await box('Select All').click();
    await press('Cancel');

    await press('Follow');
    await box('Elif Şahin').click();
    await press('Save');
    await expect(page.getByRole('alertdialog')).toContainText('Unfollowing a person');
    await press('No');
    await expect(card('Elif').getByTestId('follow-mark')).toBeVisible();

    expectErrors(/Failed to load resource/, /Sync operation completed with errors/);
    const mend = sandbox.fail('/contactsDeleteRange', 502);
    await searchDirectory(page, 'in', 3);
    await press('Follow');
    await box('Select All').click();
    await box('Elif Şahin').click();
    await press('Save');
    await press('Yes');
    await expect(page.getByText('Error updating contacts')).toBeVisible();
    expect(bodiesTo(sandbox, '/contactsAddRange')).toMatchObject([
      [{ Name: '7/24 Çilingir' }, { Name: 'Aylin', RecordId: 'device-9' }],
    ]);
    expect(bodiesTo(sandbox, '/contactsDeleteRange')).toEqual([
      [{ UserId: agent.id, ContactId: idOf(sandbox, 'Elif') }],
    ]);

    mend();
    sandbox.fail('/contactsDeleteRange', 'stall');
    await press('Follow');
    await box('Elif Şahin').click();
    await press('Save');
    await press('Yes');
    await expect(page.getByText('0 / 1 contacts processed')).toBeVisible();
    await press('Cancel');
    await press('Follow');
    await expect(box('Elif Şahin')).toBeChecked();
  });

  test('Save stays in reach while people are ticked far down the list', async ({ app, page }) => {
    const { press, box, card } = await open(app);
    const save = page.getByRole('button', { name: 'Save', exact: true });
    await press('Follow');
    await page.mouse.move(150, 500);
    await page.mouse.wheel(0, 600);
    await expect(box('Ahmet Demir')).not.toBeInViewport();
    await box('Emma Walker').click();
    await expect(save).toBeInViewport({ ratio: 1 });
    await save.click();
    await expect(card('Emma').getByTestId('follow-mark')).toBeVisible();
    await expect(page.getByTestId('hub-controls')).toHaveCSS('height', '0px');
  });

  test('a refusal leads to the settings', async ({ app, page, device }) => {
    const { press } = await open(app, { device: { permissionAnswers: { contacts: 'denied' } } });
    await press('Grant Access');
    await expect(page.getByText('Permission Denied')).toBeVisible();
    await press('Open Settings');

    await expect(hub(page).getByText('Unlock CRM Features')).toBeVisible();
    await expect
      .poll(async () => [...(await device.callsTo('links.open')), ...(await device.callsTo('links.openSettings'))])
      .toHaveLength(1);

    await device.write('permissions', { contacts: 'granted' });
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(contactCard(page, 'Elif')).toBeVisible();
  });

  test('a notification narrows it to the contacts that it matched, whatever was searched for before', async ({
    app,
    page,
  }) => {
    await open(app);
    await searchDirectory(page, 'Zeynep', 1);
    await hubTab(page, 'agenda').click();
    await (await openDrawer(page)).getByRole('button', { name: /^Notifications/ }).click();
    await page.getByText('Three of your contacts have published listings.').click();
    await expect(contactCards(page)).toHaveCount(3);
    await expect(hub(page).getByRole('searchbox')).toHaveCount(0);

    await hub(page).getByRole('button', { name: 'Remove Filter' }).click();
    await expect(contactCard(page, 'Zeynep')).toBeVisible();
  });

  test('shows a client whom another device has taken in, as soon as the user comes back', async ({
    app,
    page,
    sandbox,
  }) => {
    await open(app);
    await searchDirectory(page, 'Nil Su', 0);
    const client = { Id: 9001, UserId: agent.id, Name: 'Nil', Surname: 'Su', Phone1: '+905559990011' };
    sandbox.state(contactsStore).contacts.push(client);
    await page.clock.setSystemTime(Date.now() + 5 * 60_000);
    await returnToForeground(page);
    await expect(contactCard(page, 'Nil Su')).toBeVisible();
  });

  test('asks a visitor who wants to add a contact to sign in first', async ({ app, page }) => {
    await app.open({ link: 'tavorin://en/solutions/agents', device: contactsAllowed });
    await hubTab(page, 'contact').click();
    await controlsOf(page).press('Add Contact');
    await expect.poll(() => screenInFront(page)).toBe('Login');
  });
});

test('a followed number written another way is recognised, and the contact created anyway can be edited and deleted', async ({
  app,
  page,
  device,
  sandbox,
}) => {
  const { press } = await open(app, { language: 'en' });
  const before = (await device.read('addressBook')).entries;
  await press('Add Contact');
  await saveContactForm(page, { Name: 'Nil' });
  await expect(page.getByText('Phone number is required')).toBeVisible();

  await saveContactForm(page, { 'Last Name': 'Su', Phone: '+90 (533) 420-22-02' });
  await expect(page.getByRole('alertdialog')).toContainText('already exists: Elif Şahin');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await page.getByText('Error saving contact').count()).toBe(0);

  await saveContactForm(page, {});
  await press('Create Anyway');
  await expectDetailOf(page, 'Nil Su');
  const lastEntry = async () => (await device.read('addressBook')).entries.at(-1);
  expect(await lastEntry()).toMatchObject({
    givenName: 'Nil',
    phoneNumbers: [{ label: 'mobile', number: '+905334202202' }],
  });

  await press('Edit Contact');
  await saveContactForm(page, { 'E-mail': 'nil@example.com' });
  await expect(sheet(page, 'Edit Contact')).toBeHidden();
  await expect(page.getByRole('link', { name: 'E-mail: nil@example.com' })).toBeVisible();
  expect(await lastEntry()).toMatchObject({
    phoneNumbers: { length: 1 },
    emailAddresses: [{ email: 'nil@example.com' }],
  });

  await press('Edit Contact');
  await press('Delete');
  await expect(page.getByRole('alertdialog')).toContainText('will delete notes, shared portfolios');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Contact deleted successfully')).toBeVisible();
  await expect(contactDetail(page)).toHaveCount(0);
  expect((await device.read('addressBook')).entries).toEqual(before);
  expect(idOf(sandbox, 'Nil')).toBeUndefined();
});

test('a small phone shows a whole mobile number', async ({ app, page }) => {
  await page.setViewportSize({ width: 360, height: 700 });
  const { press } = await open(app, { language: 'en' });
  await press('Add Contact');
  const phone = sheet(page, 'Add Contact').getByRole('textbox', { name: 'Phone', exact: true });
  await phone.fill('+90 505 680 88 60');
  expect(await phone.evaluate((field) => field.scrollWidth - field.clientWidth)).toBe(0);
});

test('a form that closes while it is sent asks nothing late, and has its text again when nothing was saved', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /ContactService: createContact failed/);
  const { press, card } = await open(app);
  // Who is only followed: the list that is stalled below must not be the first one.
  await expect(card('Hakan Tunç')).toBeVisible();
  const form = sheet(page, 'Add Contact');
  sandbox.fail('/contactsAddRange', 500);
  async function closeWhileSending(fields: Parameters<typeof saveContactForm>[1]) {
    const answer = sandbox.fail(`/contacts/${agent.id}`, 'stall', { times: 1 });
    await saveContactForm(page, fields);
    await form.getByRole('button', { name: 'Close' }).click();
    await expect(form).toBeHidden();
    answer();
  }

  await press('Add Contact');
  await closeWhileSending({ Name: 'Nil', Phone: '+90 533 420 22 02' });
  await expect(page.getByText(/already exists: Elif Şahin/)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();

  await press('Add Contact');
  await expect(form.getByRole('textbox', { name: 'Name', exact: true })).toHaveValue('Nil');
  await closeWhileSending({ Phone: '+905559990011' });
  await expect(page.getByText('Error saving contact')).toBeVisible();
  await press('Add Contact');
  await expect(form.getByRole('textbox', { name: 'Name', exact: true })).toHaveValue('Nil');
});

test.describe('the picker', () => {
  test('follows a contact of the address book before choosing it, and comes back with one that it created', async ({
    app,
    page,
    sandbox,
  }) => {
    const { press } = controlsOf(page);
    await openAlerts(app, { as: agent, device: { ...contactsAllowed, position: samplePoints.kadikoy } });
    await startAlert(page);
    await press('My location');
    await expect(page.getByTestId('point-information')).toBeVisible();
    await goToAlertStep(page, 5);
    await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
    await press('Add Contact');
    await saveContactForm(page, { Name: 'Nil', Phone: '+905559990011' });
    await expect(sheet(page, 'Select Contacts').getByText('1 contact(s) selected')).toBeVisible();
    await sheet(page, 'Select Contacts').getByRole('searchbox').fill('defne');
    await page.getByRole('checkbox', { name: 'Defne Polat' }).click();
    await expect(page.getByRole('checkbox', { name: 'Defne Polat' })).toBeChecked();
    expect(idOf(sandbox, 'Defne')).toBeGreaterThan(0);

    await press('Close');
    await expect(sheet(page, 'Select Contacts')).toBeHidden();
    await press('Remove: Nil');
    await expect(page.getByText('1 contact(s) selected')).toBeVisible();
    await page.getByRole('combobox', { name: 'Related Contact(s)' }).click({ position: { x: 100, y: 20 } });
    await sheet(page, 'Select Contacts').getByRole('button', { name: 'Defne Polat', exact: true }).click();
    await expectDetailOf(page, 'Defne Polat');
  });

  test('of one contact closes on a choice, and on its removal', async ({ app, page }) => {
    const [field, picker] = [selectField(page, 'Related Contact'), sheet(page, 'Related Contact')];
    await openAlerts(app, { as: agent, device: contactsAllowed });
    await hub(page).getByRole('button', { name: 'Filter' }).click();
    await field.click();
    await picker.getByRole('radio', { name: 'Elif Şahin' }).click();
    await expect(picker).toBeHidden();
    await expect(field.locator('..')).toContainText('Elif Şahin');

    await field.click();
    await picker.getByRole('button', { name: 'Remove: Elif Şahin' }).click();
    await expect(picker).toBeHidden();
    await expect(field.locator('..')).not.toContainText('Elif Şahin');
  });

  test('asks for the consent if only that is missing, and then lists the address book', async ({ app, page }) => {
    await openAlerts(app, { as: admin, device: contactsAllowed });
    await hub(page).getByRole('button', { name: 'Filter' }).click();
    await selectField(page, 'Related Contact').click();
    await controlsOf(page).press('Allow');
    await acceptConsent(page);
    await expect(sheet(page, 'Related Contact').getByRole('radio', { name: 'Elif Şahin' })).toBeVisible();
  });
});

test('a card that offers the swipe follows its contact', async ({ app, page }) => {
  const { press, card } = controlsOf(page);
  await app.openGallery('ContactSwipe');
  await dragBy(card('Kerem'), -120);
  await press('Follow');
  await expect(card('Kerem').getByTestId('follow-mark')).toBeVisible();
});

test.describe('a property’s contacts', () => {
  const FLAT = 'Bahariye Flat';
  const flatOf = (sandbox: Sandbox) => sampleProperty(sandbox, FLAT);
  const openSheet = (page: Page) => valueCard(page).getByRole('button', { name: / \| / }).first().click();

  test('change only when confirmed, and an unconfirmed unlinking is a failure', async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    const { press, box } = controlsOf(page);
    await openValuation(app, sandbox, FLAT, { device: contactsAllowed });
    await openSheet(page);
    await box('Ahmet Demir').click();
    await press('Close');
    await expect(sheet(page, 'Select Contacts')).toBeHidden();
    await openSheet(page);
    await expect(box('Ahmet Demir')).toBeChecked();

    // Another device unlinks Mehmet meanwhile.
    const ContactIds = flatOf(sandbox).ContactIds?.filter((id) => id !== idOf(sandbox, 'Mehmet'));
    sampleProperty(sandbox, FLAT, { ContactIds });
    await pickContacts(page, 'Select Contacts', 'Zeynep', 'Ahmet', 'Elif');
    await expect(page.getByText('2 contact(s) removed')).toBeVisible();
    expect(flatOf(sandbox).ContactIds).toEqual([idOf(sandbox, 'Zeynep')]);

    expectErrors(/Failed to load resource/, /Error updating property contacts/);
    sandbox.fail('/RemoveContactsFromTasinmaz', 504);
    await openSheet(page);
    await pickContacts(page, 'Select Contacts', 'Zeynep');
    await expect(page.getByText('Error updating contacts')).toBeVisible();
  });

  test('stay linked when the sheet is confirmed without access to the contacts', async ({ app, page, sandbox }) => {
    const { press } = controlsOf(page);
    await openValuation(app, sandbox, FLAT);
    await openSheet(page);
    await expect(page.getByRole('button', { name: 'Manage Contacts' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Close' })).toBeVisible();
    const reads = () => sandbox.requestsTo('/GetTasinmazContacts').length;
    const readsBefore = reads();
    await press('Ok');

    await expect.poll(reads).toBeGreaterThan(readsBefore);
    expect(flatOf(sandbox).ContactIds).toHaveLength(3);
  });
});

test.describe('sharing listings', () => {
  const selectionOf = (page: Page, count: number) => page.getByRole('toolbar', { name: `${count} Selected` });

  /** The two listings that Elif has published. */
  async function shareWith(app: App, ...names: string[]) {
    const { page } = app;
    const { press } = await open(app);
    await openContact(page, 'Elif Şahin', 'list');
    for (const index of [0, 1]) await pressCardAction(listingCards(contactDetail(page)).nth(index), 'Share');
    await selectionOf(page, 2).getByRole('button', { name: 'Share' }).click();
    await page.getByRole('combobox', { name: 'Select Person' }).click();
    await pickContacts(page, 'Select Person', ...names);
    return press;
  }

  test('with two contacts gives two links, shown in each contact’s tab; after a failure only the rest is sent again', async ({
    app,
    page,
    sandbox,
    device,
    expectErrors,
  }) => {
    expectErrors(/Failed to load resource/, /Error sharing contact/);
    const press = await shareWith(app, 'Elif', 'Hakan', 'Zeynep');
    await page.getByPlaceholder(/^Title/).fill('Sea View');
    // Another device unfollows Hakan: his list is refused, and he leaves the choice.
    const store = sandbox.state(contactsStore);
    store.contacts = store.contacts.filter(({ Name }) => Name !== 'Hakan');
    await press('Create List');
    await expect(page.getByText(/unable to process your request/)).toBeVisible();
    await expect(page.getByText('2 Selected')).toBeAttached();

    await expect(page.getByRole('button', { name: /^Remove: Hakan/ })).toHaveCount(0);
    await press('Create List');
    await expect(page.getByText('Prepare Share List (2)')).toBeVisible();
    await expect(page.getByText('2 Selected')).toHaveCount(0);
    const lists = sandbox.state(sharedListsStore).filter(({ MainTitle }) => MainTitle === 'Sea View');
    expect(lists).toMatchObject(
      ['Elif', 'Zeynep'].map((name) => ({ ContactId: idOf(sandbox, name), listingIds: { length: 2 } })),
    );

    await page.getByRole('button', { name: 'View' }).first().click();
    await press('Share');
    const urls = lists.map(({ SharedId }) => `${sandbox.settings.websiteUrl}/en/sizin-icin-buldum/${SharedId}`);
    expect(JSON.stringify(await device.callsTo('inAppBrowser.open'))).toContain(urls[0]);
    expect(JSON.stringify(await device.callsTo('share.open'))).toContain(urls[1]);

    const sharedLists = contactDetail(page).getByTestId('shared-list');
    await press('Zeynep Arslan');
    await expectDetailOf(page, 'Zeynep Arslan');
    await contactTab(page, 'share').click();
    await expect(sharedLists).toHaveText([/Sea View/]);
    await press('Back');
    await expectDetailOf(page, 'Elif Şahin');
    await contactTab(page, 'share').click();
    await sharedLists.getByRole('button', { name: 'Sea View' }).click();
    await expect(listingCards(sharedLists)).toHaveCount(2);
  });

  test('starts from a listing’s card, and a success empties the selection', async ({ app, page, sandbox }) => {
    await openComparables(app, { as: agent, device: contactsAllowed });
    await pressCardAction(listingCards(page).first(), 'Share');
    const selection = selectionOf(page, 1);
    await selection.getByRole('button', { name: 'Share' }).click();
    await page.getByRole('combobox', { name: 'Select Person' }).click();
    await pickContacts(page, 'Select Person', 'Elif', 'Zeynep');
    await page.getByRole('button', { name: 'Create List' }).click();

    await expect(page.getByText('Prepare Share List (1)')).toBeVisible();
    expect(sandbox.requestsTo('/ContactsShared', 'POST')).toHaveLength(2);
    await sheet(page, 'Prepare Share List').getByRole('button', { name: 'Close' }).click();
    await expect(sheet(page, 'Prepare Share List')).toBeHidden();
    await expect(selection).toHaveCount(0);
  });

  test('is open to somebody who follows nobody yet, once they have given the consent', async ({ app, page }) => {
    const { press } = controlsOf(page);
    await openComparables(app, { as: admin, device: contactsAllowed });
    await pressCardAction(listingCards(page).first(), 'Share');
    await selectionOf(page, 1).getByRole('button', { name: 'Share' }).click();
    await press('Allow');
    await acceptConsent(page);
    await page.getByRole('combobox', { name: 'Select Person' }).click();
    await pickContacts(page, 'Select Person', 'Elif');
    await press('Create List');
    await expectDetailOf(page, 'Elif Şahin');
    await expect(contactDetail(page).getByTestId('shared-list')).toHaveCount(1);
  });

  test('from a contact’s page is for that contact alone, whoever was chosen before', async ({ app, page, sandbox }) => {
    const { press } = await open(app, { device: { ...contactsAllowed, position: samplePoints.kadikoy } });
    const chosen = page.getByRole('button', { name: /^Remove: / });

    async function shareFrom(name: string) {
      await openContact(page, name, 'share');
      await press('Share Listing');
      await pressCardAction(listingCards(analysisList(page)).first(), 'Share');
      await selectionOf(page, 1).getByRole('button', { name: 'Share' }).click();
      await expect(chosen).toHaveCount(1);
    }

    await shareFrom('Elif Şahin');
    await page.getByRole('combobox', { name: 'Select Person' }).click();
    await pickContacts(page, 'Select Person', 'Zeynep');
    await expect(chosen).toHaveCount(2);
    await press('Close');
    await selectionOf(page, 1).getByRole('button', { name: 'Cancel' }).click();
    await mainTab(page, 'CRM').click();

    await shareFrom('Ahmet Demir');
    await press('Create List');
    await expectDetailOf(page, 'Ahmet Demir');
    const sent = sandbox.requestsTo('/ContactsShared', 'POST').map(({ body }) => body);
    expect(sent).toMatchObject([{ ContactId: idOf(sandbox, 'Ahmet') }]);
  });

  test('with one contact opens that contact’s shared lists', async ({ app, page }) => {
    const press = await shareWith(app, 'Ahmet');
    await press('Create List');
    await expectDetailOf(page, 'Ahmet Demir');
    await expect(contactDetail(page).getByTestId('shared-list')).toHaveCount(3);
  });
});
