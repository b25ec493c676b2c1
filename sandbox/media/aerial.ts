import { seeded } from '../data/random';

const GROUNDS = ['#55653f', '#5d6b45', '#6b7150', '#4a5c39', '#77755a', '#626a4a'];
const ROOFS = ['#9c6b52', '#a9795d', '#8d8d88', '#b4aca0'];
const CELLS = 8;
const CELL = 256 / CELLS;
/** From this zoom on, single buildings can be told apart. */
const ROOF_ZOOM = 15;

/** A patchwork that passes for ground seen from above. It follows no real place. */
export function drawAerialTile(x: number, y: number, zoom: number): string {
  const random = seeded('aerial', x, y, zoom);
  const cells = Array.from({ length: CELLS * CELLS }, (_, cell) => {
    const [left, top] = [(cell % CELLS) * CELL, Math.floor(cell / CELLS) * CELL];
    const ground = `<rect x="${left}" y="${top}" width="${CELL}" height="${CELL}" fill="${random.pick(GROUNDS)}" opacity=".6"/>`;
    if (zoom < ROOF_ZOOM || random.chance(0.45)) return ground;

    const [width, height] = [random.integer(10, 22), random.integer(10, 22)];
    return `${ground}<rect x="${left + 4}" y="${top + 4}" width="${width}" height="${height}" fill="${random.pick(ROOFS)}" opacity=".7"/>`;
  });
  const base = `<rect width="256" height="256" fill="${GROUNDS[1]}"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">${base}${cells.join('')}</svg>`;
}
