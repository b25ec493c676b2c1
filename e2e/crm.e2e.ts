import type { Locator, Page } from '@playwright/test';
import { alertsStore, ringingAlertOf } from '@sandbox/data/alerts';
import { contactsOf } from '@sandbox/data/contacts';
import { propertiesOf } from '@sandbox/data/properties';
import { type Sandbox, samplePoints } from '@sandbox/index';
import { alertCard, alertCards, goToAlertStep, pressAlertAction } from './support/alerts';
import { agendaOf, confirm, dayFromToday, deviceEvent, eventForm } from './support/calendar';
import { contactsAllowed, pickContacts, saveContactForm } from './support/contacts';
import { chooseOption, selectField, topWindow } from './support/controls';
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
import { mainTab, returnToForeground } from './support/frame';
import { pullDown } from './support/gestures';
import { pressDialAction } from './support/listings';
import { deleteValuation, valuationCard, valuationCards } from './support/lists';
import { searchBar } from './support/search';

const { agent } = sampleAccounts;
const UPDATE = '/Contacts/Update';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const stored = (sandbox: Sandbox, name: string) =>
  contactsOf(sandbox.state, agent.id).find(({ Name }) => Name === name);

test.describe('the hub', () => {
  test('obeys its parameters once, and keeps each list’s choices across its sub-tabs', async ({ app, page }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    await hub(page).getByRole('button', { name: 'Filter' }).click();
    await chooseOption(page, 'Tracking Status', 'Not Following');
    await topWindow(page).getByRole('button', { name: 'Ok' }).click();
    await searchDirectory(page, 'in', 2);

    for (let visit = 0; visit < 2; visit++) {
      await mainTab(page, 'Valuations').click();
      await pressDialAction(page, 'Set Alarm');
      await expect(button(page, 'Next')).toBeVisible();
      await button(page, 'Back').click();
      await expect(hubTab(page, 'alert')).toHaveAttribute('aria-selected', 'true');
      await hubTab(page, 'contact').click();
      await expect(contactCards(page)).toHaveCount(2);
      await expect(button(page, 'Next')).toHaveCount(0);
    }
  });

  test('a contact’s card counts no valuation or alert that has been deleted, and one that an edit has linked', async ({
    app,
    page,
  }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    const counts = (name: string) => contactCard(page, name).getByText('1', { exact: true });
    await expect(counts('Hakan Tunç')).toHaveCount(2);
    await expect(counts('Burak Çelik')).toHaveCount(0);

    await mainTab(page, 'Valuations').click();
    await deleteValuation(valuationCard(page.getByTestId('valuations'), 'Plaza Office'));
    await mainTab(page, 'CRM').click();
    await expect(counts('Hakan Tunç')).toHaveCount(1);

    await hubTab(page, 'alert').click();
    await pressAlertAction(alertCard(page, 'Offices in Beşiktaş'), 'Delete');
    await pressAlertAction(alertCard(page, ringingAlertOf(agent.id).Name), 'Edit');
    await goToAlertStep(page, 5);
    await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
    await pickContacts(page, 'Select Contacts', 'Burak');
    await button(page, 'Save').click();
    await hubTab(page, 'contact').click();
    await expect(counts('Burak Çelik')).toHaveCount(1);
    await expect(counts('Hakan Tunç')).toHaveCount(0);
  });

  test('sums up the agenda, the contacts and the properties, and counts again at a pull, on a return to the app and after an event that it has made', async ({
    app,
    page,
    sandbox,
  }) => {
    const events = [-3, 2, 5].map((days) => deviceEvent(`Visit ${days}`, [dayFromToday(days), '10:00', '11:00']));
    await openHub(app, 'summary', { as: agent, device: agendaOf(...events) });
    const properties = propertiesOf(sandbox.state, agent.id).length;
    for (const figure of [
      'Followed Contacts: 9',
      'Buyer: 3',
      'Has Valuation: 4',
      'Favorites: 7',
      `Real Estate: ${properties}`,
    ]) {
      await expect(button(page, figure)).toBeAttached();
    }

    const alerts = await hub(page)
      .getByLabel(/^Alarm Set: /)
      .getAttribute('aria-label');
    const alertsWith = (more: number) => `Alarm Set: ${Number(alerts?.split(' ').at(-1)) + more}`;
    const { alerts: storedAlerts } = sandbox.state(alertsStore);
    const sample = storedAlerts.filter(({ Id }) => Id === ringingAlertOf(agent.id).Id);
    const setAlertElsewhere = (Id: number) => storedAlerts.push(...sample.map((alert) => ({ ...alert, Id })));
    setAlertElsewhere(1);
    Object.assign(stored(sandbox, 'Can') ?? {}, { Types: [10] });
    await pullDown(page.getByTestId('crm-summary'));
    for (const figure of [alertsWith(1), 'Buyer: 4', 'Total Events: 3', 'Upcoming Events: 2', 'Past Events: 1']) {
      await expect(button(page, figure)).toBeAttached();
    }

    setAlertElsewhere(2);
    await page.clock.setSystemTime(Date.now() + 5 * 60_000);
    await returnToForeground(page);
    await expect(button(page, alertsWith(2))).toBeAttached();

    await button(page, 'Add Event').click();
    await eventForm(page).getByRole('textbox', { name: 'Title' }).fill('Handover');
    await confirm(eventForm(page));
    await expect(button(page, 'Total Events: 4')).toBeAttached();

    await button(page, 'Buyer: 4').click();
    await expect(contactCard(page, 'Ahmet')).toBeVisible();
    await hubTab(page, 'summary').click();
    await button(page, `Real Estate: ${properties}`).click();
    await expect(valuationCards(page.getByTestId('valuations')).first()).toBeVisible();
    await expect(searchBar(page)).toContainText('World');
    expect(sandbox.requestsTo('/tasinmazliste').at(-1)?.query).toMatchObject({ DataLevel: '10', ItemSize: '40' });
  });
});

test.describe('a contact’s detail', () => {
  test('saves a typed note once, and on leaving; neither that nor unfollowing changes the device’s entry', async ({
    app,
    page,
    sandbox,
    device,
  }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    const { entries } = await device.read('addressBook');
    await openContact(page, 'Ahmet Demir');
    const note = page.getByRole('textbox', { name: 'Notes' });
    await note.fill('Wants a gard');
    await note.pressSequentially('en');
    await expect(page.getByText('Contact updated successfully')).toBeVisible();
    await expect(contactDetail(page).getByRole('status')).toContainText('Saved');
    expect(sandbox.requestsTo(UPDATE)).toMatchObject([{ body: { Note: 'Wants a garden', Types: [10] } }]);

    sandbox.fail(UPDATE, { delay: 1500 }, { times: 1 });
    await note.fill('Wants a pool');
    await contactTab(page, 'share').click();
    await contactTab(page, 'contact').click();
    await expect(note).toHaveValue('Wants a pool');
    await contactTab(page, 'share').click();
    await expect.poll(() => stored(sandbox, 'Ahmet')?.Note).toBe('Wants a pool');
    await expect(page.getByTestId('shared-list')).toHaveCount(2);

    await contactTab(page, 'contact').click();
    await button(page, 'Stop Following').click();
    await button(page, 'Yes').click();
    await expect(page.getByText(/^Since you are not following/)).toBeVisible();
    await expect(contactTab(page, 'share')).toBeDisabled();
    expect(stored(sandbox, 'Ahmet')).toBeUndefined();
    expect((await device.read('addressBook')).entries).toEqual(entries);
  });

  test('keeps what another device changes between the opening and the saving of a form or a note', async ({
    app,
    page,
    sandbox,
  }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    const elsewhere = (fields: object) => Object.assign(stored(sandbox, 'Elif') ?? {}, fields);
    elsewhere({ Note: 'From the office' });
    await openContact(page, 'Elif Şahin');
    const note = page.getByRole('textbox', { name: 'Notes' });
    await expect(note).toHaveValue('From the office');

    await button(page, 'Edit Contact').click();
    elsewhere({ Types: [50], Phone2: '+902124303304', Note: 'From home' });
    await saveContactForm(page, { 'Last Name': 'Ak' });
    const saved = { Surname: 'Ak', Types: [50], Phone2: '+902124303304' };
    await expect.poll(() => stored(sandbox, 'Elif')).toMatchObject({ ...saved, Note: 'From home' });

    await expect(note).toHaveValue('From home');
    elsewhere({ Email: 'elif@example.org' });
    // The closing form gives the focus back to its button.
    await expect(button(page, 'Edit Contact')).toBeFocused();
    await note.press('End');
    await note.pressSequentially(' again');
    await expect
      .poll(() => stored(sandbox, 'Elif'))
      .toMatchObject({ ...saved, Note: 'From home again', Email: 'elif@example.org' });
  });

  test('follows a contact that is given a type, and links one that was followed on another phone', async ({
    app,
    page,
    sandbox,
    device,
  }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    await searchDirectory(page, 'Emma', 1);
    await openContact(page, 'Emma Walker');
    await button(page, 'WhatsApp').click();
    await expect.poll(async () => JSON.stringify(await device.callsTo('inAppBrowser.open'))).toContain('/447400123413');

    await selectField(page, 'Contact Type').click();
    await page.getByRole('checkbox', { name: 'Seller' }).click();
    await button(page, 'Ok').click();
    await button(page, 'Yes').click();
    await expect.poll(() => stored(sandbox, 'Emma')).toMatchObject({ Types: [20], RecordId: 'device-13' });
    await expect(selectField(page, 'Contact Type')).toContainText('Seller');
    await expect(contactTab(page, 'value')).toBeEnabled();

    await button(page, 'Back').click();
    await hub(page).getByRole('searchbox').fill('Burak');
    await openContact(page, 'Burak Çelik');
    await expect.poll(() => stored(sandbox, 'Burak')?.RecordId).toBe('device-8');
  });

  test('shows its new type and name on the cards of valuations when they are next read, and leaves them when it is unfollowed', async ({
    app,
    page,
    sandbox,
  }) => {
    await openHub(app, 'contact', { as: agent, device: contactsAllowed });
    await openContact(page, 'Hakan Tunç', 'value');
    await expect(valuationCard(contactDetail(page), 'Plaza Office')).toContainText('Hakan Tunç');
    const reads = () => sandbox.requestsTo('/tasinmazliste').length;
    const earlier = reads();

    await contactTab(page, 'contact').click();
    await selectField(page, 'Contact Type').click();
    await page.getByRole('checkbox', { name: 'Business Partner' }).click();
    await page.getByRole('checkbox', { name: 'Seller' }).click();
    await button(page, 'Ok').click();
    await expect(page.getByText('Contact updated successfully')).toBeVisible();
    await contactTab(page, 'value').click();
    await pressDialAction(page, 'Edit Contact');
    await saveContactForm(page, { 'Last Name': 'Tan' });
    await expect(contactDetail(page).getByRole('heading', { name: 'Hakan Tan' })).toBeVisible();
    expect(reads()).toBe(earlier);

    await button(page, 'Back').click();
    await mainTab(page, 'Valuations').click();
    const listed = valuationCard(page.getByTestId('valuations'), 'Plaza Office');
    await expect(listed).toContainText('S | Hakan Tan');
    await mainTab(page, 'CRM').click();
    await openContact(page, 'Hakan Tan', 'contact');
    await button(page, 'Stop Following').click();
    await button(page, 'Yes').click();
    await expect(page.getByText('Unfollowed Hakan Tan')).toBeVisible();
    await button(page, 'Back').click();
    await mainTab(page, 'Valuations').click();
    await expect(listed).not.toContainText('Hakan');
    await expect(listed).toContainText('Mehmet');
  });

  test('lists the valuations, alerts and events that are linked, and those made from it', async ({
    app,
    page,
    sandbox,
  }) => {
    await openHub(app, 'contact', { as: agent, device: { ...agendaOf(), position: samplePoints.kadikoy } });
    const detail = contactDetail(page);
    await openContact(page, 'Mehmet Öztürk', 'value');
    await expect(valuationCards(detail)).toHaveCount(3);
    await deleteValuation(valuationCard(detail, 'Plaza Office'));
    await expect(valuationCards(detail).filter({ visible: true })).toHaveCount(2);

    await contactTab(page, 'calendar').click();
    // The form doesn't wait for a contact that the app already holds.
    const answer = sandbox.fail('/Contacts/Detail', 'stall');
    await button(page, 'Add Event').click();
    await expect(eventForm(page)).toContainText('Mehmet Öztürk');
    answer();
    await eventForm(page).getByRole('textbox', { name: 'Title' }).fill('Handover');
    await confirm(eventForm(page));
    await expect(detail.getByText('Handover')).toBeVisible();

    await button(page, 'Back').click();
    await searchDirectory(page, 'Zeynep', 1);
    await openContact(page, 'Zeynep Arslan', 'alarm');
    await expect(detail.getByText(/^There is no alarm set/)).toBeVisible();
    await button(page, 'Set Alarm').click();
    await button(page, 'My location').click();
    await expect(page.getByTestId('point-information')).toBeVisible();
    await goToAlertStep(page, 5);
    await button(page, 'Complete').click();
    await expect(alertCards(page)).toHaveText([/Zeynep Arslan/]);
  });
});

test('each list of the hub and of a contact says that its read has failed, and Try Again brings it', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /HttpError/);
  async function failsOnce(path: string, open: () => Promise<void>, content: Locator) {
    const mend = sandbox.fail(path, 500);
    await open();
    await expect(button(page, 'Try Again')).toBeVisible();
    mend();
    await button(page, 'Try Again').click();
    await expect(content.first()).toBeVisible();
  }

  const launch = () => openHub(app, 'contact', { as: agent, device: contactsAllowed });
  await failsOnce(`/contacts/${agent.id}`, launch, contactCards(page));
  await failsOnce('/tasinmazliste', () => hubTab(page, 'summary').click(), hub(page).getByLabel(/^Value: [1-9]/));

  await hubTab(page, 'contact').click();
  await openContact(page, 'Ahmet Demir');
  const detail = contactDetail(page);
  await failsOnce('/GetContactTasinmazList', () => contactTab(page, 'value').click(), valuationCards(detail));
  await failsOnce('/ContactsShared', () => contactTab(page, 'share').click(), detail.getByText('Near the Ferry'));
});
