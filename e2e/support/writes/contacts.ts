/*
 * Lists the writes on contacts, in one group for a single contact and one for several. The first
 * group follows one contact through its life, from being added to being deleted, and the second
 * ends by undoing the link it made. Most writes start on the screen left by the one before, so
 * they cannot be reordered freely.
 */
import type { Page } from '@playwright/test';
import { sampleAccounts } from '@sandbox/index';
import { field } from '../auth';
import { contactsAllowed, pickContacts } from '../contacts';
import { selectField } from '../controls';
import { contactCard, contactDetail, hub, openContact, searchDirectory } from '../crm';
import { listingCards, pressCardAction } from '../listings';
import { loadingEnds } from '../screens';
import { valueCard } from '../valuationDetail';
import { sampleProperty } from '../valuationEntry';
import { answerAlert, dialog, press, pressAndAnswer, shownButton, type Write, type WriteGroup } from './write';

/**
 * Both groups sign in as the agent, whose id is also part of the read below.
 */
const launch = { as: sampleAccounts.agent, device: contactsAllowed };
const directory = { screen: 'Assistant', params: { activeTab: 'contact' } } as const;

/**
 * The agent's own list of contacts, which adding and following both name as a read they need.
 */
const readsFollowed = [`GET /contacts/${sampleAccounts.agent.id}`] as const;

/**
 * The same mark proves both changes in the directory: it shows after following and hides after
 * unfollowing.
 */
const followMark = (name: string) => (page: Page) => contactCard(page, name).getByTestId('follow-mark');
const listTitle = (page: Page) => page.getByPlaceholder(/^Title/);

/**
 * The tap toggles the box, so the same steps follow a person the first time and unfollow them the
 * second.
 */
async function tickInDirectory(page: Page, name: string) {
  await press('Follow')({ page });
  await page.getByRole('checkbox', { name, exact: true }).click();
  await press('Save')({ page });
}

/**
 * Linking and unlinking take the same path, since picking a person who is already linked removes
 * the link. Only the request and the closing words of the message tell them apart.
 */
const linkChange = (name: string, request: Write['request'], says: RegExp): Write => ({
  name,
  request,
  async submit({ page }) {
    // The escaped bar is a plain character here: any button with " | " in its name matches, and
    // the first is used.
    await valueCard(page).getByRole('button', { name: / \| / }).first().click();
    await pickContacts(page, 'Select Contacts', 'Zeynep');
  },
  success: { says },
});

export const contacts: WriteGroup[] = [
  {
    name: 'a contact',
    launch,
    // Adding comes first and deleting last. Unfollowing has to stand before following, because
    // each looks for the button that the other leaves behind.
    writes: () => [
      {
        name: 'a new one',
        request: 'POST /contactsAddRange',
        needs: readsFollowed,
        screen: directory,
        open: press('Add Contact'),
        typed: { Name: 'Nil', Phone: '+905559990011' },
        submit: press('Ok'),
        success: { hides: dialog('Add Contact') },
      },
      {
        name: 'editing it',
        request: 'PUT /Contacts/Update',
        needs: ['GET /Contacts/Detail'],
        open: press('Edit Contact'),
        typed: { 'E-mail': 'nil@example.com' },
        submit: press('Ok'),
        success: { says: /^Contact updated/, hides: dialog('Edit Contact') },
      },
      {
        name: 'its note',
        request: 'PUT /Contacts/Update',
        // It saves itself after a pause in the typing.
        submit: ({ page }) => field(page, 'Notes').pressSequentially('Sea '),
        // Looks for the word without the space typed after it.
        keeps: (page) => field(page, 'Notes').filter({ hasText: 'Sea' }),
        success: {
          says: /^Contact updated/,
          // Besides the message, the contact's own status has to read "Saved".
          shows: (page) => contactDetail(page).getByRole('status').getByText('Saved'),
        },
      },
      {
        name: 'its types',
        request: 'PUT /Contacts/Update',
        // The box is looked for only while it is unticked, so a repeated attempt cannot take the
        // type away again.
        async submit({ page }) {
          await selectField(page, 'Contact Type').click();
          await page.getByRole('checkbox', { name: 'Seller', checked: false }).click();
          await press('Ok')({ page });
        },
        success: { shows: (page) => selectField(page, 'Contact Type').filter({ hasText: 'Seller' }) },
      },
      {
        name: 'unfollowing it',
        request: 'DELETE /contactsDeleteRange',
        submit: pressAndAnswer('Stop Following', 'Yes'),
        success: { says: /^Unfollowed/, hides: shownButton('Stop Following') },
        ignoresBody: true,
      },
      {
        name: 'following it',
        request: 'POST /contactsAddRange',
        needs: readsFollowed,
        submit: press('Follow'),
        success: { says: /^Followed/, shows: shownButton('Stop Following') },
      },
      {
        name: 'deleting it',
        request: 'DELETE /contactsDeleteRange',
        open: press('Edit Contact'),
        // Delete in the form only raises an alert, and its own Delete sends the request.
        async submit({ page }) {
          await press('Delete')({ page });
          await answerAlert(page, 'Delete');
        },
        success: { says: /^Contact deleted/, hides: dialog('Edit Contact') },
        ignoresBody: true,
      },
    ],
  },
  {
    name: 'several contacts',
    launch,
    // The sandbox is needed for the id of the sample property that is linked further down.
    writes: (sandbox) => [
      {
        name: 'following in the directory',
        request: 'POST /contactsAddRange',
        screen: directory,
        // The search stays in place for the unfollowing that comes next, which opens no screen of
        // its own.
        open: ({ page }) => searchDirectory(page, 'Emma', 1),
        submit: ({ page }) => tickInDirectory(page, 'Emma Walker'),
        success: { shows: followMark('Emma') },
      },
      {
        name: 'unfollowing in the directory',
        request: 'DELETE /contactsDeleteRange',
        // Saving with the tick removed asks for confirmation, which following does not.
        async submit({ page }) {
          await tickInDirectory(page, 'Emma Walker');
          await answerAlert(page, 'Yes');
        },
        success: { hides: followMark('Emma') },
        ignoresBody: true,
      },
      {
        name: 'sharing a listing',
        request: 'POST /ContactsShared',
        // Goes from the contact's listings to the form for a new list, and stops short of creating
        // it. The loading has to end before the first card is used.
        async open({ page }) {
          await hub(page).getByRole('searchbox').fill('Elif');
          await openContact(page, 'Elif Şahin', 'list');
          await loadingEnds(page);
          await pressCardAction(listingCards(contactDetail(page)).first(), 'Share');
          // The card's own Share brings up a toolbar, and it is the Share there that leads to the
          // form.
          await page.getByRole('toolbar').getByRole('button', { name: 'Share' }).click();
          await selectField(page, 'Select Person').click();
          await pickContacts(page, 'Select Person', 'Ahmet');
          await listTitle(page).fill('Sea View');
        },
        submit: press('Create List'),
        // An input has no text content for `hasText` to match, so the title is checked through its
        // `value` attribute.
        keeps: (page) => listTitle(page).and(page.locator('[value="Sea View"]')),
        success: { hides: shownButton('Create List') },
      },
      {
        ...linkChange('linking one to a property', 'POST /AddContactsToTasinmaz', / added$/),
        screen: { screen: 'ValuationDetail', params: { Id: sampleProperty(sandbox, 'Bahariye Flat').Id } },
      },
      linkChange('unlinking it', 'POST /RemoveContactsFromTasinmaz', / removed$/),
    ],
  },
];
