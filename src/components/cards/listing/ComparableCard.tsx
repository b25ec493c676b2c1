import { useContactsContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import { listingLink } from '@/core/domain/listings';
import { shareContent } from '@/core/links';
import { navigateOverWizard } from '@/core/navigation';
import type { ComparableRecord } from '@/core/records/listing';
import { haptics } from '@/platform/haptics';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { sharedStyles } from '../../styles/sharedStyles';
import { type SwipeAction, SwipeCard } from '../SwipeCard';
import { ListingFace } from './ListingFace';
import { useListingFavorite } from './useListingFavorite';
import { useListingTexts } from './useListingTexts';

export interface ComparableCardProps {
  item: ComparableRecord;
  /** The card slides aside to show its two actions. */
  listMode?: boolean;
  /**
   * The listing is a comparable, which can be shared with contacts or selected for sharing. Any other listing can only
   * be shared as a link.
   */
  isComparableCard?: boolean;
  /** Called when the user selects or deselects the row: with the row, or with null when it is deselected. */
  onListAdded?: (row: ComparableRecord | null) => void;
  /** The row is in the caller's selection. */
  inList?: boolean;
  /** A new value closes the actions. */
  swipeableResetToken?: unknown;
  /** The card fills a map marker's callout. */
  inCallout?: boolean;
}

/** Exported for the map callout, which handles taps itself because its card can't. */
export function openListing({ TavorinId }: ComparableRecord, isComparable = false): void {
  navigateOverWizard('ComparableDetail', { TavorinId, IsComparable: isComparable });
}

/** The card of a listing, used everywhere. It has no outer margin. */
export function ComparableCard(props: ComparableCardProps) {
  const { item, listMode, isComparableCard, inCallout, swipeableResetToken } = props;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isFavorite, isRemoving, toggle } = useListingFavorite(item);
  const shareAction = useShareAction(props);

  const texts = useListingTexts(item, inCallout);
  const label = item.Title?.trim() || `#${item.TavorinId}`;
  const open = () => openListing(item, isComparableCard);
  const face = <ListingFace item={item} texts={texts} isFavorite={isFavorite} inCallout={inCallout} />;

  if (!listMode) {
    return (
      <TouchableOpacity
        testID="listing-card"
        aria-label={label}
        aria-valuetext={texts.spoken}
        hitSlop={0}
        onPress={open}
        style={inCallout && sharedStyles.flex1}
      >
        {face}
      </TouchableOpacity>
    );
  }

  const favoriteAction: SwipeAction = {
    ...(isFavorite
      ? { label: t.locale.remove_from_favorites, icon: 'full-heart', color: colors.tavorinRed }
      : { label: t.locale.add_to_favorites, icon: 'heart', color: colors.tavorinBlue }),
    minWidth: 150,
    isBusy: isRemoving,
    onPress: toggle,
  };

  return (
    <SwipeCard
      testID="listing-card"
      label={label}
      valueText={texts.spoken}
      onPress={open}
      rightActions={[favoriteAction, shareAction]}
      recordId={item.TavorinId}
      resetToken={swipeableResetToken}
    >
      {face}
    </SwipeCard>
  );
}

function useShareAction({ item, isComparableCard, onListAdded, inList = false }: ComparableCardProps): SwipeAction {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const { showContactShareSheet } = useContactsContext();

  function share() {
    if (!isComparableCard) {
      void addEventTools('investment_detail_share', userParameters(user));
      // A failure has already been logged, and there is nothing to undo.
      shareContent({ message: item.Title ?? undefined, url: listingLink(t, language, item) }).catch(() => {});
    } else if (onListAdded) {
      haptics.trigger('impactLight');
      onListAdded(inList ? null : item);
    } else {
      showContactShareSheet([item]);
    }
  }

  return {
    ...(isComparableCard && inList
      ? { label: t.locale.selected, icon: 'check' }
      : { label: t.locale.detial_share, icon: 'share' }),
    color: inList ? colors.green : colors.tavorinBlue,
    onPress: share,
  };
}
