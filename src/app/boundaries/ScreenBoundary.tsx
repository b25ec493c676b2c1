import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatingIconButton } from '@/components';
import { useGoBack, useIsOverTabs } from '@/core/navigation';
import { Boundary } from './Boundary';

/** The back button of a screen over the tabs. A tab needs none, because it has the tab bar. */
function WayBack() {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return useIsOverTabs() && <FloatingIconButton iconName="arrow-left" top={top + 10} left={16} onPress={goBack} />;
}

export function ScreenBoundary({ children }: PropsWithChildren) {
  return <Boundary withFailure={<WayBack />}>{children}</Boundary>;
}
