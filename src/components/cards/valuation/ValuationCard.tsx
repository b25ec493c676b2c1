import { useRef } from 'react';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { shareUrl } from '@/core/links';
import { navigateOverWizard } from '@/core/navigation';
import type { ValuationListItem } from '@/core/records/valuationList';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { deleteValuation } from '@/services/valuationList';
import { useConfirm } from '../../info/useConfirm';
import { type SwipeAction, SwipeCard, type SwipeCardHandle } from '../SwipeCard';
import { useSwipeDemo } from './useSwipeDemo';
import { useValuationTexts } from './useValuationTexts';
import { ValuationFace } from './ValuationFace';
import { valuationLink } from './valuationFacts';

interface ValuationCardProps {
  item: ValuationListItem;
  /** Shows the rent in place of the sale value. */
  isRent?: boolean;
  /** The card fills a map marker's callout. The callout handles all touches, not the card. */
  inCallout?: boolean;
  /** Called when a deletion has failed. The card has already told the user. */
  onDeleteFailed?: () => void;
  /** Lets the card slide open and shut, once after each sign-in, to show that it can be swiped. */
  animation?: boolean;
}

export const openValuation = ({ Id }: ValuationListItem) => navigateOverWizard('ValuationDetail', { Id });

export const valuationName = ({ Name, Id }: ValuationListItem) => Name || `#${Id}`;

/** The card of one of the user's valuations. It has no outer margin. */
export function ValuationCard({
  item,
  isRent = false,
  inCallout = false,
  onDeleteFailed,
  animation = false,
}: ValuationCardProps) {
  const card = useRef<SwipeCardHandle>(null);
  const deleteAction = useDeleteAction(item, onDeleteFailed);
  const shareAction = useShareAction(item);
  useSwipeDemo(card, animation);

  const texts = useValuationTexts(item, isRent, inCallout);
  const face = <ValuationFace item={item} texts={texts} inCallout={inCallout} />;
  if (inCallout) return face;

  return (
    <SwipeCard
      ref={card}
      testID="valuation-card"
      label={valuationName(item)}
      valueText={texts.spoken}
      onPress={() => openValuation(item)}
      leftActions={[deleteAction]}
      rightActions={[shareAction]}
      recordId={item.Id}
    >
      {face}
    </SwipeCard>
  );
}

function useDeleteAction({ Id }: ValuationListItem, onError: (() => void) | undefined): SwipeAction {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const confirm = useConfirm();
  // Each deletion is tracked by its valuation's id, because the row may meanwhile be recycled for another valuation.
  const deletion = useWrite<number>('runsAlongside');

  return {
    label: t.locale.delete,
    icon: 'trash',
    color: colors.red,
    isBusy: deletion.isRunning(Id),
    confirm: () => confirm(t.locale.p_contiuneDelete_1, t.locale.p_contiuneDeleteProperty, t.locale.delete),
    onPress: () =>
      deletion.run(() => deleteValuation(Id), {
        name: Id,
        logLine: 'Failed to delete item:',
        failureMessage: t.locale.error,
        onError,
      }),
  };
}

function useShareAction(item: ValuationListItem): SwipeAction {
  const { colors, theme } = useThemeContext();
  const { t, language } = useLanguageContext();

  function showFailure(error: unknown) {
    const message = error instanceof Error ? error.message : String(error);
    dialogs.alert('', message, [{ text: t.locale.ok }], { userInterfaceStyle: theme });
  }

  return {
    label: t.locale.detial_share,
    icon: 'share',
    color: colors.tavorinBlue,
    onPress: () =>
      shareUrl(valuationLink(item, language.value), item.Name ?? undefined, t.locale.valuation_result).catch(
        showFailure,
      ),
  };
}
