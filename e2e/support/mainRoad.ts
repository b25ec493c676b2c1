import { readFile } from 'node:fs/promises';
import { reportsStore } from '@sandbox/data/reports';
import type { Sandbox } from '@sandbox/index';
import { analysisList, chartReadOut, lineChart } from './analysis';
import type { App } from './app';
import { button, field, newcomer, openSignIn, signIn, signUp } from './auth';
import { leadSheet, openRequests, requestCards, requestList } from './consultancy';
import { expect, test } from './fixtures';
import { mainTab, mainTabs, storedTrail } from './frame';
import { intro, readSlides, tour } from './intro';
import { cameraAtRest, enterRegion, longPress, mainMap, openMap } from './map';
import { searchBar, searchForPlace } from './search';
import { shownButton } from './settings';
import { mainPrice, reportCards, showTab } from './valuationDetail';
import { calculate, expectStep, goToStep, nextButton, valuateAtPoll, WHILE_POLLING } from './valuationEntry';

/** From the first launch to the sign-out, as a newcomer would go. */
export async function travelMainRoad(app: App, sandbox: Sandbox): Promise<void> {
  const { page, device } = app;
  valuateAtPoll(sandbox, 1);
  sandbox.state(reportsStore).preparationMs = 0;

  await test.step('first launch', async () => {
    await app.open({ isFirstRun: true });
    await readSlides(page);
    await expect(intro(page)).toBeHidden();
    await tour(page).getByRole('button', { name: 'Skip' }).click();
  });

  await test.step('sign-up', async () => {
    await openSignIn(page);
    await signUp(page, sandbox);
    await signIn(page, newcomer);
    await expect(mainTabs(page)).toHaveCount(7);
  });

  await test.step('search and drill down', async () => {
    await searchForPlace(page, 'Kadıköy');
    await openMap(page);
    await tour(page).getByRole('button', { name: 'Skip' }).click();
    await enterRegion(page, 'Caferağa');
    await shownButton(page, 'Back').click();
    await expect.poll(async () => (await storedTrail(device)).at(-1)).toBe('Caferağa');
  });

  await test.step('the trend', async () => {
    await expect(searchBar(page)).toContainText('Caferağa');
    await expect(lineChart(analysisList(page)).first()).toBeVisible();
    await expect(chartReadOut(analysisList(page)).first()).toContainText('₺');
  });

  await test.step('a valuation', async () => {
    await mainTab(page, 'Home').click();
    await shownButton(page, 'Valuate').click();
    await shownButton(page, 'Residential').click();
    await expectStep(page, 1);
    await cameraAtRest(page);
    await longPress(page);
    await expect(nextButton(page)).toBeEnabled();
    await goToStep(page, 4);
    await calculate(page);
    await expect(mainPrice(page)).toContainText('₺', WHILE_POLLING);
    await expect(mainMap(page)).toBeHidden();
  });

  await test.step('its report', async () => {
    await button(page, 'Get Report').click();
    await page.getByRole('dialog', { name: 'Get Report' }).getByRole('button', { name: 'Ok' }).click();
    await expect(reportCards(page)).toContainText('Ready');
    await reportCards(page).click();
    const downloading = page.waitForEvent('download');
    await button(page, 'Download').click();
    expect(await readFile(await (await downloading).path(), 'latin1')).toMatch(/^%PDF-/);
    await page.keyboard.press('Escape');
    await expect(button(page, 'Download')).toBeHidden();
  });

  await test.step('an agent', async () => {
    await showTab(page, 'Agent(s)');
    await button(page, 'Consultancy Request').click();
    await field(page, 'Phone').fill('+90 532 111 22 33');
    for (const box of await leadSheet(page).getByRole('checkbox').all()) {
      await box.click({ position: { x: 10, y: 10 } });
    }
    await button(page, 'Send Request').click();
    await expect(leadSheet(page)).toBeHidden();
    await expect(mainTab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
    await openRequests(page);
    await expect(requestCards(requestList(page))).toHaveCount(1);
    await shownButton(page, 'Back').click();
  });

  await test.step('sign-out', async () => {
    for (const row of ['Settings', 'Account', 'Sign Out']) await shownButton(page, row).click();
    await expect(mainTabs(page)).toHaveCount(6);
    expect(await device.stored('token', 'secure')).toBeNull();
  });
}
