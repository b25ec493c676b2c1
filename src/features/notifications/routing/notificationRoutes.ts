import { leadPageUrl } from '@/core/links';
import { navigate, navigateOverWizard, navigateToTab } from '@/core/navigation';
import { NotificationTypes } from '@/core/records/notification';
import { dropMatches } from '@/features/alerts';
import { announceNewValue } from '@/services/storedProperty';

/** What a push message, or a row of the notification list, says about its subject. */
export interface Subject {
  value: string;
  /** An alert's name. */
  name?: string;
  targetUrl?: string;
}

export interface RouteMeans {
  /** Calls `open` once the signed-in user's record has loaded, unless the user has gone on to something else. */
  withUser: (open: (userId: string) => void) => void;
  languageCode: string;
  closePages: () => void;
  showWebView: (address: string) => void;
  /**
   * Loads the user's consultancy requests if the app has none to show. The socket that announces new requests is opened
   * only once a load has found one, so it does not announce the first.
   */
  findFirstRequest: () => void;
  openLink: (address: string) => void;
  setNotificationFilterId: (id: string) => void;
}

type Route = (subject: Subject, means: RouteMeans) => void;

/** Returns a field of the subject's `value`. Throws if the value is not the JSON record that it should be. */
function fieldOf({ value }: Subject, name: string): string {
  const field: unknown = JSON.parse(value)[name];
  if (typeof field !== 'string' && typeof field !== 'number') throw new Error(`The notification names no ${name}.`);
  return String(field);
}

const withoutQuery = (address: string) => address.replace(/\?.*/s, '');

const toRequests: Route = () => navigate('ConsultancyRequests');
const toLeadPage: Route = ({ value }, { showWebView, languageCode, findFirstRequest }) => {
  findFirstRequest();
  showWebView(leadPageUrl(languageCode, value));
};
const toTarget: Route = ({ targetUrl }, { openLink }) => targetUrl && openLink(withoutQuery(targetUrl));
const toTargetOrHome: Route = (subject, means) => (subject.targetUrl ? toTarget(subject, means) : navigate('Home'));

const toValuation: Route = (subject) => {
  const Id = fieldOf(subject, 'PropertyId');
  announceNewValue(Id);
  navigateOverWizard('ValuationDetail', { Id });
};

const toAlert: Route = ({ value, name }) => {
  if (!value) return;
  dropMatches(value);
  navigateOverWizard('AlertDetail', { id: value, name });
};

const toContacts: Route = (subject, { setNotificationFilterId }) => {
  setNotificationFilterId(fieldOf(subject, 'ContactNotificationId'));
  navigateToTab('Assistant', { activeTab: 'contact' });
};

const toOwnComment: Route = ({ value }, { withUser }) =>
  withUser((userId) => navigateOverWizard('AgentDetail', { item: userId, commentId: value }));

const toAgent: Route = (subject, { withUser }) => {
  const item = fieldOf(subject, 'AgentId');
  withUser(() => navigateOverWizard('AgentDetail', { item }));
};

/** What each kind of notification opens when its push message (`push`) or its row in the list (`row`) is pressed. */
export const notificationRoutes: Partial<Record<number, { push?: Route; row?: Route }>> = {
  [NotificationTypes.Alert]: { push: toAlert, row: toAlert },
  [NotificationTypes.TavorinProfile]: { push: toOwnComment, row: toOwnComment },
  [NotificationTypes.Contact]: { push: toContacts, row: toContacts },
  [NotificationTypes.ConsultancyRequested]: { row: toRequests },
  [NotificationTypes.ConsultancyAcceptedOwner]: { push: toAgent, row: toRequests },
  [NotificationTypes.ConsultancyAssigned]: { push: toLeadPage, row: toRequests },
  [NotificationTypes.ConsultancyClosed]: { push: toAgent, row: toRequests },
  [NotificationTypes.ContactNotMadeOnTime]: { push: toLeadPage, row: toRequests },
  [NotificationTypes.ConsultancyRequestNotClosed]: { push: toLeadPage, row: toRequests },
  [NotificationTypes.RealEstateValuesChanged]: { push: toValuation, row: toValuation },
  [NotificationTypes.DeeplinkFromBackend]: { push: toTarget },
  [NotificationTypes.DeeplinkFromDengage]: { row: toTargetOrHome },
};
