import { useEffect } from 'react';
import { useDataContext, useScrollContext } from '@/contexts';
import { currentScreenName, featureStacks, NavigatorId, navigationRef, rootScreens } from '@/core/navigation';
import { Drawer } from './Drawer';
import { ScreenStack, Stack, screenLayout, stackScreen, useStackOptions } from './ScreenStack';
import { TabStack } from './TabStack';

export type InitialRouteName = 'Drawer' | 'ForceUpdate';

/** Headers, the tab bar and the floating buttons follow the scroll position. This hook resets it for every new page. */
function useScrollResetOnPageChange() {
  const { activePageName, setActivePageAndResetScroll } = useScrollContext();

  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const screen = currentScreenName();
        const page = !screen || screen === 'Drawer' ? 'HomeStack' : screen;
        if (page !== activePageName.get()) setActivePageAndResetScroll(page);
      }),
    [activePageName, setActivePageAndResetScroll],
  );
}

/** The root stack: the drawer with the tabs, and every flow that opens over it. */
export function Application({ initialRouteName }: { initialRouteName: InitialRouteName }) {
  const { setUrlForBack } = useDataContext();
  useScrollResetOnPageChange();

  return (
    <Stack.Navigator
      id={NavigatorId.Root}
      initialRouteName={initialRouteName}
      screenLayout={screenLayout}
      screenOptions={useStackOptions()}
      screenListeners={({ route: { name } }) => ({
        // The tabs and the map offer a way back to the article or listing that led there. Any other screen ends it.
        focus: () => name === 'Drawer' || name === 'MapStack' || setUrlForBack(null),
      })}
    >
      <Stack.Screen name="Drawer" component={Drawer} />
      {Object.entries(featureStacks).map(([name, screens]) => (
        <Stack.Screen key={name} name={name}>
          {() => <ScreenStack screens={screens} />}
        </Stack.Screen>
      ))}
      <Stack.Screen name="AssistantStack">{() => <TabStack name="AssistantStack" />}</Stack.Screen>
      {rootScreens.map(stackScreen)}
    </Stack.Navigator>
  );
}
