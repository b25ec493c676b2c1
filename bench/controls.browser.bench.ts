import { selectField, slideTo } from '../e2e/support/controls';
import { expect, test } from '../e2e/support/fixtures';
import { watchRenders } from './support/renders';
import { report } from './support/report';

const ROW_HEIGHT = 44;

test('a select of 1,000 options', async ({ app, page, viewport }) => {
  await app.openGallery('Selects');
  await selectField(page, 'A thousand').click();
  const rows = page.getByRole('radio');
  await rows.first().hover();
  const atFirst = await rows.count();
  await page.mouse.wheel(0, 1000 * ROW_HEIGHT);
  await expect(page.getByRole('radio', { name: /^Option (9\d\d|1000)$/ }).first()).toBeVisible();

  report({
    name: 'Select: 1,000 options, most rows mounted',
    value: Math.max(atFirst, await rows.count()),
    unit: 'rows',
    atMost: Math.round((3 * (viewport?.height ?? 0)) / ROW_HEIGHT),
  });
});

test('the radius slider of the filter', async ({ app, page }) => {
  const rendersDuring = await watchRenders(page);
  await app.openGallery('Filters');
  await page.getByRole('button', { name: 'Filter' }).click();
  await expect(selectField(page, 'Room')).toBeEnabled();
  const renders = await rendersDuring(() => slideTo(page, 'Radius', 1));

  report({
    name: 'Slider: dragging the radius in 20 moves, slider renders',
    value: renders.Slider ?? 0,
    unit: 'renders',
    atMost: 21,
  });
  report({
    name: "Slider: dragging the radius, renders of the filter's other fields",
    value: (renders.Select ?? 0) + (renders.NumberInput ?? 0),
    unit: 'renders',
    atMost: 0,
  });
});
