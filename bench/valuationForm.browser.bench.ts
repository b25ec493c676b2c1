import { numberField } from '../e2e/support/controls';
import { test } from '../e2e/support/fixtures';
import { goToStep, openWizard } from '../e2e/support/valuationEntry';
import { watchRenders } from './support/renders';
import { report } from './support/report';

/** Each field with the number of those that show or check its value, itself included. */
const wizards = [
  ['housing', { 'Building Age': 1, 'Number of Total Floors': 2, 'Room Count': 2 }],
  ['land', { 'Area (m²)': 1, 'Distance to Asphalt Road (km)': 1 }],
  ['commercial', { 'Total Floor of The Building': 2, 'Floor Number': 1 }],
  ['plot', { 'Area (m²)': 1, 'Maximum Floor Permission': 2, 'Floor Coverage Ratio': 2 }],
] as const;

for (const [kind, dependants] of wizards) {
  test(`a keystroke in the ${kind} wizard`, async ({ app, page }) => {
    const rendersDuring = await watchRenders(page);
    await openWizard(app, kind);
    await goToStep(page, 2);
    if (kind === 'commercial') await page.getByRole('radio', { name: 'Office/Bureau' }).click();

    for (const [title, atMost] of Object.entries(dependants)) {
      await numberField(page, title).click();
      await numberField(page, title).selectText();
      const renders = await rendersDuring(() => page.keyboard.press('4'));
      const count = (...names: string[]) => names.reduce((sum, name) => sum + (renders[name] ?? 0), 0);

      const name = `Valuation (${kind}): a keystroke in "${title}"`;
      const fields = count('NumberField', 'ChoiceField');
      report({ name: `${name}, fields rendered`, value: fields, unit: 'fields', atMost });
      report({ name: `${name}, cards rendered`, value: count('FormSection', 'Wizard'), unit: 'cards', atMost: 0 });
    }
  });
}
