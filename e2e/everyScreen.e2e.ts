import type { Page } from '@playwright/test';
import { findAccount } from '@sandbox/data/accounts';
import { samplePlace } from '@sandbox/index';
import { Languages } from '@/locales';
import { contactsAllowed } from './support/contacts';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { startAt } from './support/map';
import { blemishes, everyScreen, loadingEnds, screenInFront, showScreen } from './support/screens';

const { agent } = sampleAccounts;
const launch = { as: agent, device: contactsAllowed, ...startAt(samplePlace('kadikoy').parent) };

test.describe.configure({ timeout: 600_000 });

/** Looks the screen in front over, and leaves its picture in the test's output folder. */
async function inspect(page: Page, screen: string) {
  expect.soft(await blemishes(page), `blemishes on ${screen}`).toEqual([]);
  await page.screenshot({ path: test.info().outputPath(`${screen}.png`) });
}

for (const [device, theme, languageName] of [
  ['iPhone', 'light', 'En'],
  ['androidTablet', 'dark', 'Tr'],
  ['androidPhone', 'light', 'Es'],
  ['androidPhone', 'dark', 'Pt'],
] as const) {
  test.describe(device, () => {
    test.use(devices[device]);

    test(`every screen shows in ${languageName}`, async ({ app, page, sandbox }) => {
      const language = Languages[languageName];
      Object.assign(findAccount(sandbox.state, agent.id)?.information ?? {}, { language });
      await app.open({ ...launch, theme });

      for (const target of everyScreen(sandbox, language)) {
        await test.step(target.screen, async () => {
          await showScreen(page, target);
          await loadingEnds(page);
          expect.soft(await screenInFront(page)).toBe(target.screen);
          await inspect(page, target.screen);
        });
      }
    });
  });
}

for (const [fault, storedValue] of [
  [500, '{"truncated'],
  [502, '[null,{"id":[]},7]'],
] as const) {
  test(`every screen opens while reads answer ${fault} and the store holds ${storedValue}`, async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    // Failures are logged. One that is not caught, or that a screen's error boundary has to catch, still fails.
    expectErrors(/^(?!.*(TypeError|RangeError|ReferenceError))/s);
    // All but the user's own record, and the scripts of the web pages.
    sandbox.fail(/^\/(?!.*users\/me$|npm\/|[^/]+@)/, fault);
    await app.device.fillEmptyStore(storedValue);
    // The assistant's version is any text, and is shown as it is.
    await app.open({ ...launch, storage: { ...launch.storage, ai_version: '1.0' } });

    for (const target of everyScreen(sandbox, Languages.En)) {
      await test.step(target.screen, async () => {
        await showScreen(page, target);
        await loadingEnds(page);
        await inspect(page, target.screen);
      });
    }
  });
}
