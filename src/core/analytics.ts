import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { pushPlatform } from '@/platform/pushPlatform';
import type { UserRecord } from './records/user';
import { settings } from './settings';

/** The event names are spelled as the dashboards know them, "invesment_detail" included. */
export type AnalyticsEvent =
  | 'agent_detail'
  | 'agents_tab'
  | 'alarm_set'
  | 'analysis_tab'
  | `ilvar_${'response' | 'tab' | 'view'}`
  | `ilvar_widget_${'agents' | 'click' | 'comparable' | 'demographics' | 'location' | 'support' | 'trend' | 'valuation'}`
  | 'invesment_detail'
  | `investment_detail_${'call' | 'kelvorna' | 'share' | 'trend' | 'view'}`
  | 'investment_list_view'
  | 'investment_tab'
  | 'seller_lead_event'
  | 'share'
  | 'valuation'
  | 'valuation_tab';

const attributionTokens = new Map(
  settings.attributionEventTokens.split(',').map((pair) => {
    const [event, token] = pair.split('=');
    return [event, token];
  }),
);

/** Does nothing for an event that the build has no token for. */
export function trackAttribution(event: AnalyticsEvent | 'sign_up'): void {
  const token = attributionTokens.get(event === 'ilvar_widget_comparable' ? 'ilvar_widget_click' : event);
  if (token) attribution.trackEvent(token);
}

/**
 * Reports one action to the analytics, attribution and push platforms. Only the push platform gets the parameters. An
 * action without parameters is not reported to the push platform. Never fails.
 */
export async function addEventTools(event: AnalyticsEvent, parameters?: object): Promise<void> {
  try {
    await analytics.logEvent(event);
    trackAttribution(event);
    if (parameters) await pushPlatform.sendDeviceEvent(event === 'share' ? 'analysis_share' : event, parameters);
  } catch (error) {
    console.warn(`Failed to report the event "${event}":`, error);
  }
}

/** The parameters of events that only say which user acted. */
export function userParameters(user: UserRecord | null | undefined) {
  return { user_id: user?.information.id.value ?? '', email: user?.information.email ?? '' };
}

type Labelled = { label: string } | null | undefined;

/** The parameters that say where the map is. */
export function placeParameters(
  place: Partial<Record<'country' | 'city' | 'county' | 'district' | 'point', Labelled>>,
) {
  return {
    country_name: place.country?.label ?? '',
    city_name: place.city?.label ?? '',
    county_name: place.county?.label ?? '',
    district_name: place.district?.label ?? '',
    address: place.point?.label ?? '',
  };
}
