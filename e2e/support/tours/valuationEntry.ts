/*
 * Walks the four wizards with one shared tour, taking the device's position first and then
 * pressing Next.
 */
import { nextButton } from '../valuationEntry';
import { type Tour, type Tours, visit } from './tour';

/** The look-ups only fill the form ahead, so their failures are quiet. */
const wizard: Tour = {
  async explore(page) {
    await visit(page.getByRole('button', { name: 'My location' }).filter({ visible: true }));
    // `nextButton` also finds Calculate, which sends the property; the filter keeps to Next.
    const next = nextButton(page).filter({ hasText: 'Next' });
    // Three presses at most, and none after one that fails.
    for (let step = 1; step < 4 && (await visit(next)); step++) {
      for (const detect of await page.getByRole('button', { name: /^Auto Detect/ }).all()) await visit(detect);
    }
  },
};

export const valuationEntryTours: Tours = {
  ValuationAddHousing: wizard,
  ValuationAddCommercial: wizard,
  ValuationAddLand: wizard,
  ValuationAddPlot: wizard,
};
