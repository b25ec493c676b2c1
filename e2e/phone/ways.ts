import type { Sandbox } from '@sandbox/index';
import type { ScreenName, Target } from '@/core/navigation';
import { Languages } from '@/locales';
import { everyScreen } from '../support/screens';

/** The first screen of a stack is never presented as a sheet, so a sheet needs the screen that it opens from. */
const OPENS_FROM: Partial<Record<ScreenName, ScreenName>> = { AgentDetailComment: 'AgentDetail' };

/** For each screen, what to show in turn to have it in front. */
export function waysToScreens(sandbox: Sandbox): Map<ScreenName, Target[]> {
  const targets = everyScreen(sandbox, Languages.En);
  const below = ({ screen }: Target) => targets.filter((other) => other.screen === OPENS_FROM[screen]);
  return new Map(targets.map((target) => [target.screen, [...below(target), target]]));
}

export const wayTo = (sandbox: Sandbox, screen: ScreenName) => waysToScreens(sandbox).get(screen) ?? [];
