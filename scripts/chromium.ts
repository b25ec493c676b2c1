import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];
const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
const MISSING =
  'No Chromium found: install it (on Debian, `apt-get install chromium`) or set CHROMIUM_PATH to a Chromium or Chrome program.';

function onPath(names: string[]): string[] {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name)));
}

function findChromium(): string | undefined {
  const { CHROMIUM_PATH } = process.env;
  return (CHROMIUM_PATH ? [CHROMIUM_PATH] : [...onPath(NAMES), MAC_CHROME]).find(existsSync);
}

/** How journeys and benchmarks start the browser: the machine's own, kept off the network. */
export function chromiumLaunchOptions() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(MISSING);
  return {
    executablePath,
    args: ['--disable-gpu', '--disable-quic', '--disable-background-networking', '--disable-component-update'],
  };
}

/** Installs Debian's package where there is no browser and we have the right to. */
export async function ensureChromium(): Promise<void> {
  const canInstall = !process.env.CHROMIUM_PATH && process.getuid?.() === 0 && onPath(['apt-get']).some(existsSync);
  if (!findChromium() && canInstall) {
    console.log('Installing Chromium…');
    await run('apt-get update && apt-get install -y chromium', {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
      quiet: true,
    });
  }
  if (!findChromium()) throw new Error(MISSING);
}
