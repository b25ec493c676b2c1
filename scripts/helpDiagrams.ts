import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { themeColors } from '../src/core/theme/palette';
import { chromiumLaunchOptions } from './chromium';
import { main } from './run';

const { tavorinBlue: blue, tavorinRed: red, text: ink, textLight: grey, gray300, background } = themeColors.light;
const TINT = '#DCEEFF';
const SIZE = { width: 300, height: 200 };

// biome-ignore format: a table
const words = {
  tr: {
    living: 'Salon', room: 'Oda', kitchen: 'Mutfak', bath: 'Banyo', balcony: 'Balkon', stairs: 'Merdiven', lift: 'Asansör',
    counted: 'Brüt alana dahil', notCounted: 'Dahil değil (ortak alan)',
    floors: ['Bodrum', 'Giriş katı (0)', '1. kat', '2. kat', '3. kat'], total: 'Toplam kat', skipped: 'Sayılmaz',
    north: 'Kuzey', south: 'Güney', east: 'Doğu', west: 'Batı', home: 'Konut', open: 'Açık cephe', closed: 'Kör cephe',
  },
  en: {
    living: 'Living room', room: 'Room', kitchen: 'Kitchen', bath: 'Bath', balcony: 'Balcony', stairs: 'Stairs', lift: 'Lift',
    counted: 'Gross area', notCounted: 'Not included (common)',
    floors: ['Basement', 'Entrance (0)', 'Floor 1', 'Floor 2', 'Floor 3'], total: 'Total floors', skipped: 'Not counted',
    north: 'North', south: 'South', east: 'East', west: 'West', home: 'Home', open: 'Open facade', closed: 'No windows',
  },
};
type Words = (typeof words)['en'];

const label = (x: number, y: number, text: string, { fill = ink, size = 10, anchor = 'middle' } = {}) =>
  `<text x="${x}" y="${y}" dy=".35em" fill="${fill}" font-size="${size}" text-anchor="${anchor}">${text}</text>`;

const line = (path: string, stroke: string, width = 1.5) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round"/>`;

function box([x, y, width, height]: [number, number, number, number], fill: string, stroke: string, text = '') {
  const rectangle = `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" stroke="${stroke}" stroke-width="1.5"/>`;
  return rectangle + label(x + width / 2, y + height / 2, text);
}

const key = (x: number, y: number, fill: string, text: string) =>
  box([x, y - 5, 10, 10], fill, fill) + label(x + 15, y, text, { anchor: 'start' });

const grossArea = (w: Words) => [
  box([222, 16, 62, 78], gray300, grey, w.stairs),
  box([222, 94, 62, 42], gray300, grey, w.lift),
  box([16, 16, 112, 70], TINT, blue, w.living),
  box([128, 16, 94, 70], TINT, blue, w.kitchen),
  box([16, 86, 76, 50], TINT, blue, w.room),
  box([92, 86, 76, 50], TINT, blue, w.room),
  box([168, 86, 54, 50], TINT, blue, w.bath),
  box([16, 136, 112, 26], TINT, blue, w.balcony),
  line('M16 16H222V136H128V162H16Z', blue, 4),
  key(16, 183, blue, w.counted),
  key(140, 183, gray300, w.notCounted),
];

const floorCount = (w: Words) => [
  line('M30 34L95 10L160 34Z', blue, 2),
  ...w.floors.map((name, index) =>
    box([35, 154 - index * 30, 120, 30], index ? TINT : gray300, index ? blue : grey, name),
  ),
  ...[1, 2, 3, 4].map((count) => label(168, 169 - count * 30, String(count), { fill: red, size: 12 })),
  line('M12 154H288', ink, 2),
  line('M182 36H190V150H182M190 93H198', red),
  label(242, 82, w.total, { size: 12 }),
  label(242, 104, '4', { fill: red, size: 22 }),
  label(164, 170, w.skipped, { fill: grey, anchor: 'start' }),
];

const facades = (w: Words) => [
  line('M88 30L212 154M212 30L88 154', gray300, 1),
  box([110, 57, 80, 70], TINT, TINT, w.home),
  line('M110 127V57H190', grey, 5),
  line('M190 54.5V127H107.5', blue, 5),
  line('M124 127h18m16 0h18M190 70v16m0 12v16', background, 2),
  line('M150 50V28m-5 6l5-6l5 6M103 92H81m6-5l-6 5l6 5', grey),
  line('M150 134v22m-5-6l5 6l5-6M197 92h22m-6-5l6 5l-6 5', blue),
  label(150, 17, w.north, { size: 12, fill: grey }),
  label(150, 166, w.south, { size: 12 }),
  label(226, 92, w.east, { size: 12, anchor: 'start' }),
  label(74, 92, w.west, { size: 12, fill: grey, anchor: 'end' }),
  key(16, 186, blue, w.open),
  key(206, 186, grey, w.closed),
];

const pictures = {
  'info_brut_alan-tr': grossArea(words.tr),
  'info_brut_alan-en': grossArea(words.en),
  toplam_kat_4: floorCount(words.tr),
  total_floor_4: floorCount(words.en),
  'yonsema-tr': facades(words.tr),
  'yonsema-en': facades(words.en),
};

/** Draws the pictures of the housing form's help into `src/assets/help/`. */
main(async () => {
  const font = readFileSync('node_modules/@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf', 'base64');
  const style = `@font-face { font-family: Inter; src: url(data:font/ttf;base64,${font}) }
    body { margin: 0; font-family: Inter; background: ${background} }`;

  const browser = await chromium.launch(chromiumLaunchOptions());
  const page = await browser.newPage({ viewport: SIZE, deviceScaleFactor: 3 });
  for (const [name, shapes] of Object.entries(pictures)) {
    await page.setContent(
      `<style>${style}</style><svg viewBox="0 0 ${SIZE.width} ${SIZE.height}">${shapes.join('')}</svg>`,
    );
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot({ path: `src/assets/help/${name}.png` });
  }
  await browser.close();
});
