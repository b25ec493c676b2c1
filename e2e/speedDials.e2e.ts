import type { ScreenName } from '@/core/navigation';
import { Languages } from '@/locales';
import { agendaOf } from './support/calendar';
import { topWindow } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { everyScreen, screenInFront, showScreen } from './support/screens';
import { shownButton } from './support/settings';

/** The screen that each action leads to, and the window over it. Without a screen, the dial's own stays. */
const leadsTo: Record<string, { screen?: ScreenName; window?: string }> = {
  'Ask Ilvar': { screen: 'AI' },
  Valuate: { screen: 'ValuationType' },
  Invest: { screen: 'Analysis' },
  'Search Comparable': { screen: 'Analysis' },
  'Share Listing': { screen: 'Analysis' },
  'Set Alarm': { screen: 'AlertAdd' },
  'Rate Your Agent': { screen: 'AgentDetailComment' },
  'Find Agent': { screen: 'Agents', window: 'Consultancy Request' },
  'Consultancy Request': { window: 'Consultancy Request' },
  'Add Event': { window: 'Add Event' },
  'Add Contact': { window: 'Add Contact' },
  'Edit Contact': { window: 'Edit Contact' },
  Edit: { window: 'Edit' },
  'Get Report': { window: 'Get Report' },
  Share: {},
};

/** The button beside the chevron first, unless that calls a number, and then the menu. */
const dials: Record<'visitor' | 'agent', Partial<Record<ScreenName, [pill: string | null, ...menu: string[]]>>> = {
  visitor: {
    Home: ['Ask Ilvar', 'Valuate', 'Find Agent', 'Invest'],
    Valuations: ['Valuate', 'Ask Ilvar', 'Find Agent', 'Invest'],
    Investment: ['Ask Ilvar', 'Valuate', 'Find Agent', 'Invest'],
    Analysis: ['Ask Ilvar', 'Valuate', 'Find Agent', 'Share'],
    Agents: ['Find Agent', 'Ask Ilvar', 'Valuate', 'Share'],
    AgentDetail: ['Consultancy Request', 'Rate Your Agent', 'Share'],
  },
  agent: {
    Home: ['Valuate', 'Add Event', 'Add Contact', 'Set Alarm', 'Search Comparable'],
    Valuations: ['Valuate', 'Add Event', 'Add Contact', 'Set Alarm', 'Search Comparable'],
    Investment: ['Ask Ilvar', 'Valuate', 'Add Event', 'Set Alarm', 'Search Comparable'],
    Analysis: ['Ask Ilvar', 'Valuate', 'Add Event', 'Set Alarm', 'Share'],
    Agents: ['Ask Ilvar', 'Valuate', 'Add Event', 'Set Alarm', 'Share'],
    Assistant: ['Add Event', 'Valuate', 'Add Contact', 'Set Alarm', 'Search Comparable'],
    ContactDetail: ['Edit Contact', 'Add Event', 'Valuate', 'Share Listing', 'Set Alarm'],
    ValuationDetail: ['Get Report', 'Edit', 'Share'],
    AgentDetail: [null, 'Rate Your Agent', 'Share'],
  },
};

for (const [who, screens] of Object.entries(dials)) {
  for (const [screen, [pill, ...menu]] of Object.entries(screens)) {
    test(`each action of the speed dial opens what it says: ${screen}, as ${who}`, async ({ app, page, sandbox }) => {
      const target = everyScreen(sandbox, Languages.En).find((one) => one.screen === screen);
      if (!target) throw new Error(`There is no screen "${screen}".`);
      await app.open({ as: who === 'agent' ? sampleAccounts.agent : undefined, device: agendaOf() });

      for (const action of [...(pill ? [pill] : []), ...menu]) {
        await showScreen(page, target);
        await shownButton(page, 'More actions').last().click();
        const items = page.getByRole('menuitem');
        await expect(items).toHaveCount(menu.length);
        const item = items.and(page.getByLabel(action, { exact: true }));
        await (action === pill ? shownButton(page, action).last() : item).click();

        const expected = leadsTo[action] ?? {};
        await expect.poll(() => screenInFront(page)).toBe(expected.screen ?? screen);
        if (action === 'Share') await expect.poll(() => app.device.callsTo('share.open')).toHaveLength(1);
        if (!expected.window) continue;
        await expect(topWindow(page)).toHaveAccessibleName(expected.window);
        await topWindow(page).getByRole('button', { name: 'Close', exact: true }).first().click();
        await expect(page.locator('[aria-modal="true"]').filter({ visible: true })).toHaveCount(0);
      }
    });
  }
}
