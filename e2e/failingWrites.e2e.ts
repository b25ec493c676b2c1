import type { Page, Request } from '@playwright/test';
import { field } from './support/auth';
import { expect, test } from './support/fixtures';
import { endLongWaits, prepareLongWaits } from './support/longWaits';
import { loadingEnds, showScreen } from './support/screens';
import { type Scene, type Write, writeGroups } from './support/writes';

const FAULTS = [500, 502, 'garbage', 'drop', 'stall'] as const;
const PROGRAM_ERROR = /TypeError|RangeError|ReferenceError|Cannot read|is not a function|undefined|\[object /;

// Android's messages are toasts: the device keeps a record of them, and they cover no button.
test.use({ os: 'android' });
test.describe.configure({ timeout: 480_000 });

function addressOf({ request }: Pick<Write, 'request'>) {
  const [method = '', path = ''] = request.split(' ');
  const isSent = (sent: Request) =>
    sent.method() === method && new URL(sent.url()).pathname.toLowerCase().endsWith(path.toLowerCase());
  return { method, path, isSent };
}

const typedFields = (page: Page, { typed = {} }: Write) =>
  Object.entries(typed).map(([name, text = '']) => ({ name, text, box: field(page, name).last() }));

/** What closes or leaves the place where the user waits. */
const exits = (page: Page) =>
  page
    .getByRole('button', { name: /^(Back|Atrás|Close|Cancel)$/ })
    .or(page.getByTestId('main-tabs').getByRole('tab'))
    .filter({ visible: true });

/** Runs in the page. A trial click that waits would swallow the presses that follow. */
const canPressOne = (buttons: Element[]) =>
  buttons.some((button) => {
    const { left, top, width, height } = button.getBoundingClientRect();
    const isCovered = !button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    return !isCovered && !button.matches('[aria-disabled=true]');
  });

/** The user can leave at any time, and the wait ends by itself. */
async function expectWaitEnds(page: Page, request: Request, write: Write) {
  if (!write.holdsUser) {
    await expect.poll(() => exits(page).evaluateAll(canPressOne), 'a way out while the request hangs').toBe(true);
  }
  const isGivenUp = page.waitForEvent('requestfailed', { predicate: (failed) => failed === request, timeout: 30_000 });
  await endLongWaits(page, addressOf(write).isSent);
  await isGivenUp;
}

/** Submits, and waits for the request to end. Answers a reader of the messages shown since. */
async function send(scene: Scene, write: Write, fault?: (typeof FAULTS)[number]) {
  const { app, page } = scene;
  const messages = async () => (await app.device.callsTo('toast.show')).flat().map(String);
  const earlier = (await messages()).length;
  const [request] = await Promise.all([
    page.waitForRequest(addressOf(write).isSent, { timeout: 60_000 }),
    write.submit(scene),
  ]);
  if (fault === 'stall') await expectWaitEnds(page, request, write);
  const response = await request.response();
  return { status: response?.status(), said: async () => (await messages()).slice(earlier) };
}

async function fillForm(scene: Scene, write: Write) {
  await write.open?.(scene);
  for (const { box, text } of typedFields(scene.page, write)) await box.fill(text);
  await loadingEnds(scene.page);
}

async function expectFailure(scene: Scene, write: Write, fault: (typeof FAULTS)[number]) {
  const { page } = scene;
  const { says, shows, hides } = write.success;
  const fields = typedFields(page, write);
  const values = await Promise.all(fields.map(({ box }) => box.inputValue()));

  const { said } = await send(scene, write, fault);
  if (!write.isQuiet) await expect.poll(said, 'the user is told').not.toEqual([]);
  await loadingEnds(page);

  for (const message of await said()) {
    expect(message).not.toMatch(PROGRAM_ERROR);
    if (says) expect(message, 'a false success').not.toMatch(says);
  }
  if (shows) await expect(shows(page), 'a false success').toBeHidden();
  if (hides) await expect(hides(page), 'a false success').toBeVisible();

  if (write.closedByError && fault === 500) {
    await expect(write.closedByError(page)).toBeHidden();
    return fillForm(scene, write);
  }
  if (write.keeps) await expect(write.keeps(page), 'what a failure leaves').toBeVisible();
  for (const [index, { name, box }] of fields.entries()) await expect(box, name).toHaveValue(values[index] ?? '');
}

/** Proves that the form still works, and that the row's signs of success are the real ones. */
async function expectSuccess(scene: Scene, write: Write) {
  const { page } = scene;
  const { says, shows, hides } = write.success;

  const { status, said } = await send(scene, write);
  expect(status).toBeLessThan(300);
  if (says) await expect.poll(said).toContainEqual(expect.stringMatching(says));
  if (shows) await expect(shows(page)).toBeVisible({ timeout: 30_000 });
  await loadingEnds(page);
  if (hides) await expect(hides(page)).toBeHidden({ timeout: 30_000 });
}

/** The sandbox's own garbage stands in for the route. This lets the write happen, and spoils only its answer. */
function garbleAnswer(page: Page, write: Write) {
  return page.route('**', async (route) => {
    if (!addressOf(write).isSent(route.request())) return route.fallback();
    await route.fulfill({
      status: (await route.fetch()).status(),
      contentType: 'application/json',
      body: '{"truncated',
    });
  });
}

async function play(scene: Scene, write: Write) {
  const { page, sandbox } = scene;
  const { method, path } = addressOf(write);
  if (write.screen) await showScreen(page, write.screen);
  await fillForm(scene, write);

  for (const fault of FAULTS) {
    if (fault === 'garbage' && write.ignoresBody) continue;
    const undo = sandbox.fail(path, fault, { method });
    await test.step(String(fault), () => expectFailure(scene, write, fault));
    undo();
  }
  for (const request of write.needs ?? []) {
    const need = addressOf({ request });
    const undo = sandbox.fail(need.path, 'stall', { method: need.method, times: 1 });
    await test.step(`no answer to ${request}`, () => expectFailure(scene, { ...write, request }, 'stall'));
    undo();
  }

  if (write.ignoresBody) await garbleAnswer(page, write);
  await test.step('success', () => expectSuccess(scene, write));
  if (write.ignoresBody) await page.unrouteAll({ behavior: 'wait' });
}

for (const { name, launch, writes } of writeGroups) {
  test(`a failed write changes nothing and can be sent again: ${name}`, async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    // Failures are logged. One that is not caught, or that is the program's own, still fails.
    expectErrors(new RegExp(`^(?!.*(${PROGRAM_ERROR.source}))`, 's'));
    const rows = writes(sandbox);
    await prepareLongWaits(page);
    await app.open(launch);
    for (const write of rows) await test.step(write.name, () => play({ app, page, sandbox }, write));
  });
}
