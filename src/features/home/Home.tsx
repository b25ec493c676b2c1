import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReadFailure, RefreshControl, useScrollAnimation, useTabFocus } from '@/components';
import {
  useCalendarContext,
  useConsultancyRequestsContext,
  useContactsContext,
  useLanguageContext,
  useUserContext,
} from '@/contexts';
import { getHistory } from '@/core/domain/account';
import { navigate } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { CombinedConsultancyList, useRequestsAtHome } from '@/features/agents';
import { useCompletenessCheck } from '@/features/auth';
import { Calendar } from '@/features/calendar';
import { MainHeader } from '@/features/search';
import { HomeActions } from './HomeActions';
import { useDashboard } from './loading/useDashboard';
import { AlertList } from './sections/AlertList';
import { Banners } from './sections/Banners';
import { ContactList } from './sections/ContactList';
import { Agents, ComparablesList, InvestmentList, MyValuations } from './sections/cardSections';
import { PAGE_MARGIN } from './sections/pageMargin';
import { TrendList } from './sections/TrendList';
import { useShortcuts } from './shortcuts/useShortcuts';
import { HomeTutorial } from './tutorial/HomeTutorial';

/** The room below the content for the tab bar and the speed dial. */
const FOOT_ROOM = 140;

/** The dashboard: the user's own records, and the market around the device. */
export function Home() {
  const { t } = useLanguageContext();
  const { user, isLogin, retryUser, setHistory } = useUserContext();
  const { favoriteContacts, getFavoriteContacts } = useContactsContext();
  const { hasUnresolvedRequests } = useConsultancyRequestsContext();
  const { bottom } = useSafeAreaInsets();
  const { scrollHandler } = useScrollAnimation();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const { sections, isRefreshing, refresh, runLocation } = useDashboard();
  const [isRefreshingRequests, setIsRefreshingRequests] = useState(false);

  useCompletenessCheck();
  const scrollToTop = () => scrollView.current?.scrollTo({ y: 0, animated: true });
  const requests = useRequestsAtHome(scrollToTop);
  useShortcuts(sections.valuations.myValuations?.Properties);
  useTabFocus('Home');
  useFocusEffect(useCallback(() => void getFavoriteContacts(), [getFavoriteContacts]));

  const lateUser = { hasFailed: retryUser !== null, retry: () => retryUser?.() };
  const failedReads = [sections, requests, lateUser].filter(({ hasFailed }) => hasFailed);
  const retry = () => failedReads.map((read) => read.retry());

  function pull() {
    // `CombinedConsultancyList` reloads the consultancy requests itself, but is only mounted while some are unresolved.
    if (!hasUnresolvedRequests) void requests.retry();
    setIsRefreshingRequests(hasUnresolvedRequests);
    // Reads the drawer's chats again, which may have been continued on another device.
    if (user) void getHistory(user, setHistory);
    void refresh();
  }

  return (
    <HomeTutorial scrollToTop={scrollToTop}>
      <MainHeader title={bottomTab(t, 'home').label} />
      <Animated.ScrollView
        ref={scrollView}
        testID="home"
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        // Touches on a sheet also reach the scroll view that the sheet is rendered in. By default, that view would use
        // the first touch only to close the keyboard.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + FOOT_ROOM }]}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing || (isRefreshingRequests && hasUnresolvedRequests)}
            onRefresh={pull}
          />
        }
      >
        <Banners runLocation={runLocation} />
        {isLogin && <CalendarStrip />}
        {failedReads.length > 0 && <ReadFailure isCompact onRetry={retry} style={styles.failure} />}
        {hasUnresolvedRequests && (
          <CombinedConsultancyList
            maxItems={1}
            showOwnerRequests
            showAgentRequests
            hideApprovedRequests
            hideCompletedRequests
            refresh={isRefreshingRequests}
            onRefresh={() => setIsRefreshingRequests(false)}
          />
        )}
        <TrendList {...sections.trends} place={sections.place} />
        {isLogin && <ContactList contacts={favoriteContacts} />}
        <AlertList {...sections.alerts} />
        <ComparablesList {...sections.ownerListings} place={sections.place} />
        <InvestmentList {...sections.investments} />
        <MyValuations {...sections.valuations} />
        {!isLogin && <Agents {...sections.agents} />}
      </Animated.ScrollView>
      <HomeActions />
    </HomeTutorial>
  );
}

/** The calendar's week reaches to the screen's edges. Without the permission, a card stands in its place. */
function CalendarStrip() {
  const { isAuthorized } = useCalendarContext();

  return (
    <View style={isAuthorized && styles.flush}>
      <Calendar
        mode="simple"
        hideExpandableKnob
        allowExpandableShadow={false}
        onDayPress={() => navigate('Assistant', { activeTab: 'agenda' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: PAGE_MARGIN, gap: 18 },
  failure: { marginVertical: 0 },
  flush: { marginTop: -PAGE_MARGIN, marginHorizontal: -PAGE_MARGIN },
});
