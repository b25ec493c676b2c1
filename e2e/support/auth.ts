import { expect, type Page } from '@playwright/test';
import { outboxStore, type SentMessage } from '@sandbox/data/outbox';
import type { SampleAccount, Sandbox } from '@sandbox/index';
import type { App } from './app';
import { openDrawer } from './frame';

// These steps read the app in English.

export type Newcomer = Pick<SampleAccount, 'name' | 'surName' | 'email' | 'password'>;

export const newcomer: Newcomer = {
  name: 'Ece',
  surName: 'Demir',
  email: 'ece+new@example.com',
  password: 'Secret12!',
};

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const codeBox = (page: Page, position: number) => field(page, `Code digit ${position}`);

/** The latest code or link that the sandbox has "sent" to an address. Waits for one. */
export async function sentTo(sandbox: Sandbox, address: string, kind: SentMessage['kind'] = 'code'): Promise<string> {
  const latest = () => sandbox.state(outboxStore).findLast((sent) => sent.to === address && sent.kind === kind);
  await expect.poll(latest).toBeDefined();
  return latest()?.content ?? '';
}

export async function typeCode(page: Page, code: string): Promise<void> {
  await codeBox(page, 1).click();
  await page.keyboard.type(code);
}

/** Types the code that was sent to an address into the boxes in front. */
export async function enterCode(page: Page, sandbox: Sandbox, address: string): Promise<void> {
  await expect(page.getByRole('timer')).toBeVisible();
  await typeCode(page, await sentTo(sandbox, address));
}

/** Proves the new value of a phone or e-mail field, from its Verify pill on. */
export async function verifyField(page: Page, sandbox: Sandbox, address: string): Promise<void> {
  // An earlier code would be read while the new one is still on its way.
  sandbox.state(outboxStore).length = 0;
  await button(page, address.includes('@') ? 'Verify your e-mail' : 'Verify your phone').click();
  await enterCode(page, sandbox, address);
  await expect(codeBox(page, 1)).toBeHidden();
}

export async function choose(page: Page, select: string, option: string): Promise<void> {
  await page.getByRole('combobox', { name: select }).click();
  await page.getByRole('radio', { name: option }).click();
  await expect(page.getByRole('radio', { name: option })).toBeHidden();
}

/** From any tab. */
export async function openSignIn(page: Page): Promise<void> {
  await (await openDrawer(page)).getByRole('button', { name: 'Register / Sign In' }).click();
}

/** On the sign-in screen, in either of its modes. */
export async function showEmailForm(page: Page): Promise<void> {
  await expect(button(page, 'Continue with Google')).toBeVisible();
  const card = button(page, 'Continue with E-mail');
  if (await card.isVisible()) await card.click();
}

export async function submitPassword(page: Page, { email, password }: Pick<SampleAccount, 'email' | 'password'>) {
  await showEmailForm(page);
  await field(page, 'E-mail').fill(email);
  await field(page, 'Password').fill(password);
  await button(page, 'Sign In').click();
}

export async function submitPhone(page: Page, phone: string): Promise<void> {
  await field(page, 'Phone').fill(phone);
  await button(page, 'Register for Free / Sign In').click();
}

/** Signs in by password. Starts on the sign-in screen: after `openSignIn`, or where the app has led there itself. */
export async function signIn(page: Page, account: Pick<SampleAccount, 'email' | 'password'>): Promise<void> {
  await submitPassword(page, account);
  await expect(page.getByTestId('main-tabs')).toBeVisible();
}

/** From the sign-in screen up to, but without, the press on Register. */
export async function fillSignUpForm(page: Page, person: Newcomer = newcomer): Promise<void> {
  await showEmailForm(page);
  await page.getByRole('link', { name: 'Register for Free' }).click();
  await field(page, 'Name').fill(person.name);
  await field(page, 'Last Name').fill(person.surName);
  await field(page, 'E-mail').fill(person.email);
  await field(page, 'Password').fill(person.password);
  await field(page, 'Confirm Password').fill(person.password);
  await choose(page, 'Which describes you best?', 'Individual User');
  for (const name of ['Clarification Text', 'Terms of Use', 'Privacy Policy']) await tick(page, name);
}

/** On the box itself, since the middle of the row may be a link. */
export async function tick(page: Page, name: string): Promise<void> {
  await page.getByRole('checkbox', { name }).locator('> div > div').first().click();
}

/** Signs up, follows the link of the confirmation e-mail, and ends on the sign-in screen that it started from. */
export async function signUp(page: Page, sandbox: Sandbox, person: Newcomer = newcomer): Promise<void> {
  await fillSignUpForm(page, person);
  await button(page, 'Register').click();
  await expect(page.getByRole('heading', { name: 'Activate your account' })).toBeVisible();
  await fetch(await sentTo(sandbox, person.email, 'confirmation link'));
  await button(page, 'Sign In').click();
}

/** Has the service refuse to renew the sign-in, and the app find that out. */
export async function endSignIn({ page, device }: App, sandbox: Sandbox): Promise<void> {
  sandbox.fail('/auth/refreshtoken', 401, { times: 1 });
  await page.evaluate(() => {
    const { secure } = window.simulator.shelves;
    const pair = JSON.parse(secure.get('token') ?? '');
    secure.set('token', JSON.stringify({ ...pair, accessTokenExpiration: '2020-01-01T00:00:00' }));
  });
  // It asks the service for a place, and opens no screen.
  await device.emit('link', 'tavorin://en/agents/turkey/istanbul/x');
  await expect.poll(() => device.stored('token', 'secure')).toBeNull();
}
