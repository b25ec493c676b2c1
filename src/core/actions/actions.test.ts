import { files, Languages } from '@/locales';
import { themeColors } from '../theme/palette';
import type { ActionButtonConfig } from './actionButton';
import type { ActionCallbacks } from './actions';
import {
  agentDetailListForAgent,
  agentDetailListForUser,
  comparableDetailList,
  contactDetailList,
  valuationDetailReportTabList,
} from './detailLists';
import { agentTabActionList, crmActionList, investmentTabList, trendTabList, valuationTabList } from './tabLists';

const t = files[Languages.En];
const colors = themeColors.light;
const here = { latitude: 41, longitude: 29 };

const pressed: string[] = [];
const note = (name: string) => () => pressed.push(name);
const callbacks: ActionCallbacks = {
  Ilvar: note('Ilvar'),
  Valuation: note('Valuation'),
  Agents: note('Agents'),
  Alarm: note('Alarm'),
  Comparable: note('Comparable'),
  Investment: note('Investment'),
  Event: note('Event'),
  Contact: note('Contact'),
  EditContact: note('EditContact'),
  Share: note('Share'),
  Report: note('Report'),
  Phone: note('Phone'),
  Analysis: note('Analysis'),
  Comment: note('Comment'),
  SellerLead: note('SellerLead'),
};

/** Presses every action, the main one first. */
function pressAll({ list }: ActionButtonConfig): string {
  for (const action of [list.mainAction, ...(list.otherActions ?? [])]) action.callback();
  return pressed.splice(0).join(' ');
}

test.each([
  [
    'valuations, signed in',
    valuationTabList(t, colors, callbacks, true, here),
    'Valuation Event Contact Alarm Comparable',
  ],
  ['valuations, position unknown', valuationTabList(t, colors, callbacks, true, null), 'Valuation Event Contact Alarm'],
  ['investment, signed out', investmentTabList(t, colors, callbacks, false, here), 'Ilvar Valuation Agents Investment'],
  ['analysis, signed out', trendTabList(t, colors, callbacks, false), 'Ilvar Valuation Agents Share'],
  ['agents, signed out', agentTabActionList(t, colors, callbacks, false), 'Agents Ilvar Valuation Share'],
  ['reports, signed in', valuationDetailReportTabList(t, callbacks, true), 'Report Valuation Share'],
  ['reports, signed out', valuationDetailReportTabList(t, callbacks, false), 'Share Valuation Agents'],
  ['a listing with a phone', comparableDetailList(t, callbacks, colors, '555'), 'Phone Analysis Valuation Share'],
  ['a listing without one', comparableDetailList(t, callbacks, colors, ''), 'Share Analysis Valuation Share'],
  ["an agent's comments", agentDetailListForUser(t, callbacks, colors, 'comment'), 'Comment SellerLead Share'],
  ['an agent, signed in', agentDetailListForAgent(t, callbacks, colors, 'about', '555'), 'Phone Comment Share'],
  ["the hub's alerts", crmActionList(t, colors, callbacks, 'setAlarm'), 'Alarm Valuation Event Contact Comparable'],
  [
    "a contact's shared lists",
    contactDetailList(t, callbacks, colors, 'shareListing'),
    'Share EditContact Event Valuation Alarm',
  ],
])('the dial of %s', (_, config, callbacksInOrder) => {
  expect(pressAll(config)).toBe(callbacksInOrder);
});
