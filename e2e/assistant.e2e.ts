import type { Page } from '@playwright/test';
import { Level, placeFields } from '@sandbox/geography';
import { type Sandbox, samplePlace } from '@sandbox/index';
import { assistantStore } from '@sandbox/routes/assistant';
import { answers, ask, chatInput, holdAnswers, openChat, questions, streamingAnswer } from './support/assistant';
import { button, signIn } from './support/auth';
import { chooseOption, topWindow } from './support/controls';
import type { SimulatedDevice } from './support/device';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, openDrawer, screenViews, storedTrail } from './support/frame';
import { crumbs, startAt } from './support/map';
import { openSettings, shownButton, signOutThroughSettings } from './support/settings';

const posted = (sandbox: Sandbox) => sandbox.requestsTo('/evaluate', 'POST').map(({ body }) => body);
const card = (page: Page, type: string) => page.getByTestId(`widget-${type}`).first();
const events = async (device: SimulatedDevice) =>
  (await device.callsTo('analytics.logEvent')).flat().filter((name) => String(name).startsWith('ilvar_'));
const inThread = { thread_id: expect.stringMatching(/.{8}/) };

test.beforeEach(({ sandbox }) => {
  sandbox.state(assistantStore).wordMs = 5;
});

test('a prompt posts the place, its answer grows, and questions typed meanwhile follow in the thread', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  const kadikoy = samplePlace('kadikoy', Level.County);
  const release = holdAnswers(sandbox);
  await openChat(app, startAt(kadikoy));
  await page.getByRole('tab', { name: 'Analyze' }).click();
  await button(page, 'What are the average rents in my area?').click();

  await expect(streamingAnswer(page)).toContainText('This is the housing market in Kadıköy');
  await expect(streamingAnswer(page)).not.toContainText('sample answer');
  await expect(page.getByText('Sample', { exact: true })).toBeVisible();
  await ask(page, 'Second');
  await ask(page, 'Third');
  await expect(questions(page)).toHaveCount(3);
  const place = { cityName: 'İstanbul', county: placeFields(kadikoy).CountyId, district: 0, level: Level.County };
  expect(posted(sandbox)).toMatchObject([{ ...place, language: 2, currency: 1, thread_id: '' }]);

  release();
  await expect
    .poll(() => posted(sandbox).slice(1))
    .toMatchObject([
      { user_message: 'Second', ...inThread },
      { user_message: 'Third', ...inThread },
    ]);
  await expect(streamingAnswer(page)).toHaveCount(0);
  await expect(card(page, 'trend').or(answers(page)).last()).toBeInViewport();
  expect(await device.callsTo('pushPlatform.sendDeviceEvent')).toContainEqual([
    'ilvar_tab',
    expect.objectContaining({ prompt_category: 'analysis', county_name: 'Kadıköy', widget: 'trend' }),
  ]);
});

test('whoever scrolls up while an answer is written reads on there, until they are back at the end or ask again', async ({
  app,
  page,
  sandbox,
}) => {
  const paragraphs = Array.from(
    { length: 40 },
    (_, index) => `Paragraph ${index} about the prices of flats by the sea.`,
  );
  Object.assign(sandbox.state(assistantStore), {
    wordMs: 15,
    answer: { role: 'assistant', content: paragraphs.join('\n\n') },
  });
  const scroll = async (by: number) => {
    await page.getByTestId('messages').hover();
    await page.mouse.wheel(0, by);
  };
  const paragraph = (index: number) => page.getByText(`Paragraph ${index} `).last();
  await openChat(app);
  await ask(page, 'First');
  await expect(paragraph(12)).toBeInViewport();
  await scroll(-2000);
  await expect(questions(page)).toBeInViewport();

  await expect(paragraph(16)).toBeAttached();
  await expect(questions(page)).toBeInViewport();
  await scroll(5000);
  await expect(paragraph(22)).toBeInViewport();
  await scroll(-5000);
  await expect(answers(page)).toHaveCount(1);
  await expect(button(page, 'Read aloud')).toBeAttached();
  await expect(questions(page)).toBeInViewport();

  await ask(page, 'Second');
  await expect(questions(page).last()).toBeInViewport();
  await expect(streamingAnswer(page)).toBeInViewport();
});

test('each kind of card is reported, and does what it says', async ({ app, page, device, sandbox }) => {
  await openChat(app, startAt(samplePlace('besiktas', Level.County)));
  await ask(page, 'Show me all the cards');
  await expect(answers(page)).toHaveCount(1);
  const kinds = ['trend', 'demographics', 'location', 'valuation', 'agents', 'comparable', 'support'];
  await expect
    .poll(() => events(device))
    .toEqual(['ilvar_view', 'ilvar_response', ...kinds.map((kind) => `ilvar_widget_${kind}`), 'ilvar_tab']);

  await button(page, 'Tavorin').click();
  await expect.poll(async () => (await events(device)).at(-1)).toBe('ilvar_widget_click');
  await card(page, 'support').click();
  await expect(topWindow(page).locator('iframe')).toBeVisible();
  await topWindow(page).getByRole('button', { name: 'Close' }).click();

  const screens = {
    valuation: 'ValuationDetail',
    agents: 'AgentDetail',
    comparable: 'ComparableDetail',
    location: 'Map',
    trend: 'Analysis',
    demographics: 'Analysis',
  };
  for (const [kind, screen] of Object.entries(screens)) {
    await card(page, kind).click();
    await expect.poll(async () => (await screenViews(device)).at(-1)).toBe(screen);
    if (kind === 'location') expect((await storedTrail(device)).length).toBeGreaterThan(4);
    if (kind === 'demographics') await expect(page.getByRole('tab', { name: 'Census', selected: true })).toBeVisible();
    await (screen === 'Analysis' ? mainTab(page, 'Ilvar') : shownButton(page, 'Back')).click();
  }
  expect((await storedTrail(device)).at(-1)).toBe('Beşiktaş');

  await button(page, 'Location and address is correct').click();
  await expect.poll(() => posted(sandbox).at(-1)).toMatchObject({ user_message: 'Location and address is correct' });
  await expect(page.getByText('Please confirm the location')).toHaveCount(0);
});

test('a past thread takes the place of a streaming answer, is continued, and can be deleted', async ({
  app,
  page,
  sandbox,
}) => {
  const release = holdAnswers(sandbox);
  await openChat(app);
  await ask(page, 'Dropped');
  await expect(streamingAnswer(page)).toContainText('housing market');

  const openHistory = async () => (await openDrawer(page)).getByRole('button', { name: 'Ilvar History' }).click();
  const thread = (title: string) => topWindow(page).getByRole('button', { name: title, exact: true });
  const sheet = page.getByRole('dialog', { name: 'Ilvar History' });
  const crosses = sheet.getByRole('button', { name: /^Delete: / });
  await openHistory();
  await expect(thread('Dropped')).toBeVisible();
  // A thread that arrives late moves no other thread's cross.
  await expect(crosses.last()).toHaveAccessibleName('Delete: Dropped');
  await thread('Agents near Fenerbahçe').click();
  await expect(questions(page)).toHaveText(['Agents near Fenerbahçe']);
  release();
  await ask(page, 'And support?');
  await expect(answers(page)).toHaveText([/These agents/, /support team/]);
  expect(posted(sandbox).at(-1)).toMatchObject({ thread_id: expect.stringMatching(/^thread-.*-3$/) });

  await button(page, 'Start New Chat').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  await mainTab(page, 'Home').click();
  await mainTab(page, 'Ilvar').click();
  const welcome = page.getByText('How can I help you today?');
  await expect(welcome).toBeVisible();

  await openHistory();
  await thread('Dropped').click();
  await expect(questions(page)).toHaveText(['Dropped']);
  await openHistory();
  for (let left = 4; left > 0; left--) {
    await expect(crosses).toHaveCount(left);
    await crosses.first().click();
  }
  await expect(sheet).toHaveCount(0);
  await expect(welcome).toBeVisible();
});

test('an answer spoken twice is fetched once; when the service fails, the device speaks', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  await openChat(app);
  await ask(page, 'Help');
  for (const plays of [1, 2]) {
    await button(page, 'Read aloud').click();
    const playedSeconds = () => page.evaluate(() => document.querySelector('audio')?.currentTime ?? 0);
    await expect.poll(playedSeconds, { intervals: [50] }).toBeGreaterThan(0);
    if (plays === 1) await button(page, 'Stop reading').click();
    await expect(page.locator('audio')).toHaveCount(0);
  }
  expect(sandbox.requestsTo('/audio/speech', 'POST')).toHaveLength(1);

  sandbox.fail('/audio/speech', 500);
  await ask(page, 'Prices');
  await expect(answers(page)).toHaveCount(2);
  await button(page, 'Read aloud').last().click();
  await expect.poll(() => device.callsTo('speechOutput.speak')).toEqual([[expect.stringContaining('market'), 'en-US']]);
});

test('hands-free, dictation sends itself, the answer is read once, and the microphone opens again', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openChat(app, { device: { speechRecognition: { sentences: ['I need help'] } } });
  await button(page, 'Voice chat').click();
  await expect(chatInput(page)).toHaveValue('I need help');
  await expect(button(page, 'Send Message')).toBeDisabled();
  await expect(questions(page)).toHaveText(['I need help']);

  await expect(chatInput(page)).toHaveAttribute('placeholder', 'Listening...', { timeout: 15_000 });
  await expect(chatInput(page)).toHaveAttribute('placeholder', 'Ask Ilvar');
  expect(await device.callsTo('speechRecognition.start')).toEqual([['en-US'], ['en-US']]);
  expect(await device.callsTo('audio.play')).toHaveLength(1);
  expect(posted(sandbox)).toHaveLength(1);
});

test('dictation goes on from what was typed, and the voice chat leaves alone what is being typed', async ({
  app,
  page,
  device,
}) => {
  await openChat(app, { device: { speechRecognition: { sentences: ['to sell my home', 'I need help'] } } });
  await chatInput(page).fill('Is it time');
  await button(page, 'Dictate').click();
  await expect(questions(page)).toHaveText(['Is it time to sell my home']);
  await expect(answers(page)).toHaveCount(1);

  await button(page, 'Voice chat').click();
  await expect(questions(page)).toHaveText([/my home$/, 'I need help']);
  await expect(button(page, 'Stop reading')).toBeEnabled();
  await chatInput(page).fill('And a bigger fl');
  await expect(button(page, 'Read aloud')).toHaveCount(2);
  await expect(chatInput(page)).toBeEditable();
  await expect(chatInput(page)).toHaveValue('And a bigger fl');
  expect(await device.callsTo('speechRecognition.start')).toHaveLength(2);
});

test('a link opens no microphone, and leaving the chat closes it with nothing sent', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openChat(app, {
    link: 'tavorin://en/ilvar?conversation=1',
    device: { speechRecognition: { sentences: ['I need help', 'I need help', 'I need help'] } },
  });
  const leavings = [
    async () => {
      await button(page, 'Feedback').click();
      await page.frameLocator('iframe').getByRole('button', { name: 'Send' }).click();
      await expect(page.locator('iframe')).toHaveCount(0);
    },
    () =>
      mainTab(page, 'Home')
        .click()
        .then(() => mainTab(page, 'Ilvar').click()),
    () =>
      page.evaluate(() => {
        Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
        document.dispatchEvent(new Event('visibilitychange'));
      }),
  ];
  for (const leave of leavings) {
    await chatInput(page).fill('');
    await button(page, 'Voice chat').click();
    await expect(chatInput(page)).toHaveValue(/^I/);
    await leave();
    await expect(button(page, 'Send Message')).toBeEnabled();
  }

  expect(await device.callsTo('speechRecognition.start')).toHaveLength(leavings.length);
  expect(posted(sandbox)).toEqual([]);
});

test('a double tap on what leads to the chat neither opens the microphone there nor asks a question', async ({
  app,
  page,
  device,
}) => {
  await app.open();
  await mainTab(page, 'Analysis').click();
  await shownButton(page, 'Ask Ilvar').dblclick({ delay: 60 });
  await expect(chatInput(page)).toBeVisible();

  await mainTab(page, 'Valuations').click();
  await shownButton(page, 'More actions').click();
  await page.getByRole('menuitem', { name: 'Ask Ilvar' }).dblclick({ delay: 60 });
  // Either would lead a visitor to the sign-in, as this tap does.
  await button(page, 'Dictate').click();
  await expect.poll(async () => (await screenViews(device)).filter((name) => name === 'Login')).toHaveLength(1);
});

test('a failed question and a failed thread say so, and can be tried again', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  await openChat(app);
  sandbox.fail('/evaluate', 502, { times: 1 });
  await ask(page, 'Help');
  await expect(button(page, 'Try Again')).toBeVisible();
  expect(await events(device)).toEqual(['ilvar_view']);
  await button(page, 'Try Again').click();
  await expect(answers(page)).toHaveText([/support team/]);
  await expect(questions(page)).toHaveText(['Help']);

  await (await openDrawer(page)).getByRole('button', { name: 'Ilvar History' }).click();
  const thread = topWindow(page).getByRole('button', { name: 'Agents near Fenerbahçe', exact: true });
  await expect(topWindow(page).getByRole('button', { name: 'Help', exact: true })).toBeVisible();
  // The drawer reads its list at the same address.
  const mend = sandbox.fail('/history', 502);
  await thread.click();
  await expect(button(page, 'Try Again')).toBeVisible();
  mend();
  await button(page, 'Try Again').click();
  await expect(questions(page)).toHaveText(['Agents near Fenerbahçe']);
});

test('the settings choose the voice, the dictation language and what Enter does', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openChat(app);
  await chatInput(page).fill('Help');
  await chatInput(page).press('Enter');
  await expect(chatInput(page)).toHaveValue('Help\n');

  await openSettings(page, 'Ilvar');
  await chooseOption(page, 'Mood', '😌  Soothing');
  await chooseOption(page, 'Dictation Language', '🇪🇸  Español');
  await chooseOption(page, 'Enter Key Behavior', 'Send Message');
  await button(page, 'Test Voice').click();
  await expect.poll(() => device.callsTo('audio.play')).toHaveLength(1);
  await expect(button(page, 'Test Voice')).toBeEnabled();
  expect(sandbox.requestsTo('/audio/speech')).toMatchObject([{ body: { voice: 'shimmer', input: "Hi, I'm Ilvar." } }]);

  for (const _ of ['Ilvar', 'Settings']) await shownButton(page, 'Back').click();
  await page.getByTestId('drawer').getByRole('button', { name: 'Home' }).click();
  await mainTab(page, 'Ilvar').click();
  for (const text of ['  ', 'Help']) {
    await chatInput(page).fill(text);
    await chatInput(page).press('Enter');
  }
  await expect(questions(page)).toHaveText(['Help']);
  await button(page, 'Dictate').click();
  await expect.poll(() => device.callsTo('speechRecognition.start')).toEqual([['es-ES']]);
});

test("after a sign-out the conversation is gone, and a visitor's question waits in the input for their sign-in", async ({
  app,
  page,
  device,
}) => {
  await openChat(app);
  await ask(page, 'Help');
  await expect(answers(page)).toHaveCount(1);
  await button(page, 'Feedback').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Send' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);

  await signOutThroughSettings(page);
  await expect.poll(() => device.stored('token', 'secure')).toBeNull();
  await mainTab(page, 'Ilvar').click();
  await expect(page.getByText('How can I help you today?')).toBeVisible();
  await expect(button(page, 'Feedback')).toHaveCount(0);

  await ask(page, 'What is a flat in Moda worth?');
  await expect.poll(async () => (await screenViews(device)).at(-1)).toBe('Login');
  await shownButton(page, 'Back').click();
  await button(page, 'How much is my home worth?').click();
  await signIn(page, sampleAccounts.owner);
  await button(page, 'Send Message').click();
  await expect(questions(page)).toHaveText(['What is a flat in Moda worth?']);
});

test.describe('on a tablet', () => {
  test.use(devices.androidTablet);

  test('the map beside the chat follows the answer', async ({ app, page, sandbox }) => {
    const { CountryId, CityId, CityName } = placeFields(samplePlace('cankaya'));
    const widgets = [{ type: 'support' }, { type: 'trend', countryId: CountryId, cityId: CityId, level: Level.City }];
    sandbox.state(assistantStore).answer = { role: 'assistant', content: 'Look there.', widgets };
    await openChat(app, startAt(samplePlace('kadikoy', Level.County)));
    await ask(page, 'Where?');
    await expect(crumbs(page).last()).toHaveText(CityName);
  });
});
