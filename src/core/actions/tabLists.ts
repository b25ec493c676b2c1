import type { LanguageFile } from '@/locales';
import type { Coordinate } from '../geometry';
import type { Colors } from '../theme/palette';
import { type ActionButtonConfig, redDial } from './actionButton';
import { type ActionCallbacks, actionMaker } from './actions';

type TabCallbacks = ActionCallbacks<'Ilvar' | 'Valuation' | 'Agents' | 'Event' | 'Alarm'>;
type DevicePosition = Coordinate | null | undefined;

/** The home screen's dial, while signed out. */
export function defaultTabList(
  t: LanguageFile,
  colors: Colors,
  callbacks: ActionCallbacks<'Ilvar' | 'Valuation' | 'Agents' | 'Investment'>,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  return redDial(colors, action('askAssistant'), [action('valuate'), action('findAgent'), action('invest')]);
}

export function valuationTabList(
  t: LanguageFile,
  colors: Colors,
  callbacks: TabCallbacks & ActionCallbacks<'Contact' | 'Comparable' | 'Investment'>,
  isLogin: boolean,
  location: DevicePosition,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const others = isLogin
    ? [action('addEvent'), action('addContact'), action('setAlarm'), ...(location ? [action('searchComparable')] : [])]
    : [{ ...action('askAssistant'), gradient: true }, action('findAgent'), action('invest')];
  return redDial(colors, { ...action('valuate'), type: 'valuation' }, others);
}

export function investmentTabList(
  t: LanguageFile,
  colors: Colors,
  callbacks: TabCallbacks & ActionCallbacks<'Comparable' | 'Investment'>,
  isLogin: boolean,
  location: DevicePosition,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const others = isLogin
    ? [action('addEvent'), action('setAlarm'), ...(location ? [action('searchComparable')] : [])]
    : [action('findAgent'), action('invest')];
  return redDial(colors, { ...action('askAssistant'), type: 'investment' }, [action('valuate'), ...others]);
}

/** The analysis screen's dial. */
export function trendTabList(
  t: LanguageFile,
  colors: Colors,
  callbacks: TabCallbacks & ActionCallbacks<'Share'>,
  isLogin: boolean,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const others = isLogin ? [action('addEvent'), action('setAlarm')] : [action('findAgent')];
  return redDial(colors, { ...action('askAssistant'), type: 'investment' }, [
    action('valuate'),
    ...others,
    action('share'),
  ]);
}

export function agentTabActionList(
  t: LanguageFile,
  colors: Colors,
  callbacks: TabCallbacks & ActionCallbacks<'Share'>,
  isLogin: boolean,
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const askAssistant = { ...action('askAssistant'), gradient: true };
  const valuate = { ...action('valuate'), type: 'valuation' as const };
  return isLogin
    ? redDial(colors, askAssistant, [valuate, action('addEvent'), action('setAlarm'), action('share')])
    : redDial(colors, action('findAgent'), [askAssistant, valuate, action('share')]);
}

/** The CRM hub's dial. Each sub-tab has its own main action. */
export function crmActionList(
  t: LanguageFile,
  colors: Colors,
  callbacks: ActionCallbacks<'Valuation' | 'Event' | 'Contact' | 'Alarm' | 'Comparable'>,
  main: 'addEvent' | 'addContact' | 'setAlarm',
): ActionButtonConfig {
  const action = actionMaker(t, callbacks);
  const all = ['valuate', 'addEvent', 'addContact', 'setAlarm', 'searchComparable'] as const;
  return redDial(colors, action(main), all.filter((name) => name !== main).map(action));
}
