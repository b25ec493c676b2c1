import {
  useContactsContext,
  useDataContext,
  useLanguageContext,
  useMapNavigation,
  useMapTrip,
  useModalManagerContext,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { comparableDetailList } from '@/core/actions';
import { type AnalyticsEvent, addEventTools, userParameters } from '@/core/analytics';
import { listingCoordinate, listingKind, listingLink } from '@/core/domain/listings';
import { callNumber, shareUrl } from '@/core/links';
import { navigate } from '@/core/navigation';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { parsePhoneNumberByCountry } from '@/core/text';
import { openWizard } from '@/features/valuation_entry';

/** The speed dial of a listing's page, and `promoteSelling` for the banner that offers to sell the user's property. */
export function useListingActions(listing: ComparableDetailRecord, isComparable: boolean) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, location } = useUserContext();
  const { setUrlForBack } = useDataContext();
  const { goToPoint } = useMapNavigation();
  const trip = useMapTrip();
  const { showContactShareSheet } = useContactsContext();
  const { showSellerLead } = useModalManagerContext();

  const phone = parsePhoneNumberByCountry(listing.OwnerTelMain, listing.CountryId);
  const point = listingCoordinate(listing);
  const report = (event: AnalyticsEvent) => void addEventTools(event, userParameters(user));

  const callbacks = {
    Phone() {
      if (!phone) return;
      callNumber(phone, t);
      report('investment_detail_call');
    },

    Share() {
      if (!listing.Valuation || isComparable) return showContactShareSheet([listing]);
      shareUrl(listingLink(t, language, listing), listing.Title ?? undefined, t.locale.listings_found).then(
        () => report('investment_detail_share'),
        // The failure has been logged, and nothing was shared.
        () => {},
      );
    },

    Analysis() {
      trip.start(
        () => goToPoint(point),
        () => {
          setUrlForBack(`comparableDetail|${listing.TavorinId}|${isComparable}`);
          navigate('Analysis', { activeTab: 'trend' });
          report('investment_detail_trend');
        },
      );
    },

    // The map is not moved here, because the wizard does that once it has opened.
    Valuation: () => openWizard(listingKind(listing), { valuationParams: listing }),
  };

  function promoteSelling() {
    const coordinate = location ?? point;
    const isKnown = coordinate?.latitude && coordinate.longitude;
    showSellerLead({ source: 'mobile_properties', coordinate: isKnown ? coordinate : null });
  }

  return { dial: comparableDetailList(t, callbacks, colors, phone), isLeaving: trip.isBusy, promoteSelling };
}
