import { expect, type Locator, type Page } from '@playwright/test';
import type { App, LaunchOptions } from './app';
import { boxOf, pullDown } from './gestures';

/** Places as the web site's links name them. */
export const linkedPlaces = {
  turkey: 'turkey',
  istanbul: 'turkey/istanbul',
  kadikoy: 'turkey/istanbul/kadikoy',
  caferaga: 'turkey/istanbul/kadikoy/caferaga',
  /** Where the simulated device stands. */
  point: 'l/40,9875;29,0365',
  madrid: 'espana/madrid',
};

export const analysisLink = (place: keyof typeof linkedPlaces, closing = 'index/for-sale/house') =>
  `tavorin://en/analysis/${linkedPlaces[place]}/${closing}`;

/** The list of whichever analysis tab is showing. */
export const analysisList = (page: Page) => page.getByTestId('analysis-list');

/** An entry of any row of the header, or of the chart's metrics. */
export const analysisTab = (page: Page, name: string | RegExp) =>
  page.getByTestId('analysis').getByRole('tab', { name, exact: true });

/** Launches the app on the analysis screen, at the trend of a place. */
export async function openAnalysis(app: App, place: keyof typeof linkedPlaces, options: LaunchOptions = {}) {
  await app.open({ link: analysisLink(place), ...options });
  await expect(analysisList(app.page)).toBeVisible();
}

export const lineChart = (within: Page | Locator) => within.getByRole('img', { name: /^(Chart|Grafik|Gráfico)$/ });
export const chartReadOut = (within: Page | Locator) => within.getByTestId('chart-read-out');

/** Drags across a line chart to a share of its width, and answers the function that lifts the finger. */
export async function scrubTo(chart: Locator, share: number) {
  const { mouse } = chart.page();
  await chart.scrollIntoViewIfNeeded();
  const { x, y, width, height } = await boxOf(chart);
  await mouse.move(x + width / 2, y + height / 2);
  await mouse.down();
  await mouse.move(x + (width - 20) * share, y + height / 2, { steps: 12 });
  return () => mouse.up();
}

export const pullToRefresh = (page: Page) => pullDown(analysisList(page));
