import { useRoute } from '@react-navigation/native';
import { Layout } from '@/components';

// Stand-ins for features that the app does not have yet.

export function PlaceholderScreen() {
  return <Layout header={{ title: useRoute().name }} />;
}

export function IntroModal(_props: {
  permissionIntroModal: boolean;
  setPermissionIntroModal: (isOn: boolean) => void;
}) {
  return null;
}

/** Gives the function that opens the screen of a pressed push message. */
export function usePushRouter(): (payload: string) => void {
  return () => {};
}
