import type { LanguageFile } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { storeReview } from '@/platform/storeReview';
import { system } from '@/platform/system';
import { safeOpenURL } from '../links';
import { settings } from '../settings';
import { getStorageItem, setStorageItem } from '../storage';
import type { Theme } from '../theme/palette';

/** The key of the prompt's status: "true" if it must not show again, "false" if the user wants to be asked later. */
const STATUS_KEY = 'reviewStatus';
/** The key of the date that the prompt is planned for. The prompt may already show on the day before. */
const DATE_KEY = 'reviewDateFirst';

const DAY_MS = 24 * 60 * 60 * 1000;

const markAnswered = () => setStorageItem(STATUS_KEY, 'true');
const askInAWeek = () => setStorageItem(DATE_KEY, new Date(Date.now() + 7 * DAY_MS).toISOString());
const logFailure = (error: unknown) => console.warn('Failed to store the state of the review prompt:', error);

/** The app's page in its store. */
export function getStorePageUrl(): string {
  return system.isAndroid
    ? `https://play.google.com/store/apps/details?id=${settings.packageId}`
    : `https://apps.apple.com/app/id${settings.appStoreId}`;
}

function openReviewPage(t: LanguageFile) {
  return safeOpenURL(t, `${getStorePageUrl()}${system.isIOS ? '?action=write-review' : ''}`);
}

/** Whether the prompt may show now. The first check after the installation only sets the date, a week ahead. */
async function isDue(): Promise<boolean> {
  if ((await getStorageItem(STATUS_KEY)) === 'true') return false;
  const date = Date.parse((await getStorageItem(DATE_KEY)) ?? '');
  if (Number.isNaN(date)) await askInAWeek();
  return date - Date.now() < DAY_MS;
}

/** Whether the store accepted the request to show its own dialog. `null` if the dialog could not be requested. */
async function askStore(): Promise<boolean | null> {
  try {
    return (await storeReview.isAvailable()) ? await storeReview.request() : null;
  } catch {
    return null;
  }
}

function askInAlert(t: LanguageFile, userInterfaceStyle: Theme) {
  const answer = (text: string, act: () => Promise<unknown>) => ({ text, onPress: () => act().catch(logFailure) });
  const buttons = [
    answer(t.locale.yes, () => markAnswered().then(() => openReviewPage(t))),
    answer(t.locale.no, markAnswered),
    answer(t.locale.later, () => setStorageItem(STATUS_KEY, 'false').then(askInAWeek)),
  ];
  dialogs.alert(t.locale.rate_tavorin_us, t.locale.rate_tavorin, buttons, { userInterfaceStyle });
}

interface ReviewOptions {
  /** Opens the store's page and does nothing else. */
  openStore?: boolean;
  /** Shows the prompt whatever the user answered before, and whatever the date. */
  force?: boolean;
}

/**
 * Asks for a rating, but not within six days of the first check or of a "Not Now". Never asks again once the user has
 * chosen "Yes" or "No", or the store has accepted the request to show its own dialog.
 */
export async function checkAndShowReview(t: LanguageFile, theme: Theme, options: ReviewOptions = {}): Promise<void> {
  try {
    if (options.openStore) await openReviewPage(t);
    else if (options.force || (await isDue())) {
      const hasRated = await askStore();
      if (hasRated === null) askInAlert(t, theme);
      else if (hasRated) await markAnswered();
    }
  } catch (error) {
    logFailure(error);
  }
}
