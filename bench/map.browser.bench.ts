import type { Page } from '@playwright/test';
import { expect, test } from '../e2e/support/fixtures';
import { cameraAtRest, legend, regions } from '../e2e/support/map';
import { watchRenders } from './support/renders';
import { report } from './support/report';

/** Presses a button of the gallery, and answers the milliseconds until the frame after it. */
function timePress(page: Page, name: string): Promise<number> {
  return page.getByRole('button', { name, exact: true }).evaluate(async (button: HTMLElement) => {
    const started = performance.now();
    button.click();
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    return performance.now() - started;
  });
}

test('ten times the polygons', async ({ app, page }) => {
  async function measure(count: number) {
    const [draws, colourings] = [[Number.POSITIVE_INFINITY], [Number.POSITIVE_INFINITY]];
    for (let run = 0; run < 3; run++) {
      await app.openGallery('BusyMap');
      await cameraAtRest(page);
      draws.push(await timePress(page, `${count} regions`));
      await expect(regions(page)).toHaveCount(count);
      await cameraAtRest(page);
      colourings.push(await timePress(page, 'Recolour'));
    }
    return { drawing: Math.min(...draws), colouring: Math.min(...colourings) };
  }

  const [few, many] = [await measure(200), await measure(2000)];
  for (const work of ['drawing', 'colouring'] as const) {
    report({ name: `Map: ${work} 2,000 polygons`, value: many[work], unit: 'ms' });
    report({
      name: `Map: ${work} 2,000 polygons against 200`,
      value: many[work] / few[work],
      unit: 'times',
      atMost: 15,
    });
  }
});

test('2,000 polygons and 1,000 markers', async ({ app, page }) => {
  const rendersDuring = await watchRenders(page);
  await app.openGallery('BusyMap');
  await timePress(page, '2000 regions');
  await expect(regions(page)).toHaveCount(2000);
  await regions(page).evaluateAll((paths) => paths.map((path) => path.setAttribute('data-first', '')));

  report({ name: 'Map: showing 1,000 listings', value: await timePress(page, 'Listings'), unit: 'ms' });
  await cameraAtRest(page);
  report({
    name: 'Map: markers drawn for them',
    value: await page.locator('.leaflet-marker-icon').count(),
    unit: 'markers',
  });

  for (const round of [0, 1]) {
    await timePress(page, 'Recolour');
    await expect(legend(page)).toContainText(`Round ${round}`);
  }
  const kept = await page.locator('path[data-first]').count();
  report({ name: 'Map: recolouring 2,000 polygons, remounted', value: 2000 - kept, unit: 'polygons', atMost: 0 });

  const renders = await rendersDuring(async () => {
    await timePress(page, 'Zoom in');
    await cameraAtRest(page);
  });
  const redrawn = (renders.Polygons ?? 0) + (renders.RegionOutline ?? 0);
  report({ name: 'Map: a camera move, renders of the polygon layer', value: redrawn, unit: 'renders', atMost: 0 });
});
