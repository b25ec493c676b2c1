/*
 * Draws made-up property pictures as SVG text, 800 by 600. drawPhoto looks up the scene for a kind
 * and hands it a random source seeded with that kind and the caller's seed. The scene and its
 * helpers take their numbers from this one source, so the order of those calls decides the
 * picture, and moving one changes what a seed gives. Shapes are joined from back to front, as
 * later ones cover earlier ones.
 */
import { type Random, seeded } from '../data/random';
import { circle, gradient, line, path, rect, repeat, svg } from './markup';

/**
 * A pair is picked as a whole, top colour first, so the two ends of the gradient fit each other.
 */
const skies = [
  ['#6db3ee', '#e1f1fc'],
  ['#8fb8e8', '#fde9d2'],
  ['#4f9fdc', '#cfeaf5'],
  ['#a9a6dd', '#ffd9b8'],
] as const;
const walls = ['#f3e7d3', '#e9c9a8', '#f5f1ea', '#d9a58b', '#cfd8dc', '#efd9a0'];
const accents = ['#3d6b7d', '#b5583c', '#54705a', '#46506b', '#c08a3e'];
const greens = ['#5c9a5b', '#4a8757', '#77ab5f'];
const GLASS = '#9cc7de';
/**
 * Mostly transparent, so it darkens what lies beneath instead of hiding it.
 */
const SHADE = 'rgba(20,30,50,.14)';

/**
 * The gradient has the fixed id "sky", which the rectangle after it refers to, so a picture should
 * call this once.
 */
function outdoors(random: Random): string {
  const [top, bottom] = random.pick(skies);
  const cloud = () => {
    const [x, y] = [random.integer(0, 700), random.integer(50, 170)];
    return `<g opacity=".75">${rect(x, y, 130, 30, '#fff', 15)}${circle(x + 48, y + 2, 24, '#fff')}${circle(x + 80, y + 6, 18, '#fff')}</g>`;
  };
  return (
    gradient('sky', top, bottom) +
    rect(0, 0, 800, 600, 'url(#sky)') +
    circle(random.integer(60, 740), 95, 38, '#fff6d8') +
    repeat(3, cloud) +
    path(`M0 370Q180 ${random.integer(220, 300)} 400 350T800 310V600H0Z`, '#a9c4c4')
  );
}

/**
 * `ground` is the foot of the trunk and y its top: ground 520 and size 52 give 520 - 93.6 = 426.4.
 * The three circles of the crown scale with size as well.
 */
function tree(x: number, ground: number, size: number, random: Random): string {
  const green = random.pick(greens);
  const y = ground - size * 1.8;
  return (
    rect(x - size / 8, y, size / 4, size * 1.8, '#7a5a40') +
    circle(x, y - size * 0.3, size * 0.8, green) +
    circle(x - size * 0.55, y + size * 0.2, size * 0.6, green) +
    circle(x + size * 0.55, y + size * 0.2, size * 0.6, green)
  );
}

/**
 * The white frame is 3 larger on each side and is drawn first, so the glass leaves only its rim in
 * view.
 */
const pane = (x: number, y: number, width: number, height: number) =>
  rect(x - 3, y - 3, width + 6, height + 6, '#fff', 2) +
  rect(x, y, width, height, GLASS) +
  path(`M${x} ${y}h${width * 0.6}L${x} ${y + height * 0.8}Z`, 'rgba(255,255,255,.3)') +
  rect(x + width / 2 - 1, y, 2, height, '#fff');

const street = (random: Random) =>
  rect(0, 510, 800, 30, '#d5d2cb') +
  rect(0, 540, 800, 60, '#6b7280') +
  repeat(7, (i) => rect(20 + i * 120, 570, 60, 5, '#e5e7eb')) +
  tree(random.integer(50, 110), 520, 52, random) +
  tree(random.integer(690, 750), 520, 46, random);

/**
 * Each block is 260 high and starts at 270 or lower, so it ends at 530 or below. The pavement that
 * street draws later from 510 covers these ends.
 */
const skyline = (random: Random) => repeat(8, (i) => rect(i * 102, random.integer(270, 390), 92, 260, '#c3cfda'));

function apartment(random: Random): string {
  const [floors, columns, accent] = [random.integer(4, 6), random.integer(4, 6), random.pick(accents)];
  // With 4 columns and 5 floors the width is 4 * 76 + 24 = 328 and the top 440 - 310 = 130. The
  // lowest balconies then end at 440, just above the shaded ground floor at 446, whatever the
  // number of floors.
  const [width, top] = [columns * 76 + 24, 440 - floors * 62];
  const left = 400 - width / 2;
  const flat = (floor: number, column: number) => {
    const [x, y] = [left + 28 + column * 76, top + 16 + floor * 62];
    const hasBalcony = column === 0 || column === columns - 1;
    return pane(x, y, 44, 38) + (hasBalcony ? rect(x - 9, y + 26, 62, 20, accent, 2) : '');
  };
  return (
    outdoors(random) +
    skyline(random) +
    rect(left, top, width, 510 - top, random.pick(walls)) +
    rect(left - 10, top - 14, width + 20, 16, accent, 2) +
    repeat(floors, (floor) => repeat(columns, (column) => flat(floor, column))) +
    rect(left, 446, width, 64, SHADE) +
    pane(370, 460, 60, 48) +
    street(random)
  );
}

function villa(random: Random): string {
  const [wall, roof] = [random.pick(walls), random.pick(accents)];
  // The shaded wing at x 450 comes before the main house, whose wall runs to 470 and hides the
  // join.
  return (
    outdoors(random) +
    rect(0, 440, 800, 160, '#8dbf6f') +
    tree(90, 470, 62, random) +
    tree(720, 465, 54, random) +
    rect(450, 340, 190, 130, wall) +
    rect(450, 340, 190, 130, SHADE) +
    path('M440 342V290H600L662 342Z', roof) +
    rect(190, 250, 280, 220, wall) +
    path('M160 254L330 140L500 254Z', roof) +
    repeat(3, (i) => pane(218 + i * 84, 278, 56, 56)) +
    pane(218, 376, 56, 62) +
    pane(386, 376, 56, 62) +
    pane(495, 372, 116, 80) +
    rect(304, 376, 52, 94, '#6d4c35', 3) +
    path('M304 470H356L390 600H250Z', '#e6dccb') +
    (random.chance(0.6)
      ? path('M470 495H700L760 570H490Z', '#f4f1ea') + path('M484 503H694L738 562H499Z', '#58bfdc')
      : '')
  );
}

function shop(random: Random): string {
  const accent = random.pick(accents);
  // Twelve stripes of 40 run from 160 to 640, 10 past the wall on both sides. Their rounded ends
  // reach down to 382, over the window tops at 372, so they are drawn after the panes.
  const stripe = (i: number) => path(`M${160 + i * 40} 320h40v46a20 16 0 0 1 -40 0Z`, i % 2 ? '#fff' : accent);
  return (
    outdoors(random) +
    skyline(random) +
    rect(170, 110, 460, 400, random.pick(walls)) +
    rect(158, 96, 484, 18, accent, 2) +
    repeat(4, (i) => pane(205 + i * 106, 150, 72, 84)) +
    rect(270, 268, 260, 38, '#2f3747', 6) +
    rect(320, 283, 160, 8, '#f3d9a4', 4) +
    pane(196, 372, 270, 112) +
    pane(500, 372, 100, 135) +
    repeat(12, stripe) +
    street(random)
  );
}

function field(random: Random): string {
  const crop = random.pick(['#d9bd62', '#9cc069', '#b79467']);
  // The trees stand at 405, the upper edge of the crop. The furrows fan out below it to give
  // depth: the first runs from x 15 to -510, the last from 785 to 1310.
  return (
    outdoors(random) +
    path('M0 380Q260 320 520 375T800 360V600H0Z', '#86b06e') +
    repeat(7, (i) => tree(40 + i * 118 + random.integer(0, 40), 405, random.integer(16, 28), random)) +
    rect(0, 405, 800, 195, crop) +
    repeat(15, (i) => line(`M${15 + i * 55} 409L${-510 + i * 130} 600`, SHADE, 6)) +
    line('M0 535H800M0 565H800', '#f0e6d2', 5) +
    repeat(9, (i) => rect(20 + i * 95, 515, 10, 85, '#f0e6d2', 3))
  );
}

function interior(random: Random): string {
  // The sofa's colour returns in the hills of the framed picture on the wall.
  const [sofa, cushion] = [random.pick(accents), random.pick(walls)];
  const room =
    rect(0, 0, 800, 600, random.pick(['#efe9df', '#e3e9e6', '#ece3dc', '#e4e7ee'])) +
    rect(0, 440, 800, 160, random.pick(['#c9a279', '#b48a62', '#d8c3a5'])) +
    repeat(4, (i) => rect(0, 468 + i * 36, 800, 2, SHADE)) +
    rect(0, 428, 800, 12, '#fff') +
    pane(520, 100, 190, 250) +
    rect(490, 80, 40, 330, '#d8cfc0', 8) +
    rect(700, 80, 40, 330, '#d8cfc0', 8) +
    rect(190, 130, 170, 120, '#fff', 3) +
    path('M202 238L255 170L290 212L315 188L348 238Z', sofa) +
    circle(322, 160, 12, '#e8b85c') +
    path('M130 505H480L540 575H70Z', '#f4efe6') +
    rect(115, 315, 320, 120, sofa, 24) +
    rect(90, 380, 370, 95, sofa, 20) +
    rect(128, 400, 294, 40, 'rgba(255,255,255,.16)', 10) +
    rect(145, 345, 66, 58, cushion, 12) +
    rect(340, 345, 66, 58, cushion, 12) +
    line('M240 500v45M350 500v45M50 230V470', '#5b4636', 7) +
    rect(215, 490, 160, 14, '#7a5a40', 7) +
    path('M28 180H72L88 240H12Z', '#f7dfa5') +
    repeat(5, (i) =>
      line(`M640 450Q${620 + i * 10} 400 ${590 + i * 25} ${360 + Math.abs(i - 2) * 14}`, '#4a8757', 14),
    ) +
    path('M608 440H672L662 505H618Z', '#b5583c');
  // The matrix turns x into 800 - x, so the window from 520 to 710 lands at 90 to 280. One set of
  // coordinates thus gives two rooms.
  return random.chance(0.5) ? room : `<g transform="matrix(-1 0 0 1 800 0)">${room}</g>`;
}

/**
 * The keys are the kinds: a scene added here also extends PhotoKind and what isPhotoKind accepts.
 */
const scenes = { apartment, villa, shop, field, interior };

export type PhotoKind = keyof typeof scenes;

/**
 * Looks at own keys only, as the `in` operator would also accept inherited names such as
 * "toString".
 */
export const isPhotoKind = (kind: string): kind is PhotoKind => Object.hasOwn(scenes, kind);

export function drawPhoto(kind: PhotoKind, seed: string): string {
  return svg(800, 600, scenes[kind](seeded('photo', kind, seed)));
}
