import { devices, expect, test } from '../e2e/support/fixtures';
import { report } from './support/report';

for (const name of ['iPhone', 'androidTablet'] as const) {
  test.describe(name, () => {
    test.use(devices[name]);

    test('a list of 1,000 cards mounts only those near the screen', async ({ app, page }) => {
      await app.openGallery('Lists');
      await page.getByRole('tab', { name: 'Thousand' }).click();
      const cards = page.getByTestId('card');
      const last = page.getByText('Listing 1000');
      const screenful = await cards.evaluateAll(
        (all) => all.filter((card) => card.getBoundingClientRect().top < innerHeight).length,
      );

      let most = 0;
      await page.mouse.move(150, 300);
      while (!(await last.isVisible())) {
        await page.mouse.wheel(0, 700);
        most = Math.max(most, await cards.count());
      }

      expect(screenful).toBeGreaterThan(0);
      report({
        name: `List: 1,000 cards scrolled through (${name}), most mounted`,
        value: most / screenful,
        unit: 'screens',
        atMost: 3,
      });
    });
  });
}
