import type { AgentDetailAnswer } from '../records/agent';
import type { ChatThreadRecord } from '../records/chatThread';
import type { ContactRecord } from '../records/contact';
import type { ComparableDetailRecord, ComparableRecord } from '../records/listing';

type NoParams = Record<never, never>;

/** An id from the app is a number; the same id from a link or a push message is a text. */
type Id = number | string;

/** A list that keeps what the user has chosen in it, such as a filter. */
interface ListParams {
  /** When "See all" was pressed, in milliseconds. Each press clears the choices, which would hide some of the rows. */
  seeAllAt?: number;
}

export interface AnalysisRouteParams {
  activeTab?: 'trend' | 'demography' | 'vote' | 'comparable';
  realEstateType?: string;
  /** These three are the last segments of a link, in the link's language. */
  indexparam?: string;
  trendtype?: string;
  trendcategory?: string;
  sortType?: number;
  /** In metres. */
  homeRadius?: number;
  homeListingActive?: boolean;
  /** "YYYY-MM-DD". */
  homeStartDate?: string;
  /** No code gives or reads this. `ScreenStack` clears it whenever the screen loses focus. */
  type?: string;
}

export interface WizardParams {
  contactId?: number;
  /** The listing that fills the form in advance. */
  valuationParams?: ComparableDetailRecord;
}

export interface ComparableDetailParams {
  TavorinId?: Id;
  /** The listing's id as a link delivers it. */
  tavorinId?: string;
  /** These three find the listing when its id is not known. */
  PropertyId?: number;
  PropertyCategory?: number;
  ComparableId?: number;
  /** The same three under second names; the capitalised ones win. */
  propertyId?: number;
  propertyCategory?: number;
  comparableId?: number;
  IsComparable?: boolean;
  /** Leaving the screen shows the search again. */
  fromSearch?: boolean;
}

/** Every screen of the app with its route parameters. */
export type ScreenParams = {
  Home: { fromSellerLead?: boolean };
  Valuations: ListParams;
  Investment: ListParams;

  AI: { status?: 'last' | 'new' | 'history'; type?: string; item?: ChatThreadRecord };
  IlvarSettings: NoParams;

  Analysis: AnalysisRouteParams;

  Agents: NoParams;
  /** `item` is the agent's user id; `language` comes from a link. */
  AgentDetail: { item: string; language?: string; commentId?: Id };
  AgentDetailComment: { agent: AgentDetailAnswer; id?: Id; step?: number };
  ConsultancyRequests: NoParams;

  Assistant: { activeTab?: 'agenda' | 'contact' | 'calendar' | 'alert' | 'summary'; redirect?: 'add' };
  ContactDetail: { item: ContactRecord; contactId?: number; tab?: string };

  Login: { loginType?: 'phone' | 'email' };
  Register: NoParams;
  SellWithAgent: NoParams;
  Verification: { email: string; phone?: string | null; verificationToken: string };
  /** `email` is given when the code was sent to that address instead of to the phone. */
  VerificationMobile: { phone: string; verificationToken: string; email?: string };
  EmailList: {
    phone: string;
    verificationCode: string;
    verificationToken: string;
    emailList: string[];
    registered: boolean;
  };
  ForgotPassword: NoParams;
  Activation: { email: string };
  CompleteAccount: NoParams;

  ValuationType: { contactId?: number };
  ValuationAddHousing: WizardParams;
  ValuationAddLand: WizardParams;
  ValuationAddPlot: WizardParams;
  ValuationAddCommercial: WizardParams;

  /** `First` lets the page ask for a rating of the app. Set after a new valuation, and by Ilvar's chat. */
  ValuationDetail: { Id: Id; First?: boolean };
  ComparableDetail: ComparableDetailParams;
  PackagesReport: NoParams;

  Map: NoParams;

  AlertAdd: { contactId?: number };
  AlertEdit: { id: Id };
  AlertDetail: { id: Id; name?: string; isRealtorRegion?: boolean };
  AlertMap: { listings: readonly ComparableRecord[]; name?: string };

  NotificationList: NoParams;
  NotificationDetail: NoParams;
  Announcement: NoParams;
  Notifications: NoParams;
  Blog: NoParams;
  /** `language` comes from a link. */
  BlogDetail: { name: string; title?: string; language?: string };

  Favorites: { selectedListName?: string };
  /** `listings` are the details that the favourites screen has read, by id. */
  ComparisonScreen: { listName: string; selectedId: string; listings: Record<string, ComparableDetailRecord | null> };

  Settings: NoParams;
  Activities: NoParams;
  Account: NoParams;
  Languages: NoParams;
  Currency: NoParams;
  Themes: NoParams;
  Availability: NoParams;
  ProfileInformation: NoParams;
  MapSettings: NoParams;
  StorageManager: NoParams;
  SpokenLanguages: NoParams;
  AgencyDetails: NoParams;
  AboutMe: NoParams;
  Certificates: NoParams;

  ForceUpdate: NoParams;
};

export type ScreenName = keyof ScreenParams;

/** A screen's name and its parameters, which can be left out if all of them are optional. */
export type Destination<Screen extends ScreenName> = NoParams extends ScreenParams[Screen]
  ? [screen: Screen, params?: ScreenParams[Screen]]
  : [screen: Screen, params: ScreenParams[Screen]];
