import { expect, type Locator, type Page } from '@playwright/test';
import type { Place } from '@sandbox/geography';
import type { App, LaunchOptions } from './app';
import { mainTab } from './frame';
import { startAt } from './map';

/** Those mounted. A recycling list keeps them in no particular order. */
export const agentCards = (scope: Page | Locator) => scope.getByTestId('agent-card');

export const agentPage = (page: Page) => page.getByTestId('agent-detail');

export const agentComments = (page: Page) => page.getByTestId('agent-comment');

/** Launches the app with the map at a place, and shows that place's agents. */
export async function openAgents(app: App, place: Place, options: LaunchOptions = {}): Promise<Locator> {
  await app.open({ ...startAt(place), ...options });
  await mainTab(app.page, options.language === 'tr' ? 'Danışmanlar' : 'Agents').click();
  const directory = app.page.getByTestId('agents');
  await expect(agentCards(directory).first()).toBeVisible();
  return directory;
}

/** Launches the app by the link of an agent's page. */
export async function openAgent(app: App, { id }: { id: string }, options: LaunchOptions = {}): Promise<void> {
  await app.open({ link: `tavorin://${options.language ?? 'en'}/agents/name/${id}`, ...options });
  await expect(app.page.getByTestId('agent-page')).toBeVisible();
}

export const showAgentTab = (page: Page, name: string) =>
  agentPage(page).getByRole('tab', { name, exact: true }).click();
