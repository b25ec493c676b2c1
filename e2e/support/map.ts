import { expect, type Locator, type Page } from '@playwright/test';
import type { Place } from '@sandbox/geography';
import type { LaunchOptions } from './app';
import { boxOf } from './gestures';

/** The main map on top: the map screen, the split screen's pane or a wizard's step. */
export const mainMap = (page: Page) => page.getByTestId('main-map').filter({ visible: true }).last();

export const crumbs = (page: Page) => mainMap(page).getByTestId('breadcrumbs').getByRole('button');

export const legend = (page: Page) => mainMap(page).getByTestId('map-legend');

/** The drawn regions. A region is named by its label, which a colouring extends: "Kadıköy (12 Ppl.)". */
export const regions = (page: Page) => mainMap(page).locator('path[role=button]');

export function region(page: Page, name: string): Locator {
  const [exact, coloured] = [JSON.stringify(name), JSON.stringify(`${name} (`)];
  return mainMap(page).locator(`path[aria-label=${exact}], path[aria-label^=${coloured}]`);
}

/** Launch options that put the map at a country, city, county or district; without a place, at the world. */
export function startAt(place?: Place): Required<Pick<LaunchOptions, 'storage'>> {
  if (!place) return { storage: { isPermissionsLocation: 'false' } };

  const trail: { id: number; label: string; level: number }[] = [];
  for (let above: Place | undefined = place; above; above = above.parent) {
    trail.unshift({ id: above.id, label: above.name, level: above.level });
  }
  return { storage: { breadcrumbs: JSON.stringify(trail) } };
}

/** Opens the map screen from a tab's header, unless the map stands beside the tab already. */
export async function openMap(page: Page): Promise<void> {
  const button = page.getByRole('button', { name: /^(Map|Harita|Mapa)$/ });
  await expect(button.or(mainMap(page)).first()).toBeVisible();
  if (!(await mainMap(page).isVisible())) await button.click();
  await expect(regions(page).first()).toBeAttached();
  await cameraAtRest(page);
}

/** Waits out the frame in which a fit begins, and the fit. */
export async function cameraAtRest(page: Page): Promise<void> {
  await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
  });
  await expect(page.locator('[role=application][aria-busy]')).toHaveCount(0);
}

/** Whether the drawn regions are all in view, and as large as the map's room lets them be. */
export async function isPlaceFitted(page: Page): Promise<boolean> {
  await cameraAtRest(page);
  const map = await boxOf(mainMap(page));
  const edges = await regions(page).evaluateAll((paths) => {
    const boxes = paths.map((path) => path.getBoundingClientRect());
    return {
      left: Math.min(...boxes.map(({ left }) => left)),
      top: Math.min(...boxes.map(({ top }) => top)),
      right: Math.max(...boxes.map(({ right }) => right)),
      bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
    };
  });
  const [right, bottom] = [map.x + map.width, map.y + map.height];
  const isInView = edges.left >= map.x && edges.top >= map.y && edges.right <= right && edges.bottom <= bottom;
  const share = Math.max((edges.right - edges.left) / map.width, (edges.bottom - edges.top) / map.height);
  return isInView && share > 0.7;
}

/** Runs in the page: a spot, near the middle of one of the shapes, that nothing else covers. */
function freeSpotOn(shapes: Element[]) {
  const steps = Array.from({ length: 15 }, (_, step) => 0.5 + (step % 2 ? -1 : 1) * Math.ceil(step / 2) * 0.06);
  for (const shape of shapes) {
    const box = shape.getBoundingClientRect();
    for (const down of steps) {
      for (const across of steps) {
        const [x, y] = [Math.round(box.x + box.width * across), Math.round(box.y + box.height * down)];
        if (document.elementFromPoint(x, y) === shape) return { x, y };
      }
    }
  }
  return undefined;
}

async function spotOnRegion(page: Page, name: string) {
  await expect(region(page, name).first()).toBeAttached();
  await cameraAtRest(page);
  const spot = await region(page, name).evaluateAll(freeSpotOn);
  if (!spot) throw new Error(`No part of ${name} can be reached.`);
  return spot;
}

/** One tap. From a city down, the first only names the region. */
export async function tapRegion(page: Page, name: string): Promise<void> {
  // The regions show while the move that brought them is still being stored. Until that ends, they ignore taps.
  await expect(mainMap(page).getByRole('button', { name: 'Map Layers' })).toBeEnabled();
  const { x, y } = await spotOnRegion(page, name);
  await page.mouse.click(x, y);
}

/** Taps a region, and then its name if that was all the tap brought up. The map must show its breadcrumbs. */
export async function enterRegion(page: Page, name: string): Promise<void> {
  const label = mainMap(page).locator('.leaflet-marker-icon').getByRole('button', { name }).first();
  const crumb = crumbs(page).last().filter({ hasText: name });
  await tapRegion(page, name);
  await expect(label.or(crumb)).toBeVisible();
  if (await label.isVisible()) await label.click();
  await expect(crumb).toBeVisible();
}

/** A spot of the map, in shares of its width and height. */
export async function spotOnMap(page: Page, across: number, down: number) {
  await cameraAtRest(page);
  const box = await boxOf(mainMap(page));
  return { x: box.x + box.width * across, y: box.y + box.height * down };
}

export async function tapMap(page: Page, across: number, down: number): Promise<void> {
  const { x, y } = await spotOnMap(page, across, down);
  await page.mouse.click(x, y);
}

/** Moves the map to a point: inside the named region, or else in the middle of the map. */
export async function longPress(page: Page, regionName?: string): Promise<void> {
  const { x, y } = regionName ? await spotOnRegion(page, regionName) : await spotOnMap(page, 0.5, 0.5);
  await page.mouse.click(x, y, { delay: 800 });
}

/** Starts drawing, taps out a triangle and confirms it. */
export async function drawTriangle(page: Page): Promise<void> {
  await mainMap(page).getByRole('button', { name: 'Draw an area' }).click();
  await tapMap(page, 0.3, 0.35);
  await tapMap(page, 0.7, 0.35);
  await tapMap(page, 0.5, 0.6);
  await page.getByTestId('drawing-banner').getByRole('button', { name: 'Ok' }).click();
}
