import { expect, type Page, type Request } from '@playwright/test';
import { agentById, agentDetail } from '@sandbox/data/agents';
import { ringingAlertOf } from '@sandbox/data/alerts';
import { articlesIn } from '@sandbox/data/articles';
import { openChallenge } from '@sandbox/data/challenges';
import { contactsOf } from '@sandbox/data/contacts';
import { listingDetail, listingRow, sampleListing, sampleListings } from '@sandbox/data/listings';
import { type Sandbox, sampleAccounts } from '@sandbox/index';
import { favoritesStore } from '@sandbox/routes/favorites';
import type { ScreenName, ScreenParams, Target } from '@/core/navigation';
import { files } from '@/locales';
import { completeContact } from '@/services/contacts/records';
import { sampleProperty } from './valuationEntry';

const { agent, owner } = sampleAccounts;

/** Parameters for every screen, as the sample agent would come to it. A new screen is a type error here. */
function sampleParams(sandbox: Sandbox, language: number): { [Screen in ScreenName]: ScreenParams[Screen] } {
  const { settings, state } = sandbox;
  const alert = ringingAlertOf(agent.id);
  const profile = agentById(sandbox, agent.id);
  const [favorites] = state(favoritesStore)[agent.id] ?? [];
  const [article] = articlesIn(language, sandbox);
  const [contact] = contactsOf(state, agent.id);
  if (!profile || !favorites || !article || !contact) throw new Error('The sample agent lacks some sample data.');
  const listings = sampleListings(9);
  const proof = {
    email: owner.email,
    phone: owner.phone,
    verificationToken: openChallenge(state, 'second step', owner.id).token,
  };

  return {
    Home: {},
    Valuations: {},
    AI: {},
    Investment: {},
    Analysis: {},
    Agents: {},
    Assistant: {},
    Map: {},
    ValuationType: {},
    ValuationAddHousing: {},
    ValuationAddLand: {},
    ValuationAddPlot: {},
    ValuationAddCommercial: {},
    ValuationDetail: { Id: sampleProperty(sandbox, 'Bahariye Flat').Id },
    ComparableDetail: { TavorinId: sampleListing().id },
    PackagesReport: {},
    AgentDetail: { item: agent.id },
    AgentDetailComment: { agent: { Results: [agentDetail(sandbox, profile, language)] } },
    ConsultancyRequests: {},
    ContactDetail: { item: completeContact({ ...contact, Following: true }) },
    AlertAdd: {},
    AlertEdit: { id: alert.Id },
    AlertDetail: { id: alert.Id, name: alert.Name },
    AlertMap: { listings: listings.map((listing) => listingRow(settings, listing)), name: alert.Name },
    Favorites: {},
    ComparisonScreen: {
      listName: favorites.Name,
      selectedId: favorites.Comparables[0] ?? '',
      listings: Object.fromEntries(listings.map((listing) => [listing.id, listingDetail(settings, listing)])),
    },
    NotificationList: {},
    NotificationDetail: {},
    Announcement: {},
    Notifications: {},
    Blog: {},
    BlogDetail: { name: article.details[0]?.name ?? '' },
    Settings: {},
    Activities: {},
    Account: {},
    Languages: {},
    Currency: {},
    Themes: {},
    IlvarSettings: {},
    MapSettings: {},
    StorageManager: {},
    ProfileInformation: {},
    Availability: {},
    SpokenLanguages: {},
    AgencyDetails: {},
    AboutMe: {},
    Certificates: {},
    Login: {},
    Register: {},
    SellWithAgent: {},
    Verification: proof,
    VerificationMobile: { phone: proof.phone, verificationToken: proof.verificationToken },
    EmailList: { ...proof, verificationCode: '123456', emailList: [owner.email, agent.email], registered: true },
    ForgotPassword: {},
    Activation: { email: owner.email },
    CompleteAccount: {},
    ForceUpdate: {},
  };
}

export function everyScreen(sandbox: Sandbox, language: number): Target[] {
  return Object.entries(sampleParams(sandbox, language)).map(([screen, params]) => ({ screen, params }) as Target);
}

/** Holds the page's requests for as long as they are under way. */
export function pendingRequests(page: Page): ReadonlySet<Request> {
  const pending = new Set<Request>();
  page.on('request', (request) => pending.add(request));
  for (const end of ['requestfinished', 'requestfailed'] as const) {
    page.on(end as 'requestfinished', (request) => pending.delete(request));
  }
  return pending;
}

/** Shows a screen over the tabs. */
export async function showScreen(page: Page, target: Target): Promise<void> {
  await page.evaluate('remoteControl.returnToTabs()');
  await page.evaluate(`remoteControl.show(${JSON.stringify(target)})`);
}

export const screenInFront = (page: Page) => page.evaluate(() => window.remoteControl.currentScreenName());

/** Runs in the page: whether a loader comes into sight within a third of a second's frames. */
async function seesLoader() {
  for (let frame = 0; frame < 20; frame++) {
    await new Promise(requestAnimationFrame);
    for (const loader of document.querySelectorAll('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]')) {
      const { top, bottom } = loader.getBoundingClientRect();
      if (bottom > 0 && top < innerHeight && !loader.closest('[aria-hidden=true]')) return true;
    }
  }
  return false;
}

export const showsLoader = (page: Page) => page.evaluate(seesLoader);

export async function loadingEnds(page: Page): Promise<void> {
  await expect.poll(() => showsLoader(page), { message: 'a loader in sight', timeout: 30_000 }).toBe(false);
}

const dictionaryKeys = new Set(Object.values(files).flatMap(({ locale }) => Object.keys(locale)));
const LEAKED_VALUE = /\b(undefined|NaN|Infinity|null|Invalid Date)\b|\[object |\{\{?\w+\}\}?/;
/** In an accessibility snapshot. An icon font's glyph is no name. */
const NAMELESS_CONTROL =
  /^\s*- (button|link|tab|checkbox|radio|switch|textbox|searchbox|combobox|slider|menuitem)(?! "[^"]*[^\s"\ue000-\uf8ff])\b/;

/** What no user may meet on the screen in front: raw keys, leaked values and controls without a label. */
export async function blemishes(page: Page): Promise<string[]> {
  const lines = (await page.locator('body').ariaSnapshot()).split('\n');
  const hasRawKey = (line: string) => line.match(/\b\w+_\w+\b/g)?.some((word) => dictionaryKeys.has(word));
  return lines.filter((line) => hasRawKey(line) || LEAKED_VALUE.test(line) || NAMELESS_CONTROL.test(line));
}
