import { appendFileSync } from 'node:fs';

export const FIGURES_FILE = 'build/figures.jsonl';

export interface Figure {
  /** What was measured, as a reader of the table needs it: "Map: recolouring 2,000 polygons, polygons remounted". */
  name: string;
  value: number;
  unit: string;
  /** The target. A figure without one is only printed. */
  atMost?: number;
}

/** Adds a row to the table that `npm run bench` prints. A missed target is shown there and fails nothing. */
export function report(figure: Figure): void {
  appendFileSync(FIGURES_FILE, `${JSON.stringify(figure)}\n`);
}
