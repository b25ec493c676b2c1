/*
 * Shows one animated list in four states, picked with the sticky tab bar, under a floating action
 * button. The picked state determines the number of cards and the loading and end flags. List
 * callbacks and button actions append words to `events`, printed above the list, while scrolling
 * writes the offset to a shared value from the scroll context.
 */
import { useState } from 'react';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import {
  AnimatedActionButton,
  AnimatedTabBar,
  OnLoadImage,
  OptimizedAnimatedFlatList,
  ShimmerPlaceholder,
  StableBlurView,
  Text,
  View,
} from '@/components';
import { useScrollContext, useThemeContext } from '@/contexts';

const PAGE_SIZE = 40;
/**
 * `as const` keeps the values as literal types, so the lookup of `length` below is checked against
 * them: a new state needs an entry there too.
 */
const states = [
  { label: 'Paged', value: 'paged' },
  { label: 'Loading', value: 'loading' },
  { label: 'Empty', value: 'empty' },
  { label: 'Thousand', value: 'thousand' },
] as const;

function Card({ number }: { number: number }) {
  const { colors } = useThemeContext();

  return (
    <View
      testID="card"
      backgroundColor={colors.backgroundSecond}
      style={{ flexDirection: 'row', gap: 10, padding: 10, borderRadius: 12 }}
    >
      <OnLoadImage uri="" style={{ width: 85, height: 85, borderRadius: 12 }} />
      <Text type="h6">Listing {number}</Text>
    </View>
  );
}

/**
 * Defined outside the component so that it stays the same type between renders; otherwise the
 * separators would be remounted each time.
 */
const Gap = () => <View style={{ height: 10 }} />;

export default function Lists() {
  // Despite its name, this shared value receives the vertical scroll offset here.
  const { height } = useScrollContext().scrollAnimationValues;
  const [state, setState] = useState<(typeof states)[number]>(states[0]);
  const [events, setEvents] = useState<string[]>([]);
  // Returns a handler instead of logging at once, so note('page') can be passed directly as a
  // prop.
  const note = (event: string) => () => setEvents((earlier) => [...earlier, event]);
  // Writes to a shared value, which doesn't render the component again while the list scrolls.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => height.set(contentOffset.y));
  // "Loading" and "Empty" both have no cards; they differ only in isLoading.
  const length = { paged: PAGE_SIZE, loading: 0, empty: 0, thousand: 1000 }[state.value];

  // "Paged" starts with cards 1 to 40 and isEnd false. Reaching the end logs "page", which turns
  // isLoading on. As `events` is never emptied, it is still on when the user switches to another
  // tab and back. The other three states set isEnd.
  return (
    <>
      <Text testID="events">{events.join()}</Text>
      <OptimizedAnimatedFlatList
        testID="list"
        data={Array.from({ length }, (_, index) => index + 1)}
        renderItem={({ item }) => <Card number={item} />}
        ItemSeparatorComponent={Gap}
        stickyHeader={
          <StableBlurView>
            <AnimatedTabBar list={states} searchType={state} setSearchType={setState} />
          </StableBlurView>
        }
        // The next page never arrives.
        isLoading={state.value === 'loading' || (state.value === 'paged' && events.includes('page'))}
        isEnd={state.value !== 'paged'}
        onEndReached={note('page')}
        onRefresh={note('refresh')}
        onScroll={onScroll}
        loadingComponent={<ShimmerPlaceholder theme="valuationCard" length={20} />}
        noDataText="No listings here yet."
        contentContainerStyle={{ padding: 12 }}
      />
      <AnimatedActionButton
        bottom={15}
        list={{
          mainAction: { icon: 'plus-br', text: 'New valuation', callback: note('valuation') },
          otherActions: [
            { icon: 'conversation', text: 'Ask Ilvar', gradient: true, callback: note('assistant') },
            { icon: 'alarm', text: 'New alert', callback: note('alert') },
            { icon: 'find-region', text: 'Find comparables', callback: note('comparables') },
          ],
        }}
      />
    </>
  );
}
