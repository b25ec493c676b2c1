import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useMapContext } from '@/contexts';
import { useRequest } from '@/core/requests';
import { serviceGetPropertyContacts } from '@/services/contacts';
import type { PropertyId } from '@/services/storedProperty';
import { usePlaceFacts } from '../place/usePlaceFacts';
import { fetchSuggestedAgents } from './api';
import { usePropertyOperations } from './card/usePropertyOperations';
import { usePhotoList } from './files/usePhotoList';
import { useMethodComparables } from './methods/useMethodComparables';
import { useNote } from './notes/useNote';
import { useReportPoll } from './reports/useReportPoll';
import { estimateOf } from './results';
import { coordinateOf } from './storedProperty';
import { useTabs } from './tabs';
import { useAreaTrend } from './trend/useAreaTrend';
import { useHeldRead } from './useHeldRead';
import { useValuation } from './useValuation';

/** The sheets that the owner can open over the screen. */
type OwnerSheet = 'edit' | 'reportOrder' | 'realizedPrice';

/**
 * The owner's open sheet. `closeSheet` closes only the sheet that was open when the function was made, so that a late
 * answer does not close another one.
 */
function useOwnerSheet() {
  const [showing, setShowing] = useState<{ sheet: OwnerSheet }>();

  return {
    sheet: showing?.sheet,
    openSheet: (sheet: OwnerSheet) => setShowing({ sheet }),
    closeSheet: () => setShowing((latest) => (latest === showing ? undefined : latest)),
  };
}

export type ValuationDetailState = ReturnType<typeof useValuationDetail>;

/**
 * The whole state of the screen. It is held here because the card and the tabs are removed and built again at every
 * reload.
 */
export function useValuationDetail(id: PropertyId) {
  const valuation = useValuation(id);
  const { property, results, isOwner, loadKey } = valuation;
  const [isRent, setIsRent] = useState(false);
  const { sheet, openSheet, closeSheet } = useOwnerSheet();

  const operations = usePropertyOperations(valuation);
  const isLoadingPage = valuation.isLoading || operations.isDeleting;
  const coordinate = property && coordinateOf(property);

  const tabs = useTabs(valuation);
  const place = usePlaceFacts(coordinate);
  const trend = useAreaTrend(property, isRent, loadKey);
  const agents = useSuggestedAgents(id, estimateOf(results, isRent), loadKey);
  // A report may stay in preparation for ever. So the app stops asking for it while another screen is in front.
  const isInFront = useIsFocused() && sheet !== 'reportOrder';
  const reports = useReportPoll(property?.Id, isOwner && !isLoadingPage && isInFront);
  const comparables = useMethodComparables();
  const photos = usePhotoList(Number(id), valuation);
  const note = useNote(Number(id), valuation);
  // Only the owner can link contacts to a property.
  const contacts = useRequest((signal) => serviceGetPropertyContacts(id, signal), {
    enabled: isOwner,
    onError: (error) => console.error('💥 Failed to fetch property contacts:', error),
  });

  return {
    valuation,
    isRent,
    setIsRent,
    sheet,
    openSheet,
    closeSheet,
    operations,
    isLoadingPage,
    coordinate,
    tabs,
    place,
    trend,
    agents,
    reports,
    comparables,
    photos,
    note,
    contacts,
  };
}

/**
 * The agents that the service suggests for the property. The first request is sent before the estimate is known, with a
 * value of 0, and is not repeated when the estimate arrives. If a request fails, the earlier agents stay.
 */
function useSuggestedAgents(propertyId: PropertyId, value: number, loadKey: string) {
  const countryId = useMapContext().country?.id;
  const { held, ...read } = useHeldRead(
    (signal) => fetchSuggestedAgents({ countryId, propertyId, value }, signal),
    loadKey,
  );

  return { ...read, list: held ?? [] };
}
