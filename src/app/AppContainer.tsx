import { DarkTheme, DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '@/components';
import { TimezoneProvider, useThemeContext, useUserContext } from '@/contexts';
import { currentScreenName, navigationRef, stateShowing, type Target } from '@/core/navigation';
import type { TimezoneInfo } from '@/core/records/timezone';
import { IntroModal } from '@/features/home/intro/IntroModal';
import { analytics } from '@/platform/analytics';
import { AppModals } from './AppModals';
import { ContainerProviders } from './ContainerProviders';
import { Application, type InitialRouteName } from './navigators/Application';

interface AppContainerProps {
  initialRouteName: InitialRouteName;
  /** The screen of a link that arrived before the navigation container existed. The container opens at this screen. */
  waitingTarget: Target | null;
  onReady: () => void;
  timezoneInfo: TimezoneInfo;
  isIntroVisible: boolean;
  setIsIntroVisible: (isVisible: boolean) => void;
}

function useNavigationTheme(): Theme {
  const { theme, colors } = useThemeContext();

  return {
    ...(theme === 'dark' ? DarkTheme : DefaultTheme),
    colors: {
      primary: colors.tavorinRed,
      background: colors.background,
      card: colors.backgroundSecond,
      text: colors.text,
      border: colors.border,
      notification: colors.tavorinBlue,
    },
  };
}

export function AppContainer({
  initialRouteName,
  waitingTarget,
  onReady,
  timezoneInfo,
  isIntroVisible,
  setIsIntroVisible,
}: AppContainerProps) {
  const { isVisitor } = useUserContext();
  const [initialState] = useState(() => (waitingTarget ? stateShowing(waitingTarget, !isVisitor) : undefined));
  const lastScreen = useRef<string>(undefined);

  function handleReady() {
    lastScreen.current = currentScreenName();
    onReady();
  }

  function recordScreenView() {
    const screen = currentScreenName();
    if (!screen || screen === lastScreen.current) return;
    lastScreen.current = screen;
    analytics.logScreenView(screen).catch(console.error);
  }

  return (
    <View testID="app-ready" style={sharedStyles.flex1}>
      <NavigationContainer
        ref={navigationRef}
        initialState={initialState}
        theme={useNavigationTheme()}
        documentTitle={{ enabled: false }}
        onReady={handleReady}
        onStateChange={recordScreenView}
      >
        <TimezoneProvider timezoneInfo={timezoneInfo}>
          <ContainerProviders>
            <Application initialRouteName={initialRouteName} />
            <IntroModal permissionIntroModal={isIntroVisible} setPermissionIntroModal={setIsIntroVisible} />
            <AppModals />
          </ContainerProviders>
        </TimezoneProvider>
      </NavigationContainer>
    </View>
  );
}
