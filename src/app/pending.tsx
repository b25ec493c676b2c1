import { useRoute } from '@react-navigation/native';
import Animated from 'react-native-reanimated';
import { Layout, useScrollAnimation } from '@/components';
import { tabOf } from '@/core/navigation';
import { Calendar } from '@/features/calendar';
import { MainHeader } from '@/features/search';

// Stand-ins for features that the app does not have yet.

export function PlaceholderScreen() {
  const { name } = useRoute();
  const { scrollHandler } = useScrollAnimation();
  if (!tabOf(name)) return <Layout header={{ title: name }} />;

  return (
    <>
      <MainHeader title={name} />
      <Animated.ScrollView onScroll={scrollHandler} scrollEventThrottle={16} contentContainerStyle={{ height: 2000 }} />
    </>
  );
}

export function PlaceholderHub() {
  return (
    <>
      <MainHeader title="CRM" />
      <Calendar mode="calendar" />
    </>
  );
}
