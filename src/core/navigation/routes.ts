import type { ScreenName } from './screenParams';

type Stacks = Record<string, readonly [ScreenName, ...ScreenName[]]>;

/** The bottom tabs in the order of the bar, each with the one screen of its stack. */
export const tabStacks = {
  HomeStack: ['Home'],
  ValuationsStack: ['Valuations'],
  AIStack: ['AI'],
  InvestmentStack: ['Investment'],
  AnalysisStack: ['Analysis'],
  AgentsStack: ['Agents'],
  AssistantStack: ['Assistant'],
} as const satisfies Stacks;

/** The flows that open over the tabs. The first screen of each is its initial route. */
export const featureStacks = {
  Authentication: [
    'Login',
    'Register',
    'SellWithAgent',
    'Verification',
    'VerificationMobile',
    'EmailList',
    'ForgotPassword',
    'Activation',
  ],
  ValuationStack: [
    'ValuationType',
    'ValuationAddHousing',
    'ValuationAddLand',
    'ValuationAddPlot',
    'ValuationAddCommercial',
    'ValuationDetail',
  ],
  MapStack: ['Map'],
  AlertStack: ['AlertAdd', 'AlertEdit', 'AlertDetail', 'AlertMap'],
  ContactStack: ['ContactDetail'],
  ComparableStack: ['ComparableDetail'],
  AgentDetailStack: ['AgentDetail', 'AgentDetailComment'],
  BlogStack: ['Blog', 'BlogDetail'],
  NotificationStack: ['NotificationList', 'NotificationDetail', 'Announcement'],
  SettingsStack: [
    'Activities',
    'Notifications',
    'Account',
    'Languages',
    'Currency',
    'Themes',
    'Availability',
    'ProfileInformation',
    'IlvarSettings',
    'MapSettings',
    'StorageManager',
    'SpokenLanguages',
    'AgencyDetails',
    'AboutMe',
    'Certificates',
  ],
  PackageStack: ['PackagesReport'],
  FavoritesStack: ['Favorites', 'ComparisonScreen'],
} as const satisfies Stacks;

/** The screens that the root stack mounts directly. */
export const rootScreens = [
  'Settings',
  'ConsultancyRequests',
  'CompleteAccount',
  'ForceUpdate',
] as const satisfies ScreenName[];

export type TabName = keyof typeof tabStacks;
export type TabScreenName = (typeof tabStacks)[TabName][number];

/** The screens in which the user fills in something that is lost when they close. */
export const wizardScreens: readonly string[] = [
  ...featureStacks.Authentication,
  'ValuationType',
  'ValuationAddHousing',
  'ValuationAddLand',
  'ValuationAddPlot',
  'ValuationAddCommercial',
  'AlertAdd',
  'AlertEdit',
  'AgentDetailComment',
] satisfies ScreenName[];

/** For reaching a navigator from the screens inside it, through `getParent`. */
export const NavigatorId = { Root: 'Root', Tabs: 'Tabs' } as const;

function stackAmong(stacks: Stacks, screen: string): string | undefined {
  return Object.entries(stacks).find(([, screens]) => screens.some((name) => name === screen))?.[0];
}

export const isTabStack = (route: string) => Object.hasOwn(tabStacks, route);
export const tabOf = (screen: string) => stackAmong(tabStacks, screen);
export const featureStackOf = (screen: string) => stackAmong(featureStacks, screen);
