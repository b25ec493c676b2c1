import { useRoute } from '@react-navigation/native';
import { Layout } from '@/components';

/** Stands in for a screen that the app does not have yet. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  return <Layout header={{ title: name }} />;
}
