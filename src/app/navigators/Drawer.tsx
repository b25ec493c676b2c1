import { createDrawerNavigator } from '@react-navigation/drawer';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useNotificationRouter } from '@/features/notifications/routing/useNotificationRouter';
import { system } from '@/platform/system';
import { Boundary } from '../boundaries/Boundary';
import { DrawerContent } from '../drawer/DrawerContent';
import { TabWithMap } from './TabWithMap';
import { usePressedPushes } from './usePressedPushes';

const Navigator = createDrawerNavigator();

function drawerWidth(windowWidth: number): number {
  const share = windowWidth * 0.76;
  return share <= 400 ? share : 340;
}

export function Drawer() {
  const { windowWidth } = useThemeContext();
  const { t } = useLanguageContext();
  const { openPush } = useNotificationRouter();

  // The drawer handles pressed push messages because it stays mounted beneath every flow, but is not mounted while the
  // app demands an update.
  usePressedPushes(openPush);

  return (
    <Navigator.Navigator
      drawerContent={() => (
        <Boundary>
          <DrawerContent />
        </Boundary>
      )}
      screenOptions={{
        headerShown: false,
        drawerType: system.isAndroid ? 'back' : 'front',
        drawerStatusBarAnimation: 'slide',
        overlayAccessibilityLabel: t.locale.close,
        drawerStyle: { width: drawerWidth(windowWidth) },
      }}
    >
      <Navigator.Screen name="Tab" component={TabWithMap} />
    </Navigator.Navigator>
  );
}
