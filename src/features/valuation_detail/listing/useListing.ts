import { useEffect } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import { showMessage } from '@/core/messages';
import { goBack, type ScreenParams } from '@/core/navigation';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { useRequest } from '@/core/requests';
import { detailQuery, fetchListingDetail } from './api';
import { detailEventParameters } from './detailEvent';
import { mayShowListing } from './listingRules';

/** The listing that the route names; none while it loads. One that is gone or not for this user closes the screen. */
export function useListing(params: ScreenParams['ComparableDetail']): ComparableDetailRecord | undefined {
  const { t, language } = useLanguageContext();
  const { user, isLogin, currency } = useUserContext();
  const { IsComparable: isComparable = false, TavorinId, PropertyId, PropertyCategory, ComparableId } = params;
  const query = detailQuery(params);

  async function getDetail(signal: AbortSignal) {
    const answer = await fetchListingDetail(query, signal);
    const isAccepted = answer && mayShowListing(answer, { isLogin, isComparable });
    return {
      answer,
      listing: isAccepted ? { TavorinId, PropertyId, PropertyCategory, ComparableId, ...answer } : undefined,
    };
  }

  function refuse() {
    showMessage({ message: t.locale.listing_removed, type: 'default' });
    goBack();
  }

  const listing = useRequest(getDetail, {
    key: query,
    onSuccess(result) {
      if (!result.listing) refuse();
      if (!isComparable) {
        void addEventTools('invesment_detail', detailEventParameters(result.answer, { t, user, currency }));
      }
    },
    onError: refuse,
  }).data?.listing;

  useEffect(() => {
    if (listing?.Valuation && !isComparable) void addEventTools('investment_detail_view', userParameters(user));
  }, [listing, isComparable, user, language]);

  return listing;
}
