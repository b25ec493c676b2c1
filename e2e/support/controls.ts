import { expect, type Locator, type Page } from '@playwright/test';

/** Where to look for a control: the page, or a part of it such as a dialog. */
type Scope = Page | Locator;

const pageOf = (scope: Scope) => ('page' in scope ? scope.page() : scope);

/** The sheet, modal or popover on top. */
export const topWindow = (page: Page) => page.locator('[aria-modal="true"]').last();

/** A select's closed field, by its label, else its title or placeholder. Its text is the choice. */
export const selectField = (scope: Scope, label: string) => scope.getByRole('combobox', { name: label, exact: true });

/** Long lists mount only the rows near the screen, so this scrolls until the row is there. */
async function optionRow(page: Page, role: 'radio' | 'checkbox', name: string) {
  const rows = topWindow(page).getByRole(role);
  const row = topWindow(page).getByRole(role, { name, exact: true });
  await expect(rows.first()).toBeVisible();
  await expect(async () => {
    if ((await row.count()) === 0) {
      const { x, y, width, height } = await boxOf(topWindow(page));
      await page.mouse.move(x + width / 2, y + height - 60);
      await page.mouse.wheel(0, 300);
    }
    expect(await row.count(), `the option "${name}"`).toBe(1);
  }).toPass({ timeout: 15_000, intervals: [50] });
  return row;
}

async function whileSelectIsOpen(scope: Scope, label: string, steps: (page: Page) => Promise<void>) {
  const page = pageOf(scope);
  const windows = page.locator('[aria-modal="true"]');
  await selectField(scope, label).click({ trial: true });
  const openBefore = await windows.count();
  await selectField(scope, label).click();
  await expect(windows).toHaveCount(openBefore + 1);
  await steps(page);
  await expect.poll(() => windows.count()).toBeLessThanOrEqual(openBefore);
}

/** Makes a single choice in a select of any form, and waits for its list to go. */
export function chooseOption(scope: Scope, label: string, option: string): Promise<void> {
  return whileSelectIsOpen(scope, label, async (page) => {
    const search = topWindow(page).getByRole('searchbox');
    if (await search.count()) await search.fill(option);
    await (await optionRow(page, 'radio', option)).click();
  });
}

/** Toggles options of a multiple choice, given from the top down, and confirms. */
export function chooseOptions(scope: Scope, label: string, options: string[], confirm = 'Ok'): Promise<void> {
  return whileSelectIsOpen(scope, label, async (page) => {
    for (const option of options) await (await optionRow(page, 'checkbox', option)).click();
    await topWindow(page).getByRole('button', { name: confirm, exact: true }).click();
  });
}

/** Presses a chip of a `Selection`, single or multiple. */
export async function chooseChip(scope: Scope, title: string, chip: string): Promise<void> {
  const group = scope
    .getByRole('radiogroup', { name: title, exact: true })
    .or(scope.getByRole('group', { name: title, exact: true }));
  await group.getByText(chip, { exact: true }).click();
}

export const numberField = (scope: Scope, title: string) => scope.getByRole('textbox', { name: title, exact: true });

export const stepper = (scope: Scope, title: string, sign: '+' | '-') =>
  scope.getByRole('button', { name: `${title} ${sign === '+' ? '+' : '−'}`, exact: true });

/** Types a number into a field by its keys, and leaves the field. A figure of the user's own is deleted first. */
export async function setNumber(scope: Scope, title: string, value: number | string): Promise<void> {
  const field = numberField(scope, title);
  await field.click();
  const isSelected = await field.evaluate(
    (input: HTMLInputElement) => input.selectionStart === 0 && input.selectionEnd === input.value.length,
  );
  if (!isSelected || value === '') {
    await field.press('End');
    for (const _ of await field.inputValue()) await field.press('Backspace');
  }
  await field.pressSequentially(String(value));
  await field.blur();
}

/** Drags by the mouse from the middle of an element. */
export async function dragBy(element: Locator, { x = 0, y = 0 }): Promise<void> {
  const { mouse } = element.page();
  await element.hover();
  const box = await boxOf(element);
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  await mouse.down();
  await mouse.move(from.x + x, from.y + y, { steps: 20 });
  await mouse.up();
}

/** Drags a slider's thumb to a share of its track, from 0 to 1. A range has the thumbs 0 and 1. */
export async function slideTo(scope: Scope, label: string, share: number, thumbIndex = 0): Promise<void> {
  const THUMB_SIZE = 28;
  const slider = scope.getByRole('group', { name: label, exact: true });
  const thumb = slider.getByRole('slider').nth(thumbIndex);
  await thumb.hover();
  const [track, from] = [await boxOf(slider), await boxOf(thumb)];
  const target = track.x + THUMB_SIZE / 2 + share * (track.width - THUMB_SIZE);
  // A little past an end, so that rounding can't leave the thumb one stop short of it.
  const overshoot = Number(share === 1) - Number(share === 0);
  await dragBy(thumb, { x: target + 3 * overshoot - (from.x + from.width / 2) });
}

/** A day, "YYYY-MM-DD", in an open list of months. */
export const calendarDay = (page: Page, day: string) => page.getByTestId(`month.day_${day}`);

export async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error(`${element} is not on screen`);
  return box;
}
