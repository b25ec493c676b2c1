/*
 * Drives the assistant's chat and can pause its answers in the sandbox. A test opens the chat,
 * asks, and reads the answers through locators that `aria-busy` splits in two: those still
 * streaming and those finished.
 */
import { expect, type Page } from '@playwright/test';
import { type Sandbox, sampleAccounts } from '@sandbox/index';
import { assistantStore } from '@sandbox/routes/assistant';
import type { App, LaunchOptions } from './app';

export const chatInput = (page: Page) => page.getByRole('textbox', { name: 'Ask Ilvar' });
export const questions = (page: Page) => page.getByTestId('question');
export const streamingAnswer = (page: Page) => page.getByTestId('answer').and(page.locator('[aria-busy=true]'));
export const answers = (page: Page) => page.getByTestId('answer').and(page.locator(':not([aria-busy=true])'));

/** Launches the app on the chat, signed in as the sample owner. */
export async function openChat(app: App, options: LaunchOptions = {}): Promise<void> {
  // Spread last, so a caller's `as` or `link` replaces the owner or the chat link.
  await app.open({ as: sampleAccounts.owner, link: 'tavorin://en/ilvar', ...options });
  await expect(chatInput(app.page)).toBeVisible();
}

export async function ask(page: Page, question: string): Promise<void> {
  await chatInput(page).fill(question);
  await page.getByRole('button', { name: 'Send Message' }).click();
}

/** Makes every answer stop halfway. Returns what lets them go on. */
export function holdAnswers(sandbox: Sandbox): () => void {
  // The promise runs its executor at once, so what is returned is already the resolver, not this
  // empty function.
  let release = () => {};
  sandbox.state(assistantStore).hold = new Promise<void>((resolve) => {
    release = resolve;
  });
  return release;
}
