import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ReadFailure, ShimmerPlaceholder, sharedStyles, View } from '@/components';
import { useDataContext, useSearchContext, useThemeContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { BackButton } from './header/TopBar';
import { ListingPage } from './ListingPage';
import { useListing } from './useListing';

/** One listing, as an investment opportunity or as a comparable. */
export function ComparableDetail() {
  const { colors } = useThemeContext();
  const params = useScreenParams('ComparableDetail');
  const { listing, hasFailed, reload } = useListing(params);
  useWayBack(params.fromSearch);

  return (
    <View backgroundColor={colors.background} style={sharedStyles.flex1}>
      {listing && <ListingPage listing={listing} isComparable={params.IsComparable ?? false} />}
      {!listing && !hasFailed && <ShimmerPlaceholder theme="comparablePage" length={1} />}
      {!listing && hasFailed && (
        <View style={styles.failure}>
          <ReadFailure onRetry={reload} />
        </View>
      )}
      <BackButton />
    </View>
  );
}

/**
 * `urlForBack` lets the user return from the analysis to this listing. It is cleared when the user goes back from here,
 * by a button or a swipe, but kept if the screen closes to show the analysis.
 */
function useWayBack(fromSearch: boolean | undefined) {
  const navigation = useNavigation();
  const { setUrlForBack } = useDataContext();
  const { setIsModalVisible } = useSearchContext();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type !== 'GO_BACK' && action.type !== 'POP') return;
        setUrlForBack(null);
        // The search belongs to the screen beneath, so it opens again once that screen is in front.
        if (fromSearch) setTimeout(() => setIsModalVisible(true));
      }),
    [navigation, fromSearch, setUrlForBack, setIsModalVisible],
  );
}

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center', padding: 15 } });
