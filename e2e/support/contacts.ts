import type { Page } from '@playwright/test';
import type { DeviceContact } from '@/platform/addressBook/interface';
import type { DeviceSeed } from './device';

/** For `app.open({ device })`. The sample accounts that follow contacts have then given the consent too. */
export const contactsAllowed: DeviceSeed = { permissions: { contacts: 'granted' } };

/** An address book of "Person 00001" and so on, in no order. */
export function numberedEntries(count: number): DeviceContact[] {
  return Array.from({ length: count }, (_, index) => {
    const number = String(((index * 7919) % count) + 1).padStart(5, '0');
    const phoneNumbers = [{ id: `p${number}`, number: `+90 532 70${number}` }];
    return { recordID: number, givenName: 'Person', familyName: number, phoneNumbers, emailAddresses: [] };
  });
}

export const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

export const acceptConsent = (page: Page) => page.getByRole('checkbox', { name: /^You must read and approve/ }).click();

/** In an open picker of several contacts: presses their rows and confirms. */
export async function pickContacts(page: Page, title: string, ...names: string[]): Promise<void> {
  const picker = sheet(page, title);
  for (const name of names) {
    await picker.getByRole('searchbox').fill(name);
    await picker.getByText('1 contact found').waitFor();
    await picker.getByRole('checkbox', { name }).click();
  }
  await picker.getByRole('button', { name: 'Ok', exact: true }).click();
  await picker.waitFor({ state: 'hidden' });
}

/** In the open contact form: types the given fields and confirms. */
export async function saveContactForm(
  page: Page,
  fields: Partial<Record<'Name' | 'Last Name' | 'Phone' | 'Phone 2' | 'E-mail', string>>,
) {
  const form = page.getByRole('dialog', { name: /^(Add|Edit) Contact$/ });
  for (const [name, text] of Object.entries(fields)) await form.getByRole('textbox', { name, exact: true }).fill(text);
  await form.getByRole('button', { name: 'Ok', exact: true }).click();
}
