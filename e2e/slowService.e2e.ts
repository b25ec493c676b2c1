import { samplePlace } from '@sandbox/index';
import { Languages } from '@/locales';
import { field } from './support/auth';
import { contactsAllowed } from './support/contacts';
import { expect, sampleAccounts, test } from './support/fixtures';
import { startAt } from './support/map';
import { everyScreen, pendingRequests, screenInFront, showScreen, showsLoader } from './support/screens';

test('whatever a screen was still waiting for leaves the next one, and what is typed there, alone', async ({
  app,
  page,
  sandbox,
}) => {
  test.setTimeout(480_000);
  await app.open({ as: sampleAccounts.agent, device: contactsAllowed, ...startAt(samplePlace('kadikoy').parent) });
  const pending = pendingRequests(page);
  // A slow service takes minutes over the hundreds of pictures that a map shows, and nothing follows them.
  const unanswered = () =>
    [...pending].filter((request) => request.resourceType() !== 'image').map((request) => request.url());

  for (const target of everyScreen(sandbox, Languages.En)) {
    // The form that stands for the next screen, and those that nothing may cover.
    if (['ForgotPassword', 'CompleteAccount', 'ForceUpdate'].includes(target.screen)) continue;
    await test.step(target.screen, async () => {
      const answer = sandbox.fail(/./, 'stall');
      await showScreen(page, target);
      await page.evaluate(`remoteControl.show({ screen: 'ForgotPassword' })`);
      await field(page, 'E-mail').fill(`${target.screen}@example.com`);
      answer();
      await expect.poll(unanswered, { timeout: 30_000 }).toEqual([]);
      expect.soft(await screenInFront(page), target.screen).toBe('ForgotPassword');
      await expect.soft(field(page, 'E-mail')).toHaveValue(`${target.screen}@example.com`);
    });
  }
});

/** They show a web page, which the system gives up and not the app. */
const WEB_PAGES = ['Announcement', 'AboutMe'];

test('no screen waits for ever for an answer that never comes, and each can be left', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  test.setTimeout(480_000);
  expectErrors(/./);
  await page.clock.install();
  await app.open({ as: sampleAccounts.agent, device: contactsAllowed, ...startAt(samplePlace('kadikoy').parent) });
  sandbox.fail(/./, 'stall');

  for (const target of everyScreen(sandbox, Languages.En)) {
    if (['CompleteAccount', 'ForceUpdate'].includes(target.screen)) continue;
    await test.step(target.screen, async () => {
      await showScreen(page, target);
      // One request may follow another, and each is given up after a minute.
      const restsAfterAMinute = async () => {
        await page.clock.fastForward(61_000);
        expect(await showsLoader(page)).toBe(false);
      };
      if (!WEB_PAGES.includes(target.screen)) {
        await expect.soft(restsAfterAMinute, `${target.screen} comes to rest`).toPass({ timeout: 15_000 });
      }
      await showScreen(page, { screen: 'Settings' });
      expect.soft(await screenInFront(page), target.screen).toBe('Settings');
    });
  }
});
