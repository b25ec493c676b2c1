import type { LanguageFile } from '@/locales';
import type { OptionValue } from '../options';
import type { Colors } from '../theme/palette';
import { type ActionButtonConfig, type ActionButtonItem, redDial } from './actionButton';
import { type ActionCallbacks, actionMaker, callAction } from './actions';

type ValuationAction = 'share' | 'edit' | 'getReport' | 'consultAgents';
type MainFirst = [main: ValuationAction, ...others: ValuationAction[]];

/** The speed dial of a valuation's page. The page chooses the dial's colour: red for sale, and blue for rent. */
function valuationDetailList(lists: { signedIn: MainFirst; signedOut: MainFirst }) {
  return (
    t: LanguageFile,
    callbacks: ActionCallbacks<'Share' | 'Valuation' | 'Report' | 'Agents'>,
    isLogin: boolean,
  ): ActionButtonConfig => {
    const action = actionMaker(t, callbacks);
    const [main, ...others] = isLogin ? lists.signedIn : lists.signedOut;
    return { list: { mainAction: action(main), otherActions: others.map(action) } };
  };
}

export const valuationDetailDefaultTabList = valuationDetailList({
  signedIn: ['share', 'edit', 'getReport'],
  signedOut: ['share', 'edit', 'consultAgents'],
});

export const valuationDetailAgentTabList = valuationDetailList({
  signedIn: ['consultAgents', 'edit', 'share', 'getReport'],
  signedOut: ['consultAgents', 'edit', 'share'],
});

export const valuationDetailReportTabList = valuationDetailList({
  signedIn: ['getReport', 'edit', 'share'],
  signedOut: ['share', 'edit', 'consultAgents'],
});

export const valuationDetailValuationTabList = valuationDetailList({
  signedIn: ['edit', 'share', 'getReport'],
  signedOut: ['edit', 'consultAgents'],
});

/** The dial of a listing's page. */
export function comparableDetailList(
  t: LanguageFile,
  callbacks: ActionCallbacks<'Phone' | 'Analysis' | 'Valuation' | 'Share'>,
  colors: Colors,
  ownerPhone?: string | null,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const main = ownerPhone ? callAction(ownerPhone, callbacks) : action('share');
  return redDial(colors, main, [action('marketAnalysis'), action('valuateListing'), action('share')]);
}

/** The first action contacts the agent, except on the comments tab, where it rates the agent. */
function agentDetailList(
  t: LanguageFile,
  callbacks: ActionCallbacks<'Comment' | 'Share'>,
  colors: Colors,
  activeTab: OptionValue,
  reachAgent: ActionButtonItem,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  return activeTab === 'comment'
    ? redDial(colors, action('rateAgent'), [reachAgent, action('share')])
    : redDial(colors, reachAgent, [action('rateAgent'), action('share')]);
}

/** The dial of an agent's page, while signed out. */
export function agentDetailListForUser(
  t: LanguageFile,
  callbacks: ActionCallbacks<'SellerLead' | 'Comment' | 'Share'>,
  colors: Colors,
  activeTab: OptionValue,
): ActionButtonConfig {
  return agentDetailList(t, callbacks, colors, activeTab, actionMaker(t, callbacks)('consultThisAgent'));
}

/** The dial of an agent's page, while signed in. */
export function agentDetailListForAgent(
  t: LanguageFile,
  callbacks: ActionCallbacks<'Phone' | 'Comment' | 'Share'>,
  colors: Colors,
  activeTab: OptionValue,
  agentPhone: string,
): ActionButtonConfig {
  return agentDetailList(t, callbacks, colors, activeTab, callAction(agentPhone, callbacks));
}

const contactActions = ['editContact', 'addEvent', 'valuate', 'shareListing', 'setAlarm'] as const;

/** The dial of a followed contact's page. Each tab has its own main action. */
export function contactDetailList(
  t: LanguageFile,
  callbacks: ActionCallbacks<'EditContact' | 'Event' | 'Valuation' | 'Share' | 'Alarm'>,
  colors: Colors,
  main: (typeof contactActions)[number],
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  return redDial(colors, action(main), contactActions.filter((name) => name !== main).map(action));
}
