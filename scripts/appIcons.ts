import { chromium } from '@playwright/test';
import { logo } from '../src/assets/logo';
import { themeColors } from '../src/core/theme/palette';
import { chromiumLaunchOptions } from './chromium';
import { main } from './run';

const { tavorinRed, pink200, alwaysWhite } = themeColors.light;
const DEEP_RED = '#D90042';

/** The logo's mark, centred on a canvas 100 wide. */
function mark(size: number, color: string): string {
  const offset = (100 - size) / 2;
  const transform = `translate(${offset} ${offset}) scale(${size / logo.height})`;
  return `<path d="${logo.mark}" transform="${transform}" fill="${color}" fill-rule="evenodd"/>`;
}

function tile(radius: number): string {
  return `<linearGradient id="red" x2="1" y2="1">
      <stop stop-color="${pink200}"/><stop offset=".5" stop-color="${tavorinRed}"/><stop offset="1" stop-color="${DEEP_RED}"/>
    </linearGradient>
    <rect width="100" height="100" rx="${radius}" fill="url(#red)"/>`;
}

/** The icon of a quick action on Android, from strokes on a grid of 24. */
function shortcut(strokes: string) {
  const pen = `fill="none" stroke="${tavorinRed}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"`;
  return { pixels: 432, drawing: `<path d="${strokes}" transform="translate(32 32) scale(1.5)" ${pen}/>` };
}

const pictures = {
  icon: { pixels: 1024, drawing: tile(0) + mark(66, alwaysWhite) },
  // Android crops this layer to a shape within its middle two thirds.
  'adaptive-icon': { pixels: 1024, drawing: mark(44, alwaysWhite) },
  splash: { pixels: 512, drawing: mark(100, tavorinRed) },
  favicon: { pixels: 96, drawing: tile(22) + mark(76, alwaysWhite) },
  ic_plus: shortcut('M12 4v16M4 12h16'),
  ic_search: shortcut('M4 10a6 6 0 1 0 12 0a6 6 0 1 0-12 0M14.5 14.5L20 20'),
  ic_calendar_plus: shortcut('M4 5h16v16H4zM8 3v4M16 3v4M12 10.5v6M9 13.5h6'),
  ic_share: shortcut('M12 15V3M8 7l4-4 4 4M5 12v9h14v-9'),
  ic_arrow: shortcut('M4 12h16M14 6l6 6-6 6'),
};

/** Draws the pictures in `src/assets/app/` from the logo's artwork. Run it after a change to the logo. */
main(async () => {
  const browser = await chromium.launch(chromiumLaunchOptions());
  for (const [name, { pixels, drawing }] of Object.entries(pictures)) {
    const page = await browser.newPage({ viewport: { width: pixels, height: pixels } });
    await page.setContent(`<body style="margin:0"><svg viewBox="0 0 100 100" style="display:block">${drawing}</svg>`);
    await page.screenshot({ path: `src/assets/app/${name}.png`, omitBackground: true });
  }
  await browser.close();
});
