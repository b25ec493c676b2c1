import { useEffect, useLayoutEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { LanguageProvider, ThemeProvider } from '@/contexts';
import { clearFilterStorageOnLaunch } from '@/core/filters';
import { settings } from '@/core/settings';
import { dropTokenOfEarlierInstall } from '@/core/storage';
import { PlatformHost } from '@/platform/PlatformHost';
import { socialLogin } from '@/platform/socialLogin';
import { system } from '@/platform/system';
import { Boundary } from './boundaries/Boundary';
import { LaunchRescue } from './boundaries/LaunchRescue';
import { FlashMessageHost } from './FlashMessageHost';
import { MasterProvider } from './MasterProvider';
import { Navigation } from './Navigation';

export function App() {
  // This must run before anything is written to the device's storage. The providers write to it only in plain effects,
  // which run later.
  useLayoutEffect(dropTokenOfEarlierInstall, []);

  useEffect(() => {
    socialLogin.start(settings.socialAppId);
    clearFilterStorageOnLaunch();
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureHandlerRootView>
        <KeyboardProvider>
          <ThemeProvider>
            <LanguageProvider>
              <Boundary withFailure={<LaunchRescue />}>
                <MasterProvider>
                  <Navigation />
                  <PlatformHost />
                  {system.isIOS && <FlashMessageHost />}
                </MasterProvider>
              </Boundary>
            </LanguageProvider>
          </ThemeProvider>
        </KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
