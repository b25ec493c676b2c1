import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { SignInGate } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ScreenName, ScreenParams } from '@/core/navigation';
import { ScreenBoundary } from '../boundaries/ScreenBoundary';
import { screenLoaders } from './screenLoaders';

export const Stack = createNativeStackNavigator<ParamListBase, string | undefined>();

const noSwipeBack = { gestureEnabled: false };

const screenOptions: Partial<Record<ScreenName, NativeStackNavigationOptions>> = {
  AgentDetailComment: { presentation: 'modal' },
  CompleteAccount: noSwipeBack,
  // These screens save when they are left, and can't be swiped away.
  Account: noSwipeBack,
  SpokenLanguages: noSwipeBack,
  AgencyDetails: noSwipeBack,
  AboutMe: noSwipeBack,
};

/** Screens that need a signed-in user. A visitor sees an offer to sign in instead. */
const userScreens: ReadonlySet<string> = new Set<ScreenName>([
  'ValuationAddHousing',
  'ValuationAddLand',
  'ValuationAddPlot',
  'ValuationAddCommercial',
  'AlertAdd',
  'AlertEdit',
  'AlertDetail',
  'AlertMap',
  'ContactDetail',
  'Activities',
  'Account',
  'Availability',
  'ProfileInformation',
  'SpokenLanguages',
  'AgencyDetails',
  'AboutMe',
  'Certificates',
  'Favorites',
  'ComparisonScreen',
]);

/** Screens that open for a visitor too: a valuation that was shared, or the requests that the visitor has sent. */
const sharedScreens: ReadonlySet<string> = new Set<ScreenName>(['ValuationDetail', 'ConsultancyRequests']);

const initialParams: Partial<ScreenParams> = { AI: { status: 'last' } };

/** Every screen starts with a parameter record, so that `useScreenParams` always has one to return. */
export function stackScreen(name: ScreenName) {
  return (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={screenLoaders[name]}
      options={screenOptions[name]}
      initialParams={initialParams[name] ?? {}}
      listeners={({ navigation }) =>
        name === 'Analysis' ? { blur: () => navigation.setParams({ type: undefined }) } : {}
      }
    />
  );
}

interface ScreenLayoutProps {
  route: { name: string };
  children: ReactElement;
}

export function screenLayout({ route: { name }, children }: ScreenLayoutProps) {
  const isPublic = sharedScreens.has(name);
  const isPersonal = isPublic || userScreens.has(name);
  return (
    <ScreenBoundary>
      {isPersonal ? (
        <SignInGate isPublic={isPublic} isScreen>
          {children}
        </SignInGate>
      ) : (
        children
      )}
    </ScreenBoundary>
  );
}

export function useStackOptions(): NativeStackNavigationOptions {
  const { colors } = useThemeContext();
  return {
    headerShown: false,
    contentStyle: { backgroundColor: colors.background },
    // On iOS 26 a swipe from anywhere would go back, so dragging along a chart would close the screen. A swipe from the
    // edge still goes back.
    fullScreenGestureEnabled: false,
  };
}

export function ScreenStack({ screens }: { screens: readonly ScreenName[] }) {
  return (
    <Stack.Navigator id={undefined} screenLayout={screenLayout} screenOptions={useStackOptions()}>
      {screens.map(stackScreen)}
    </Stack.Navigator>
  );
}
