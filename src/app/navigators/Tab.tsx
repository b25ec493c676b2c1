import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useUserContext } from '@/contexts';
import { NavigatorId } from '@/core/navigation';
import { TabBar } from './TabBar';
import { SelectedTab, TabStack } from './TabStack';
import { isTabName, tabs } from './tabs';

const Tabs = createBottomTabNavigator<ParamListBase, string>();
const tabNames = Object.keys(tabs).filter(isTabName);

export function Tab() {
  const { isVisitor } = useUserContext();

  return (
    <Tabs.Navigator
      id={NavigatorId.Tabs}
      detachInactiveScreens
      layout={({ state, children }) => <SelectedTab value={state.routes[state.index]?.name}>{children}</SelectedTab>}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false }}
    >
      {tabNames
        .filter((name) => !isVisitor || name !== 'AssistantStack')
        .map((name) => (
          // Never use `freezeOnBlur`: a frozen tab cannot close its windows, and can make React commit in an endless
          // loop.
          <Tabs.Screen key={name} name={name}>
            {() => <TabStack name={name} />}
          </Tabs.Screen>
        ))}
    </Tabs.Navigator>
  );
}
