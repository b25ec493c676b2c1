import { expect, type Page } from '@playwright/test';

export const intro = (page: Page) => page.getByTestId('intro');
export const tour = (page: Page) => page.getByTestId('tutorial');

export async function readSlides(page: Page) {
  for (const topic of [/worth/, /Ilvar/, /trends/, /agents/, /professional/]) {
    await expect(intro(page).getByRole('heading', { name: topic })).toBeInViewport({ ratio: 1 });
    await intro(page)
      .getByRole('button', { name: /Next|Ok/ })
      .click();
  }
}
