import type { Request } from '@playwright/test';
import { samplePlace } from '@sandbox/index';
import { Languages } from '@/locales';
import { field } from './support/auth';
import { contactsAllowed } from './support/contacts';
import { expect, sampleAccounts, test } from './support/fixtures';
import { startAt } from './support/map';
import { everyScreen, screenInFront, showScreen } from './support/screens';

test('whatever a screen was still waiting for leaves the next one, and what is typed there, alone', async ({
  app,
  page,
  sandbox,
}) => {
  test.setTimeout(480_000);
  await app.open({ as: sampleAccounts.agent, device: contactsAllowed, ...startAt(samplePlace('kadikoy').parent) });
  const pending = new Set<Request>();
  page.on('request', (request) => pending.add(request));
  for (const end of ['requestfinished', 'requestfailed'] as const) {
    page.on(end as 'requestfinished', (request) => pending.delete(request));
  }

  for (const target of everyScreen(sandbox, Languages.En)) {
    // The form that stands for the next screen, and those that nothing may cover.
    if (['ForgotPassword', 'CompleteAccount', 'ForceUpdate'].includes(target.screen)) continue;
    await test.step(target.screen, async () => {
      const answer = sandbox.fail(/./, 'stall');
      await showScreen(page, target);
      await page.evaluate(`remoteControl.show({ screen: 'ForgotPassword' })`);
      await field(page, 'E-mail').fill(`${target.screen}@example.com`);
      answer();
      await expect.poll(() => pending.size).toBe(0);
      expect.soft(await screenInFront(page), target.screen).toBe('ForgotPassword');
      await expect.soft(field(page, 'E-mail')).toHaveValue(`${target.screen}@example.com`);
    });
  }
});
