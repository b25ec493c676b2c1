import {
  CommonActions,
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { createContext, use, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { frontRouteName, navigate, navigationRef, rootRouteFor, watchHomeScreen } from './navigate';
import { featureStackOf, type featureStacks, NavigatorId, tabOf } from './routes';
import type { Destination, ScreenName, ScreenParams } from './screenParams';

type ScreenNavigation = NavigationProp<ParamListBase, string, string>;

/** The parameters of the screen that the caller is part of: an empty record when it was opened without any. */
export function useScreenParams<Screen extends ScreenName>(_screen: Screen) {
  return useRoute<RouteProp<ScreenParams, Screen> & { params: ScreenParams[Screen] }>().params;
}

/** Returns a function, always the same one, that changes parameters of the caller's screen. `undefined` clears one. */
export function useSetScreenParams<Screen extends ScreenName>(
  _screen: Screen,
): (changes: Partial<ScreenParams[Screen]>) => void {
  return useNavigation<ScreenNavigation>().setParams;
}

/**
 * Returns a function that puts another screen in the place of the caller's, even while something else covers it. A
 * screen of another stack takes the place of the caller's whole stack. The tabs are never replaced.
 */
export function useReplaceScreen() {
  const navigation = useNavigation<ScreenNavigation>();
  const ownStack = featureStackOf(useRoute().name);

  return <Screen extends ScreenName>(...destination: Destination<Screen>): void => {
    const [screen, params] = destination;
    if (tabOf(screen) || navigation.getParent(NavigatorId.Tabs)) {
      navigate<Screen>(...destination);
    } else if (ownStack && ownStack === featureStackOf(screen)) {
      navigation.dispatch((state) => ({ ...StackActions.replace(screen, params), target: state.key }));
    } else {
      navigation
        .getParent(NavigatorId.Root)
        ?.dispatch((state) => ({ ...StackActions.replace(...rootRouteFor(screen, params)), target: state.key }));
    }
  };
}

/**
 * Returns what a back arrow calls. It works only while the caller's screen is in front, so a double tap goes back once.
 */
export function useGoBack(): () => void {
  const navigation = useNavigation<ScreenNavigation>();

  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}

/** Returns a function that closes the caller's screen and no other, even while something else covers it. */
export function useCloseScreen(): () => void {
  const navigation = useNavigation<ScreenNavigation>();
  const { key } = useRoute();

  return () => {
    const { routes, ...state } = navigation.getState();
    const isFirst = routes[0]?.key === key;
    if (isFirst && routes.length > 1) {
      // A stack cannot pop its first screen, but it can go on with the others.
      const others = CommonActions.reset({ ...state, routes: routes.slice(1), index: routes.length - 2 });
      return navigation.dispatch({ ...others, target: state.key });
    }
    // The only screen of a flow is closed with the flow.
    const holder = (isFirst && navigation.getParent(NavigatorId.Root)) || navigation;
    holder.dispatch((state) => ({ ...StackActions.pop(), target: state.key }));
  };
}

/** While locked, neither the caller's screen nor the stack that holds it can be swiped away. */
export function useSwipeBackLock(isLocked = true): void {
  const navigation = useNavigation<ScreenNavigation>();

  useEffect(() => {
    if (!isLocked) return;
    const routes = [navigation, navigation.getParent(NavigatorId.Root)];
    for (const route of routes) route?.setOptions({ gestureEnabled: false });
    return () => {
      for (const route of routes) route?.setOptions({ gestureEnabled: true });
    };
  }, [navigation, isLocked]);
}

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

/**
 * `watchHomeScreen` as a hook, for a component outside of screens. It remembers the screen that is in front when the
 * component mounts.
 */
export function useHomeScreen() {
  const [readStanding] = useState(watchHomeScreen);
  return useSyncExternalStore(onNavigation, readStanding);
}

/**
 * For content that is rendered outside of screens but belongs to one. Says whether another screen covers that screen.
 */
export const HomeScreenCovered = createContext(false);

/** Whether another screen covers the one that the caller belongs to. */
export function useIsScreenCovered(): boolean {
  const navigation = use(NavigationContext);
  const isHomeCovered = use(HomeScreenCovered);

  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() === false) || isHomeCovered;
}

/**
 * Whether the caller's screen belongs to a flow that covers the tabs, where there is neither a tab bar nor a drawer.
 */
export function useIsOverTabs(): boolean {
  const navigation = useNavigation<ScreenNavigation>();
  const { name } = useRoute();
  const isBase = name === 'Drawer' || name === 'Tab' || name === 'ForceUpdate';
  return !isBase && navigation.getParent(NavigatorId.Root) !== undefined && !navigation.getParent(NavigatorId.Tabs);
}

/** Whether this flow is in front, wherever the caller is. It is true from the render in which the flow opens. */
export function useIsInFront(flow: keyof typeof featureStacks): boolean {
  return useSyncExternalStore(onNavigation, () => frontRouteName() === flow);
}
