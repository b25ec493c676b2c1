import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { clearFilterStorageOnLaunch } from '@/core/filters';
import { settings } from '@/core/settings';
import { ErrorBoundary } from '@/platform/ErrorBoundary';
import { PlatformHost } from '@/platform/PlatformHost';
import { socialLogin } from '@/platform/socialLogin';
import { system } from '@/platform/system';
import { FlashMessageHost } from './FlashMessageHost';
import { MasterProvider } from './MasterProvider';
import { Navigation } from './Navigation';
import { getVersion } from './startup/clockDifference';

export function App() {
  useEffect(() => {
    socialLogin.start(settings.socialAppId);
    void getVersion();
    clearFilterStorageOnLaunch();
  }, []);

  return (
    <ErrorBoundary>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureHandlerRootView>
          <KeyboardProvider>
            <MasterProvider>
              <Navigation />
              <PlatformHost />
              {system.isIOS && <FlashMessageHost />}
            </MasterProvider>
          </KeyboardProvider>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </ErrorBoundary>
  );
}
