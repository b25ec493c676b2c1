import { expect, type Page } from '@playwright/test';
import type { SampleAccount, Sandbox } from '@sandbox/index';
import type { SystemName } from '@/platform/system/interface';
import { type DeviceSeed, SimulatedDevice } from './device';

const LANGUAGE_VALUES = { tr: '1', en: '2', es: '3', pt: '4' };

/** What a device has stored once its owner has been through the intro and the tours. */
const PAST_FIRST_RUN = {
  isPermissionsLocation: 'true',
  isPermissionsNotification: 'true',
  homeTutorialBasicCompleted: 'true',
  mapTutorialCompleted: 'true',
  swipeDemoAnimation: 'true',
};

export interface LaunchOptions {
  /** Starts signed in. The account's own language then wins over `language`. */
  as?: Pick<SampleAccount, 'id'>;
  /** The link that launches the app. */
  link?: string;
  language?: keyof typeof LANGUAGE_VALUES;
  theme?: 'light' | 'dark';
  /** Further entries of the key-value store. */
  storage?: Record<string, string>;
  /** What differs on this device from the sample one. */
  device?: DeviceSeed;
  /** A fresh install, with the intro and the tours still to come. */
  isFirstRun?: boolean;
}

/** What the key-value store holds at a launch. */
export const storeFor = ({ isFirstRun, language, theme, storage }: LaunchOptions): Record<string, string> => ({
  ...(!isFirstRun && PAST_FIRST_RUN),
  ...(language && { language: LANGUAGE_VALUES[language] }),
  ...(theme && { themeMenu: theme }),
  ...storage,
});

/** The built app in one page, against one sandbox. */
export class App {
  readonly device: SimulatedDevice;

  constructor(
    readonly page: Page,
    private readonly origin: string,
    private readonly sandbox: Sandbox,
    private readonly os: SystemName,
  ) {
    this.device = new SimulatedDevice(page);
  }

  /** Launches the app without waiting for any screen. */
  async launch(options: LaunchOptions = {}): Promise<void> {
    await this.load('/', options, options.link ? { link: options.link } : {});
  }

  /** Launches the app and waits for the splash screen to go. */
  async open(options: LaunchOptions = {}): Promise<void> {
    await this.launch(options);
    await this.waitUntilStarted();
  }

  /** Starts the app again on what the device has kept, without the link that first launched it. */
  async restart(): Promise<void> {
    await this.page.goto(`${this.origin}/?os=${this.os}`);
    await this.waitUntilStarted();
  }

  /** Opens the kit's gallery at one file of `e2e/gallery/sections/`. */
  async openGallery(section: string, options: LaunchOptions = {}): Promise<void> {
    await this.load('/gallery', options, {
      section,
      language: options.language ?? 'en',
      theme: options.theme ?? 'light',
    });
    await expect(this.page.getByTestId('gallery')).toBeVisible();
  }

  private async waitUntilStarted() {
    await expect(this.page.getByTestId('app-ready')).toBeAttached({ timeout: 45_000 });
  }

  private async load(path: string, options: LaunchOptions, query: Record<string, string>) {
    const entries = Object.entries(storeFor(options)).map(([key, value]): [string, string] => [`store:${key}`, value]);
    if (options.as) entries.push(['secure:token', JSON.stringify(this.sandbox.signIn(options.as))]);

    if (options.device) await this.device.seed(options.device);
    await this.page.addInitScript(storeOnce, { entries, origin: this.origin, marker: `seeded:${crypto.randomUUID()}` });
    await this.page.goto(`${this.origin}${path}?${new URLSearchParams({ os: this.os, ...query })}`);
  }
}

/** Runs in the page at every load, but a reload must find what the app itself has stored since. */
function storeOnce({ entries, origin, marker }: { entries: [string, string][]; origin: string; marker: string }) {
  if (window !== window.top || location.origin !== origin || localStorage.getItem(marker)) return;
  localStorage.setItem(marker, 'true');
  for (const [key, value] of entries) localStorage.setItem(key, value);
}
