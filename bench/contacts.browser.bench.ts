import { contactsAllowed, numberedEntries } from '../e2e/support/contacts';
import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { report } from './support/report';

test('the directory and the picker mount few of 10,000 contacts', async ({ app, page }) => {
  const device = { ...contactsAllowed, addressBook: { entries: numberedEntries(10_000) } };
  await app.openGallery('Contacts', { as: sampleAccounts.agent, device });
  const cards = page.getByTestId('contact-card');
  await expect(cards.first()).toBeVisible();
  await page.mouse.move(150, 400);
  await page.mouse.wheel(0, 400_000);
  await expect(page.getByText(/Person 0[1-9]/).first()).toBeVisible();
  report({
    name: 'Contacts: directory of 10,000, cards mounted',
    value: await cards.count(),
    unit: 'cards',
    atMost: 50,
  });

  await page.getByRole('button', { name: 'Pickers' }).click();
  await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
  const rows = page.getByRole('checkbox');
  await rows.first().click();
  report({ name: 'Contacts: picker of 10,000, rows mounted', value: await rows.count(), unit: 'rows', atMost: 50 });
});
