import type { LanguageFile, TextKey } from '@/locales';
import type { IconName } from '../icons';
import type { ActionButtonItem } from './actionButton';

interface ActionDefinition extends Pick<ActionButtonItem, 'type'> {
  icon: IconName;
  text: TextKey;
  /** The name under which a screen supplies what the action does. */
  callback: string;
}

const actions = {
  askAssistant: { icon: 'conversation', text: 'chat_with_ilvar', callback: 'Ilvar' },
  valuate: { icon: 'plus-br', text: 'valuate', callback: 'Valuation' },
  findAgent: { icon: 'star', text: 'layout_menu41', callback: 'Agents' },
  setAlarm: { icon: 'alarm', text: 'alarm_new', callback: 'Alarm' },
  searchComparable: { icon: 'find-region', text: 'find_comparable', callback: 'Comparable' },
  invest: { icon: 'analyse-alt', text: 'make_investment', callback: 'Investment' },
  addEvent: { icon: 'calendar-plus', text: 'add_event', callback: 'Event' },
  addContact: { icon: 'add-user', text: 'add_contact', callback: 'Contact' },
  editContact: { icon: 'edit-user', text: 'edit_contact', callback: 'EditContact' },
  shareListing: { icon: 'share-square', text: 'share_with_person', callback: 'Share' },
  share: { icon: 'share', text: 'detial_share', callback: 'Share' },
  edit: { icon: 'refresh', text: 'edit', callback: 'Valuation', type: 'valuation' },
  consultAgents: { icon: 'star', text: 'contact_agent', callback: 'Agents' },
  consultThisAgent: { icon: 'star', text: 'contact_agent', callback: 'SellerLead' },
  getReport: { icon: 'file', text: 'layout_revaluate', callback: 'Report' },
  marketAnalysis: { icon: 'analyse-alt', text: 'valuation_error_index', callback: 'Analysis' },
  valuateListing: { icon: 'valuations', text: 'valuate', callback: 'Valuation' },
  rateAgent: { icon: 'comment', text: 'agent_send_comment', callback: 'Comment' },
} as const satisfies Record<string, ActionDefinition>;

type ActionName = keyof typeof actions;
type CallbackName = (typeof actions)[ActionName]['callback'] | 'Phone';

/** The functions that a screen supplies for its actions, by callback name. */
export type ActionCallbacks<Name extends CallbackName = CallbackName> = Record<Name, () => void>;

/** The actions whose callbacks are among the given names. A list can thus never offer a button that does nothing. */
type ActionUsing<Name> = {
  [Action in ActionName]: (typeof actions)[Action]['callback'] extends Name ? Action : never;
}[ActionName];

export function actionMaker<Name extends CallbackName>(t: LanguageFile, callbacks: ActionCallbacks<Name>) {
  const supplied: Partial<ActionCallbacks> = callbacks;

  return (name: ActionUsing<Name>): ActionButtonItem => {
    const action: ActionName = name;
    const { text, callback, ...look } = actions[action];
    return { ...look, text: t.locale[text], callback: () => supplied[callback]?.() };
  };
}

export function callAction(phoneNumber: string, { Phone }: ActionCallbacks<'Phone'>): ActionButtonItem {
  return { icon: 'phone', text: phoneNumber, callback: Phone };
}
