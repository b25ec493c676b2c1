/*
 * Draws square SVG pictures of 200 by 200: faces, a neutral figure and office logos. Faces and
 * logos take their choices from a random source seeded with the caller's text, while the figure is
 * fixed. A face is layered from back to front, with one part of the hair under the head and one
 * over it.
 */
import { seeded } from '../data/random';
import { circle, escapeMarkup, line, path, rect, svg } from './markup';

const brandColours = ['#1f5f8b', '#b23a48', '#2e7d5b', '#5b4b9a', '#c77720', '#263859'];

export type Sitter = 'man' | 'woman';

const shortHair = [
  { back: '', front: 'M62 88C54 30 146 30 138 88C132 70 124 62 100 62S68 70 62 88Z' },
  { back: '', front: 'M62 90C48 44 92 24 128 44C146 52 141 76 138 90C130 72 128 66 122 60C100 72 72 62 62 90Z' },
];
const longHair = [
  {
    back: 'M54 150C40 10 160 10 146 150Z',
    front: 'M61 92C56 28 146 30 139 92C124 80 110 68 104 56C94 72 78 82 61 92Z',
  },
  { back: 'M56 124C36 14 164 14 144 124Z', front: 'M61 84C62 30 138 30 139 84C118 68 82 68 61 84Z' },
];

export function drawAvatar(sitter: Sitter, seed: string): string {
  // The sitter is not part of the seed and only selects the list of hair shapes, so a man and a
  // woman with one seed share skin and hair colour.
  const random = seeded('avatar', seed);
  const skin = random.pick(['#f3cfb3', '#e6b590', '#d19c74', '#a9744f']);
  const hair = random.pick(['#2b2118', '#4a3222', '#7b4f2a', '#b98a4a', '#6f6f73']);
  const { back, front } = random.pick(sitter === 'man' ? shortHair : longHair);
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, random.pick(['#dbe9f4', '#f6e4d4', '#dfeee2', '#e8e1f3'])),
    path(back, hair),
    path('M26 200C26 136 174 136 174 200Z', random.pick(brandColours)),
    path('M78 153L100 196L122 153Z', '#fff'),
    rect(87, 120, 26, 46, skin, 13),
    rect(64, 48, 72, 90, skin, 36),
    path(front, hair),
    circle(86, 94, 3.5, '#2b2118'),
    circle(114, 94, 3.5, '#2b2118'),
    line('M88 114Q100 124 112 114', '#9c4f42', 3),
  );
}

export function drawAnonymousAvatar(): string {
  const figure = '#9aa5b4';
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, '#e3e7ed'),
    circle(100, 80, 36, figure),
    path('M30 200C30 108 170 108 170 200Z', figure),
  );
}

export function drawLogo(name: string): string {
  // "Green Door Homes" gives "GD". A leading space makes the first word empty, which leaves a
  // single initial.
  const initials = name
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => word.charAt(0))
    .join('');
  const font = 'font-family="Helvetica,Arial,sans-serif" font-size="64" font-weight="700"';
  // The colour depends on the whole name, so offices with equal initials can still differ.
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, seeded('logo', name).pick(brandColours)),
    line('M44 86L100 42L156 86', '#fff', 11),
    `<text x="100" y="152" text-anchor="middle" ${font} fill="#fff">${escapeMarkup(initials)}</text>`,
  );
}
