import { Layout, sharedStyles, Text } from '@/components';

/** A route kept in reserve: every notification opens the screen of its subject instead. */
export function NotificationDetail() {
  return (
    <Layout header={{ left: 'back' }} style={sharedStyles.pageContainer}>
      <Text>Detail</Text>
    </Layout>
  );
}
