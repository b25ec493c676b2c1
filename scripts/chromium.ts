import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run';

/** The one without windows comes first: in the others each journey opens a window, which nobody sees. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
];
const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
const MISSING =
  'No Chromium found: install it (on Debian, `apt-get install chromium-headless-shell`) or set CHROMIUM_PATH to a Chromium or Chrome program.';

/** Chromium reads one such list only, so this one takes the place of Playwright's. */
const DISABLED_FEATURES = [
  // Even unseen, each new window would load the address bar's pop-ups: seconds of processor time for every journey.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'PreloadTopChromeWebUI',
  // Those of Playwright's that bear on the journeys.
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

function onPath(names: string[]): string[] {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name)));
}

function findChromium(): string | undefined {
  const { CHROMIUM_PATH } = process.env;
  return (CHROMIUM_PATH ? [CHROMIUM_PATH] : [...onPath(NAMES), MAC_CHROME]).find(existsSync);
}

/**
 * How journeys and benchmarks start the browser: the machine's own, kept off the network. Tools that only read
 * Playwright's configuration come here too, so a missing browser is left for `ensureChromium` to report.
 */
export function chromiumLaunchOptions() {
  return {
    executablePath: findChromium(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      `--disable-features=${DISABLED_FEATURES}`,
    ],
  };
}

/** Installs Debian's package where there is no browser and we have the right to. */
export async function ensureChromium(): Promise<void> {
  const canInstall = !process.env.CHROMIUM_PATH && process.getuid?.() === 0 && onPath(['apt-get']).some(existsSync);
  if (!findChromium() && canInstall) {
    console.log('Installing Chromium…');
    await run('apt-get update && apt-get install -y chromium-headless-shell', {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
      quiet: true,
    });
  }
  if (!findChromium()) throw new Error(MISSING);
}
