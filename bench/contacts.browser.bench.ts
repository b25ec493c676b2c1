import { contactsAllowed, numberedEntries, sheet } from '../e2e/support/contacts';
import { selectField } from '../e2e/support/controls';
import { hub, hubTab, openHub } from '../e2e/support/crm';
import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { report } from './support/report';

test('the directory and the picker mount few of 10,000 contacts', async ({ app, page }) => {
  const device = { ...contactsAllowed, addressBook: { entries: numberedEntries(10_000) } };
  await openHub(app, 'contact', { as: sampleAccounts.agent, device });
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

  await hubTab(page, 'alert').click();
  await hub(page).getByRole('button', { name: 'Filter' }).click();
  await selectField(page, 'Related Contact').click();
  const rows = sheet(page, 'Related Contact').getByRole('radio');
  await rows.first().hover();
  report({ name: 'Contacts: picker of 10,000, rows mounted', value: await rows.count(), unit: 'rows', atMost: 50 });
});
