/*
 * Taps through the analysis screen, the valuation detail and the comparable detail with `visit`,
 * which also looks over whatever each tap opened. `visit` answers false for a control that is
 * missing or disabled, and the helpers then leave out the steps that depend on it instead of
 * failing.
 */
import type { Locator, Page } from '@playwright/test';
import { analysisTab, chartReadOut } from '../analysis';
import { topWindow } from '../controls';
import { listingPage } from '../listings';
import { longPress } from '../map';
import { showScreen } from '../screens';
import { detailTabs, valueCard } from '../valuationDetail';
import { lookOver, type Tours, visit } from './tour';

const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true });

/**
 * Close is tapped only after the control was, since a skipped control leaves no window to close.
 */
async function visitWindow(control: Locator) {
  if (await visit(control)) await visit(button(topWindow(control.page()), 'Close'));
}

/** The row of tabs that appears once `opener` has been tapped. */
async function visitRow(page: Page, opener: string, firstOfRow: string | RegExp) {
  if (!(await visit(analysisTab(page, opener)))) return;
  // Several tab lists can be on the page, so the row is known by a tab it holds, and the last
  // match is taken.
  const row = page.getByRole('tablist').filter({ has: page.getByRole('tab', { name: firstOfRow }) });
  // The names are read once, before any tap, and each tab is then found afresh by its name.
  for (const name of await row.last().getByRole('tab').allInnerTexts()) await visit(analysisTab(page, name));
}

/** The tab is open only at a point. */
async function visitComparables(page: Page) {
  // A long press on the map chooses the point, so the map is opened first and the analysis only
  // afterwards.
  await showScreen(page, { screen: 'Map', params: {} });
  await lookOver(page, 'the map');
  await longPress(page);
  await lookOver(page, 'a point');
  await showScreen(page, { screen: 'Analysis', params: {} });
  await lookOver(page, 'the analysis of a point');

  if (!(await visit(analysisTab(page, 'Comparable')))) return;
  await visit(analysisTab(page, /^By Agent/));
  await visitWindow(button(page.getByTestId('analysis'), 'Filter'));
}

export const analysisTours: Tours = {
  Analysis: {
    content: chartReadOut,
    async explore(page) {
      await visit(analysisTab(page, 'For Rent'));
      await visitRow(page, 'Index', 'Average');
      await visitRow(page, 'Census', 'Commercial Parameters');
      await visitRow(page, 'Election', /\d{4}/);
      await visitComparables(page);
    },
  },
  ValuationDetail: {
    content: valueCard,
    async explore(page) {
      // Modes are tapped from last to first, which leaves the first one chosen for the steps after
      // the loop.
      for (const mode of (await valueCard(page).getByRole('radio').all()).reverse()) {
        await visit(mode);
        for (const tab of await detailTabs(page).all()) await visit(tab);
      }
      // The loop ends on the last tab, so Insights is opened again before the two windows.
      await visit(detailTabs(page).filter({ hasText: 'Insights' }));
      await visitWindow(button(page, 'Show Comparables'));
      await visitWindow(button(page, 'Map'));
    },
  },
  ComparableDetail: {
    content: listingPage,
    explore: (page) => visitWindow(button(page, 'Map')),
  },
};
