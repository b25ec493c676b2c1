import type { Page } from '@playwright/test';
import { files, Languages } from '@/locales';
import {
  boxOf,
  calendarDay,
  chooseChip,
  chooseOption,
  chooseOptions,
  dragBy,
  numberField,
  selectField,
  setNumber,
  slideTo,
  stepper,
  topWindow,
} from './support/controls';
import { devices, expect, test, withMotion } from './support/fixtures';

const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test.describe('number fields', () => {
  test('read Turkish fractions, and hold the form while a value is out of bounds', async ({ app, page }) => {
    await app.openGallery('Fields', { language: 'tr' });

    await setNumber(page, 'Height', '1,5');
    await expect(numberField(page, 'Height')).toHaveValue('1,5');
    await stepper(page, 'Height', '+').click();
    await expect(page.getByTestId('state')).toContainText('"height":"2"');

    await setNumber(page, 'Area', 5);
    await expect(page.getByRole('alert')).toHaveText(/: 10$/);
    await expect(button(page, 'Continue')).toBeDisabled();

    await setNumber(page, 'Area', 1500);
    await expect(numberField(page, 'Area')).toHaveValue('1.500');
    await expect(page.getByRole('status')).toHaveText('That is unusually large.');
    await expect(button(page, 'Continue')).toBeEnabled();
  });

  test('give a suggested figure up to the first key, and let a tap into a typed one place the caret', async ({
    app,
    page,
  }) => {
    await app.openGallery('Fields');
    const area = numberField(page, 'Area');
    const { width, height } = await boxOf(area);
    const tapAndType = async (share: number, keys: string) => {
      await area.click({ position: { x: width * share, y: height / 2 } });
      await page.keyboard.type(keys);
      return area.inputValue();
    };

    await stepper(page, 'Area', '+').click();
    expect(await tapAndType(0.1, '2500')).toBe('2500');
    await area.blur();
    expect(await tapAndType(0.9, '0')).toBe('25000');
    await area.blur();
    await stepper(page, 'Area', '-').click();
    expect(await tapAndType(0.9, '75')).toBe('75');
  });

  test('repeat a step while its button is held, and stop at the release', async ({ app, page, device }) => {
    await app.openGallery('Fields');
    const area = async () => Number(await numberField(page, 'Area').inputValue());

    await stepper(page, 'Area', '-').hover();
    await page.mouse.down();
    await expect.poll(area).toBeLessThan(115);
    await page.mouse.up();
    expect(await device.callsTo('haptics.trigger')).toEqual([['impactMedium']]);

    await setNumber(page, 'Area', 50);
    await stepper(page, 'Area', '+').click({ delay: 300 });
    expect(await area()).toBe(51);
  });
});

test.describe('the filter modal', () => {
  const [minimum, maximum] = ['Min. Area (m²)', 'Max. Area (m²)'];

  test('applies on confirm, discards on close, and erases back to the first state', async ({ app, page, sandbox }) => {
    await app.openGallery('Filters');
    const applied = page.getByTestId('applied');

    await button(page, 'Filter').click();
    await chooseOptions(page, 'Room', ['2+1']);
    await chooseOptions(page, 'Room', ['2+1']);
    await expect(button(page, 'Clear')).toBeHidden();
    await chooseOption(page, 'Category', 'Condo');
    await slideTo(page, 'Radius', 1);
    await expect.poll(() => sandbox.requestsTo(/GetCommonRoomTypes/).length).toBe(2);
    await button(page, 'OK').click();
    await expect(applied).toHaveText('Condo, 0-0 m², within 1500 m');

    await button(page, 'Filter').click();
    await setNumber(page, maximum, 90);
    await button(page, 'Close').click();
    await expect(applied).toHaveText('Condo, 0-0 m², within 1500 m');

    await button(page, 'Filter').click();
    await button(page, 'Clear').click();
    await expect(button(page, 'Clear')).toBeHidden();
    await button(page, 'OK').click();
    await expect(applied).toHaveText('All, 0-0 m², within 500 m');
  });

  test('orders a typed range when the typing ends, not at each digit', async ({ app, page }) => {
    await app.openGallery('Filters');
    await button(page, 'Filter').click();

    await setNumber(page, maximum, 50);
    await setNumber(page, minimum, 80);
    await expect(numberField(page, maximum)).toHaveValue('85');
    await numberField(page, maximum).click();
    await page.keyboard.type('120');
    await expect(numberField(page, minimum)).toHaveValue('80');

    // A phone leaves the focus in the field when the check button is pressed.
    for (const key of ['Backspace', 'Backspace', 'Backspace', '6', '0']) await page.keyboard.press(key);
    await button(page, 'OK').dispatchEvent('click');
    await expect(page.getByTestId('applied')).toContainText('55-60 m²');
  });
});

test.describe('selects', () => {
  test('search without regard to case, accents and blanks', async ({ app, page }) => {
    await app.openGallery('Selects');
    await selectField(page, 'City').click();
    await page.getByRole('searchbox').fill(' ank ');
    await expect(page.getByRole('radio')).toHaveText(['Ankara', 'Çankırı']);

    await page.getByRole('radio', { name: 'Çankırı' }).click();
    await expect(selectField(page, 'City')).toContainText('Çankırı');
    await expect(page.getByRole('searchbox')).toBeHidden();
    await button(page, 'Clear').click();
    await expect(selectField(page, 'City')).toContainText('Choose');
  });

  test('a sheet that is sliding out takes no second tap', async ({ app, page }) => {
    await app.openGallery('Selects');
    await selectField(page, 'City').click();
    await page.getByRole('radio', { name: 'Ankara' }).click({ trial: true });

    const isStillInReach = await page.getByRole('radio', { name: 'Ankara' }).evaluate(async (row: HTMLElement) => {
      row.click();
      await Promise.resolve();
      const { x, y, width, height } = row.getBoundingClientRect();
      return row.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
    expect(isStillInReach).toBe(false);
  });

  test('choose in a popover, a page sheet and a long list; only a confirmed multiple choice counts', async ({
    app,
    page,
  }) => {
    await app.openGallery('Selects');
    for (const [label, option] of [
      ['Order', 'Largest'],
      ['Home town', 'Bursa'],
      ['A thousand', 'Option 60'],
    ] as const) {
      await chooseOption(page, label, option);
      await expect(selectField(page, label)).toContainText(option);
    }

    await selectField(page, 'Contact types').click();
    await dragBy(page.getByRole('checkbox', { name: 'Buyer' }), { y: 30 });
    await expect(page.getByRole('checkbox', { name: 'Buyer' })).not.toBeChecked();
    await page.getByRole('checkbox', { name: 'Other' }).click();
    await button(page, 'Close').click();
    await chooseOptions(page, 'Contact types', ['Buyer', 'Seller']);
    await expect(selectField(page, 'Contact types')).toHaveAttribute('aria-valuetext', 'Buyer, Seller');
  });
});

test.use(withMotion);

test('sliders stop at their ends and at each other, and chips toggle', async ({ app, page }) => {
  await app.openGallery('Choices', { language: 'tr' });
  await slideTo(page, 'Radius', 0);
  await expect(page.getByText('150 m', { exact: true })).toBeVisible();
  await slideTo(page, 'Area', 1, 1);
  await slideTo(page, 'Area', 1, 0);
  await expect(page.getByText('1.000 m² - 100.000 m²')).toBeVisible();

  for (const view of ['Sea', 'City', 'Lake', 'City']) await chooseChip(page, 'View', view);
  await expect(page.getByRole('group', { name: 'Chosen views' })).toHaveText('Chosen viewsSeaLake');
});

for (const name of ['iPhone', 'androidPhone'] as const) {
  test.describe(`on ${name}`, () => {
    test.use(devices[name]);

    test('sheets open above a modal and above each other, and hand over', async ({ app, page }) => {
      await app.openGallery('Sheets');
      await button(page, 'Open the modal').click();
      await chooseOption(page, 'Shade', 'Blue');
      await button(page, 'Open the form').click();
      await page.getByRole('textbox', { name: 'Name' }).pressSequentially('Ada');
      await chooseOption(page, 'Colour', 'Green');
      await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Ada');

      await button(page, 'Go on to the list').click();
      await page.getByText('Row 1', { exact: true }).hover();
      await expect(heading(page, 'Form')).toHaveCount(0);
      await dragBy(heading(page, 'List'), { y: 350 });
      await expect(heading(page, 'List')).toHaveCount(0);

      await button(page, 'Open the form').click();
      await page.getByTestId('sheet-backdrop').click({ position: { x: 20, y: 20 } });
      await expect(heading(page, 'Form')).toHaveCount(0);
      await expect(selectField(page, 'Shade')).toContainText('Green');
    });

    test('the date range picker opens at this month, in the language, and reports only a confirmed range', async ({
      app,
      page,
    }) => {
      await page.clock.setSystemTime('2025-05-20T10:00:00');
      await app.openGallery('Fields', { language: 'tr' });
      const field = button(page, 'Period');
      const { locale } = files[Languages.Tr];
      const tomorrow = '2025-05-21';

      await field.click();
      await expect(page.getByText('Mayıs 2025', { exact: true })).toBeInViewport();
      await expect(
        topWindow(page)
          .getByText(/^(Pts|Paz)$/)
          .first(),
      ).toHaveText('Pts');
      await expect(page.getByRole('radio').nth(1)).toBeChecked();
      await page.getByRole('radio').first().click();
      await button(page, locale.close).click();
      await expect(field).toHaveText('20 Nisan 2025 - 20 Mayıs 2025');

      await field.click();
      for (const day of ['2025-05-12', '2025-05-05', '2025-05-09', tomorrow]) await calendarDay(page, day).click();
      await button(page, locale.ok).click();
      await expect(field).toHaveText('5 Mayıs 2025 - 9 Mayıs 2025');
    });
  });
}

test('a panel leaves the screen usable, and follows both its caller and a drag', async ({ app, page }) => {
  await app.openGallery('Sheets');
  const panel = page.getByText(/^Panel at/);
  await expect(panel).not.toBeInViewport();

  await button(page, 'Toggle the panel').click();
  await expect(panel).toBeInViewport();
  await button(page, 'Lower the panel').click();
  await expect.poll(async () => (await panel.boundingBox())?.y).toBeGreaterThan(700);
  // Further than the panel can go, so that it has nowhere left to slide when it is let go.
  await dragBy(panel, { y: -400 });
  await expect(panel).toHaveText('Panel at 1');
  await dragBy(panel, { y: 250 });
  await expect(panel).toHaveText('Panel at 0');

  await button(page, 'Toggle the panel').click();
  await expect(panel).not.toBeInViewport();
});

test('a screen saves as it is left: once, and awaited', async ({ app, page }) => {
  await app.openGallery('Leaving');
  await button(page, 'Open Second').click();
  await button(page, 'Open Editor').click();
  await button(page, 'Back').click();

  await page.getByRole('textbox').fill('Grace');
  await button(page, 'Back').dblclick();
  await expect(heading(page, 'Editor')).toHaveCount(0);
  await expect(page.getByTestId('saved')).toHaveText('Grace');
  await expect(heading(page, 'Second')).toBeVisible();
});

test('the location field asks once for the last text, and takes the whole description', async ({
  app,
  page,
  sandbox,
}) => {
  const path = /place\/autocomplete/;
  const kadikoy = { place_id: '1', description: 'Kadıköy, İstanbul', structured_formatting: { main_text: 'Kadıköy' } };
  sandbox.answer(path, { status: 'OK', predictions: [kadikoy] });
  await app.openGallery('Fields');

  await page.getByRole('textbox', { name: 'Place' }).pressSequentially('Kad&ı');
  await button(page, kadikoy.description).click();
  await expect(page.getByRole('textbox', { name: 'Place' })).toHaveValue(kadikoy.description);
  await expect(button(page, kadikoy.description)).toBeHidden();
  expect(sandbox.requestsTo(path).map(({ query }) => query.input)).toEqual(['Kad&ı']);
});

test('a growing field follows its text both ways, up to its limit', async ({ app, page }) => {
  await app.openGallery('Fields');
  const note = page.getByRole('textbox', { name: 'Note' });

  for (const [lines, least, most] of [
    [3, 50, 70],
    [12, 94, 94],
    [1, 18, 22],
  ] as const) {
    await note.fill(Array(lines).fill('A line').join('\n'));
    const height = (await note.boundingBox())?.height;
    expect(height).toBeGreaterThanOrEqual(least);
    expect(height).toBeLessThanOrEqual(most);
  }
});

test('the file picker hands over the content of the chosen file', async ({ app, page }) => {
  await app.openGallery('Fields');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Certificate').click();
  await (await chooser).setFiles({ name: 'licence.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') });

  await expect(button(page, 'Certificate')).toHaveText('File loaded');
  await expect(page.getByTestId('state')).toContainText('"base64":"JVBERi0="');
});
