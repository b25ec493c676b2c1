import { propertiesStore } from '@sandbox/data/properties';
import type { Handset } from '@testing/handset/Handset';
import type { ScreenName } from '@/core/navigation';
import { analysisLink } from '../support/analysis';
import { holdAnswers } from '../support/assistant';
import { valuateAtPoll } from '../support/valuationEntry';
import { expect, inspect, sampleAccounts, test } from './fixtures';
import { wayTo } from './ways';

const { agent, owner } = sampleAccounts;

/** Long enough to notice a timer that renders once a second. */
const IDLE_MS = 2000;

test('after each tap along the tab bar React comes to rest', async ({ open }) => {
  const app = await open({ as: agent });
  await app.reach('Home');
  const tabs = app.labels('tab').slice(-7);
  expect(tabs).toContain('Home');

  // Strides of different lengths come to each tab from three others.
  for (const stride of [1, 3, 5]) {
    for (let turn = 1; turn <= tabs.length; turn++) {
      await app.tap(tabs[(turn * stride) % tabs.length] ?? '', 'tab');
      await app.rest();
    }
  }
  expect(app.screenInFront()).toBe('Home');
  await app.rest(IDLE_MS);
});

test('a tap counts while lists still move', async ({ open }) => {
  const app = await open({ as: owner });
  await app.reach('Home');
  await app.tap(/^All Consultancy Requests/, 'link', () => app.scrollOn());
  await app.reach('ConsultancyRequests');
});

test('a visitor signs in by typing', async ({ open }) => {
  const app = await open();
  await app.reach('Home');
  await app.tap('Menu');
  await inspect(app, 'the drawer');
  await app.tap('Register / Sign In');
  await app.reach('Login');
  await app.tap('Continue with E-mail');
  await app.type('E-mail', owner.email);
  await app.type('Password', owner.password);
  await inspect(app);
  await app.tap('Sign In');
  await app.reach('Home');
  await app.see(/Consultancy Requests/);
});

test('a flat is valued through its wizard', async ({ open, sandbox }) => {
  valuateAtPoll(sandbox, 1);
  const app = await open({ as: owner, link: 'tavorin://en/properties/add/housing' });
  await app.reach('ValuationAddHousing');
  const { properties } = sandbox.state(propertiesStore);
  const before = properties.length;

  await app.tap('My location');
  for (let step = 1; step < 4; step++) {
    await inspect(app, `step ${step}`);
    // A usual value stands there already.
    if (step === 2) await app.type('Gross Area (m²)', '155');
    await app.tap('Next');
  }
  await inspect(app, 'the last step');
  expect(app.keyboardField()).toBeUndefined();
  await app.tap('Calculate');
  await app.reach('ValuationDetail');
  await app.see(/₺/);
  await inspect(app);
  expect(properties).toHaveLength(before + 1);
  expect(properties.at(-1)?.record.Area).toBe(155);
});

/** Searches for a country, follows a link and comes back to the screen, and only then chooses it. */
async function chooseCountryAcrossLink(app: Handset, screen: ScreenName) {
  await app.tap(/^Country code/);
  await app.type(/^Search/, 'port');
  await app.see(/Portugal/);

  app.openLink('tavorin://en/blog');
  await app.reach('Blog');
  await app.tap('Back');
  await app.reach(screen);
  await app.tap(/Portugal/);
}

test("a window makes room for a link's screen, and returns with what was typed in it", async ({ open }) => {
  const app = await open({ as: owner });
  await app.reach('Home');
  await app.show({ screen: 'Account' });
  await chooseCountryAcrossLink(app, 'Account');
  await app.until('the chosen code', () => app.labels().some((label) => label.includes('+351')));
});

test('an app-wide form makes room for a link with the window over it, and both return', async ({ open }) => {
  const app = await open({ as: agent });
  await app.reach('Home');
  await app.show({ screen: 'Assistant', params: { activeTab: 'contact' } });
  await app.tap('Add Contact');
  await app.type('Name', 'Nil');
  await chooseCountryAcrossLink(app, 'Assistant');
  await app.see(/\+351/);
  // Only a field with a text has it.
  expect(app.labels()).toContain('Clear');
});

test("Android's back key leaves each form that saves itself, and saves it", async ({ open, os, sandbox }) => {
  test.skip(os === 'ios', 'iOS has no such key');
  const app = await open({ as: agent });
  await app.reach('Home');
  for (const screen of ['Account', 'SpokenLanguages', 'AboutMe', 'AgencyDetails'] as const) {
    await app.show({ screen });
    if (screen === 'AgencyDetails') await app.type('Real Estate Office Name', 'Moda Homes');
    app.pressBack();
    await app.reach('Home');
  }
  const OfficeName = expect.stringContaining('Moda Homes');
  expect(sandbox.requestsTo('/users/UpdateUserProfileDetail')).toMatchObject([{ body: { OfficeName } }]);
});

test('a visitor asks for an agent from Home, in the form that opens over the agents', async ({ open, sandbox }) => {
  const app = await open();
  await app.reach('Home');
  await app.tap('More actions');
  await app.tap('Find Agent', 'menuitem');
  await app.reach('Agents');
  await app.type('Name', 'Ada nur');
  app.pressReturn();
  expect(app.keyboardField()).toBe('Name');
  await app.until('the keyboard', () => app.keyboardField() === 'Last Name');
  await app.type('Last Name', 'Demir');
  await app.type('Phone', '5321112233');
  for (const box of app.labels('checkbox')) await app.tap(box, 'checkbox');
  await inspect(app);
  await app.tap('Send Request');
  await app.until('the request', () => sandbox.requestsTo('/consultancy').length === 1);
  expect(sandbox.requestsTo('/consultancy')).toMatchObject([{ body: { name: 'Ada Nur' } }]);
});

test("a window that asks for a text opens with Android's keyboard", async ({ open, os }) => {
  test.skip(os === 'ios', 'on iOS a field has the focus as soon as its window shows');
  const app = await open({ as: owner });
  const keyboardFor = (field: string) => app.until(`the keyboard for ${field}`, () => app.keyboardField() === field);
  await app.reach('Home');
  await app.tap('Search');
  await keyboardFor('Address');
  await app.show({ screen: 'Favorites' });
  await app.tap('Create List');
  await keyboardFor('List Name');
  await app.show({ screen: 'Account' });
  await app.tap('Delete Account');
  await keyboardFor('delete account');
  await app.tap('Cancel');
  await app.type('E-mail', '.tr');
  await app.tap('Verify your e-mail');
  await keyboardFor('Code digit 1');
});

test('the assistant streams its answer', async ({ open, sandbox }) => {
  const sendTheRest = holdAnswers(sandbox);
  const app = await open({ as: owner, link: 'tavorin://en/ilvar' });
  await app.type('Ask Ilvar', 'Show me all the cards');
  await app.tap('Send Message');
  await app.see(/Here is one card/);
  sendTheRest();
  await app.see(/Avg. Marketing Period/);
  await inspect(app);
});

test("Ilvar's field stays above the tab bar of an upright tablet while one types", async ({ open }) => {
  const app = await open({ as: owner, link: 'tavorin://en/ilvar', viewport: { width: 800, height: 1280 } });
  await app.reach('AI');
  app.raiseKeyboard();
  await app.rest();
  const field = app.frameOf('Ask Ilvar');
  expect(field.y + field.height).toBeLessThan(app.frameOf('Home').y);
});

test('the note in a sheet stays above the keyboard', async ({ open, os, phone }) => {
  const app = await open({ as: agent });
  await app.reach('Home');
  await app.show({ screen: 'ConsultancyRequests' });
  // A tap is lost if the list draws its cards anew just then.
  await app.rest(1000);
  await app.tap('Terminate');
  for (const name of ['How Did It Close?', 'Deal Won/Successful', 'Closure Reason', 'Completed the sale']) {
    await app.tap(name);
  }
  await app.type('Closure Note', 'Sold');

  const keyboardHeight = 380;
  app.raiseKeyboard(keyboardHeight);
  const noteEnd = () => {
    const { y, height } = app.frameOf('Closure Note');
    // Android itself scrolls to the field, if the sheet lets it.
    if (os === 'android') app.scrollOn();
    return y + height;
  };
  await expect.poll(noteEnd).toBeLessThan(phone.viewport.height - keyboardHeight);
});

test("each tab of a contact's page is laid out", async ({ open, sandbox }) => {
  const app = await open({ as: agent });
  await app.reach('Home');
  await app.show(...wayTo(sandbox, 'ContactDetail'));
  for (const tab of app.labels('tab')) {
    await app.tap(tab, 'tab');
    await inspect(app, `the tab ${tab}`);
  }
});

test('each tab of the analysis is laid out, on a narrow phone', async ({ open }) => {
  const app = await open({ link: analysisLink('kadikoy'), viewport: { width: 320, height: 640 } });
  await app.reach('Analysis');
  for (const tab of ['Average', 'Change', 'Breakdown', 'Sales', 'Census', 'Commercial Parameters', 'Election']) {
    await app.tap(tab, 'tab');
    await inspect(app, `the tab ${tab}`);
  }
});

test('an agent is rated, up to the comment', async ({ open, sandbox }) => {
  const app = await open({ as: agent });
  await app.reach('Home');
  await app.show(...wayTo(sandbox, 'AgentDetailComment'));
  for (const answer of ['Yes', 'Yes', '5/5', 'Next']) {
    await app.tap(answer);
    await inspect(app, `the step after "${answer}"`);
  }
  await app.see('0/2000');
});
