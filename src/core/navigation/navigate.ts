import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type InitialState,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { hasOpenWindow, watchWindows } from './openedWindows';
import { featureStackOf, isTabStack, type TabScreenName, tabOf, wizardScreens } from './routes';
import type { Destination, ScreenName, ScreenParams } from './screenParams';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * The state of the root stack. `undefined` while the splash is shown in place of the navigators; requests to navigate
 * are dropped then.
 */
function rootState(): NavigationState | undefined {
  return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

/**
 * Like `rootState`, but also `undefined` while the screen `CompleteAccount` is in front. No link, push message or
 * shortcut may lead away from that screen.
 */
function openRootState(): NavigationState | undefined {
  const root = rootState();
  return root?.routes[root.index]?.name === 'CompleteAccount' ? undefined : root;
}

function dispatchTo(target: string | undefined, action: NavigationAction) {
  navigationRef.dispatch({ ...action, target });
}

const drawerState = (root: NavigationState) => root.routes.find((route) => route.name === 'Drawer')?.state;
const hasTab = (root: NavigationState, tab: string) => drawerState(root)?.routes[0]?.state?.routeNames?.includes(tab);

/** The key of a feature stack's navigator while that stack is in front. */
function frontStackKey(root: NavigationState, stack: string | undefined): string | undefined {
  const front = root.routes[root.index];
  return front?.name === stack ? front?.state?.key : undefined;
}

/** The route of the root stack that shows a screen over the tabs, with the parameters that lead to the screen. */
export function rootRouteFor(screen: ScreenName, params: object | undefined): [name: string, params?: object] {
  const stack = featureStackOf(screen) ?? tabOf(screen);
  return stack ? [stack, { screen, params, pop: true }] : [screen, params];
}

function showOverDrawer(root: NavigationState, screen: ScreenName, params: object | undefined) {
  const stackKey = frontStackKey(root, featureStackOf(screen));
  const [name, routeParams] = stackKey ? [screen, params] : rootRouteFor(screen, params);
  dispatchTo(stackKey ?? root.key, CommonActions.navigate(name, routeParams, { pop: true }));
}

/** Without parameters, this only selects the tab, and the tab's screen keeps the parameters that it has. */
function drawerParamsFor(screen: ScreenName, params: object | undefined) {
  return { screen: 'Tab', params: { screen: tabOf(screen), params: params && { screen, params, pop: true } } };
}

function showInTabs(root: NavigationState, screen: ScreenName, params: object | undefined) {
  closeDrawer();
  dispatchTo(root.key, CommonActions.navigate('Drawer', drawerParamsFor(screen, params), { pop: true }));
}

/** A screen with its parameters, as a value. */
export type Target = { [Screen in ScreenName]: { screen: Screen; params?: ScreenParams[Screen] } }[ScreenName];

/** The initial state of a navigation container that opens at a target: in a tab, or else over the tabs. */
export function stateShowing({ screen, params }: Target, hasCrmTab: boolean): InitialState {
  if (screen === 'Assistant' ? hasCrmTab : tabOf(screen)) {
    return { routes: [{ name: 'Drawer', params: drawerParamsFor(screen, params) }] };
  }
  const [name, routeParams] = rootRouteFor(screen, params);
  return { index: 1, routes: [{ name: 'Drawer' }, { name, params: routeParams }] };
}

/**
 * Shows the target of a link. A target in a tab closes an open wizard, unless it is the CRM hub. The hub opens in its
 * tab if it has one and no wizard is open, and otherwise over the current screen.
 */
export function show({ screen, params }: Target): void {
  showPreferringTab(screen, params);
}

function showPreferringTab(screen: ScreenName, params: object | undefined) {
  const root = openRootState();
  if (!root) return;

  const isTab = screen === 'Assistant' ? hasTab(root, 'AssistantStack') && !hasWizard(root.routes) : tabOf(screen);
  if (isTab) showInTabs(root, screen, params);
  else (closesWizard(root, screen, params) ? pushOver : showOverDrawer)(root, screen, params);
}

/**
 * Shows a screen by its bare name, from anywhere. When the screen or its stack is already open further down, the
 * routes above it close. When the screen belongs to a tab, everything that covers the tabs closes.
 *
 * The CRM hub "Assistant" can be shown in two places. While a user is signed in and the tabs are in front, this selects
 * the hub's tab. Otherwise it opens the hub over the current screen.
 */
export function navigate<Screen extends ScreenName>(...[screen, params]: Destination<Screen>): void {
  const root = openRootState();
  if (!root) return;

  const isAmongTabs = root.routes[root.index]?.name === 'Drawer';
  const isTab = screen === 'Assistant' ? isAmongTabs && hasTab(root, 'AssistantStack') : tabOf(screen);
  (isTab ? showInTabs : showOverDrawer)(root, screen, params);
}

/**
 * Like `navigate`, but shows the CRM hub in its tab even when something covers the tabs. While a wizard is open, the
 * hub opens on top of the wizard instead.
 */
export function navigateToTab<Screen extends TabScreenName>(...[screen, params]: Destination<Screen>): void {
  showPreferringTab(screen, params);
}

function pushOver(root: NavigationState, screen: ScreenName, params: object | undefined) {
  const stackKey = frontStackKey(root, featureStackOf(screen));
  if (stackKey) dispatchTo(stackKey, StackActions.push(screen, params));
  else dispatchTo(root.key, StackActions.push(...rootRouteFor(screen, params)));
}

/** Opens another instance of a screen on top, so that going back returns to the current one. */
export function push<Screen extends Exclude<ScreenName, TabScreenName>>(
  ...[screen, params]: Destination<Screen>
): void {
  const root = openRootState();
  if (!root) return;
  // The second tap of a double tap must not open a wizard again. A contact's page may open over itself, on another tab.
  if (wizardScreens.includes(screen) && isShown(screen, params)) return;
  pushOver(root, screen, params);
}

type Route = Pick<NavigationState['routes'][number], 'name' | 'params' | 'state'>;

/** Whether a route has these parameters. An id may be a number or a text: 5 equals "5". */
function hasParams(route: Route | undefined, params: object = {}): boolean {
  const held = new Map(Object.entries(route?.params ?? {}));
  const isSame = ([name, value]: [string, unknown]) =>
    typeof value === 'object' ? held.get(name) === value : String(held.get(name)) === String(value);
  return Object.entries(params).every(isSame);
}

const screensOf = (routes: readonly Route[]): Route[] => routes.flatMap((route) => route.state?.routes ?? [route]);

const hasWizard = (routes: readonly Route[]) => screensOf(routes).some(({ name }) => wizardScreens.includes(name));

/**
 * Whether `navigate` would close a wizard on its way back to this screen, or to the screen's stack. Also `true` if this
 * screen is itself a wizard that is open with other parameters, because `navigate` would replace them.
 */
function closesWizard(root: NavigationState, screen: ScreenName, params: object | undefined): boolean {
  const stack = featureStackOf(screen) ?? tabOf(screen) ?? screen;
  const at = root.routes.findLastIndex(({ name }) => name === stack);
  if (at < 0) return false;

  const own = screensOf(root.routes.slice(at, at + 1));
  const open = own.findLastIndex(({ name }) => name === screen);
  const isKept = hasParams(own[open], params);
  const left = open < 0 ? [] : own.slice(isKept ? open + 1 : open);
  return hasWizard([...left, ...root.routes.slice(at + 1)]);
}

/** Whether this screen is in front with these parameters. */
function isShown(screen: ScreenName, params: object | undefined): boolean {
  const front = navigationRef.getCurrentRoute();
  return front?.name === screen && hasParams(front, params);
}

/**
 * Like `navigate`, but opens the screen on top of a wizard that `navigate` would close. Also opens it on top of a
 * screen with an open window, since the window may hold a form. A screen that is already in front with these parameters
 * is not opened again.
 */
export function navigateOverWizard<Screen extends Exclude<ScreenName, TabScreenName>>(
  ...destination: Destination<Screen>
): void {
  const [screen, params] = destination;
  const root = rootState();
  const leavesWindow = hasOpenWindow() && !isShown(screen, params);
  (root && (leavesWindow || closesWizard(root, screen, params)) ? push : navigate)<Screen>(...destination);
}

export function canGoBack(): boolean {
  return navigationRef.isReady() && navigationRef.canGoBack();
}

export function goBack(): void {
  if (canGoBack()) navigationRef.goBack();
}

/**
 * Closes the sign-in with all its screens. If the sign-in was in front, the screen from which it was opened comes back.
 * If another screen covers the sign-in, that screen stays in front.
 */
export function closeSignIn(): void {
  const root = rootState();
  const flow = root?.routes.findLast(({ name }) => name === 'Authentication');
  if (!root || !flow) return;

  closeDrawer();
  dispatchTo(root.key, { ...StackActions.pop(), source: flow.key });
}

/** Closes the flow that is in front and starts it again, at the given screen. */
export function restartFlow<Screen extends Exclude<ScreenName, TabScreenName>>(
  ...[screen, params]: Destination<Screen>
): void {
  const root = rootState();
  if (root && root.index > 0) dispatchTo(root.key, StackActions.replace(...rootRouteFor(screen, params)));
}

/** Closes everything that covers the tabs. The selected tab stays. */
export function returnToTabs(): void {
  const root = rootState();
  if (!root) return;

  closeDrawer();
  if (root.index > 0) dispatchTo(root.key, StackActions.popToTop());
}

/** Drops every screen with its state and its parameters, and starts again at Home. */
export function restartAtHome(): void {
  if (navigationRef.isReady()) navigationRef.resetRoot({ routes: [{ name: 'Drawer' }] });
}

function tellDrawer(action: NavigationAction) {
  const root = rootState();
  const key = root && drawerState(root)?.key;
  if (key) dispatchTo(key, action);
}

export function openDrawer(): void {
  tellDrawer(DrawerActions.openDrawer());
}

export function closeDrawer(): void {
  tellDrawer(DrawerActions.closeDrawer());
}

/** The name of the screen in front. */
export function currentScreenName(): string | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}

/**
 * For work that a tap starts. Call this before the work waits for anything. The returned function says whether the same
 * screen is still in front, and no window has been opened since. Check that before you open, close or move anything,
 * since the user may have gone on.
 */
export function watchFront(): () => boolean {
  const frontKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const watched = frontKey();
  const isUncovered = watchWindows();
  return () => watched === frontKey() && isUncovered();
}

type AnyState = NavigationState | PartialState<NavigationState> | undefined;

/** The routes that are in front, from the root stack's down to the screen's. */
function routesInFront(state: AnyState = rootState()): { key?: string; name: string }[] {
  const front = state?.routes.at(state.index ?? -1);
  if (!front) return [];
  return front.state ? [front, ...routesInFront(front.state)] : [front];
}

/**
 * The keys of the screen in front and of those beneath it. A tab counts as one screen, by the tab's own key: on
 * Android, some tabs drop their screen while another tab is selected. The screen has another key when it loads again.
 */
function screensFromTop(state: AnyState): (string | undefined)[] {
  if (!state) return [];
  const isTabs = state.type === 'tab';
  const routes = isTabs ? state.routes.filter((_, at) => at === state.index) : [...state.routes].reverse();
  return routes.flatMap(({ key, name, state: inner }) => (inner && !isTabStack(name) ? screensFromTop(inner) : [key]));
}

const holdsRoute = (state: AnyState, key: string | undefined): boolean =>
  state?.routes.some((route) => route.key === key || holdsRoute(route.state, key)) ?? false;

/**
 * Remembers the screen in front, for something opened over it. The returned function says where that screen is now. If
 * it has closed, the screen beneath takes its place. "gone" means that the screens beneath have closed too.
 */
export function watchHomeScreen(): () => 'inFront' | 'covered' | 'gone' {
  const homes = screensFromTop(rootState());
  return () => {
    const home = homes.find((key) => holdsRoute(rootState(), key));
    if (!home) return 'gone';
    return routesInFront().some(({ key }) => key === home) ? 'inFront' : 'covered';
  };
}

/** The name of the root stack's route in front. */
export function frontRouteName(): string | undefined {
  const root = rootState();
  return root?.routes[root.index]?.name;
}
