import { StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext, useUserContext } from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import { listingOfferName, listingPlace, listingPrice, listingUnitPrice } from '@/core/domain/listings';
import { safeOpenURL } from '@/core/links';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { squareMeters } from '@/core/reference';
import { Badge } from './badges/ListingBadges';

/** A listing's title, place and price. */
export function Headline({ listing }: { listing: ComparableDetailRecord }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const priceText = usePriceText();
  const place = listingPlace(listing);
  const price = listingPrice(listing);
  const unitPrice = listing.unitPrice || listingUnitPrice(listing);
  const offer = listingOfferName(t, listing);

  return (
    <View style={styles.headline}>
      <Text role="heading" weight="semiBold" size={20}>
        {listing.Title?.trim()}
      </Text>
      <View style={styles.row}>
        {place !== '' && <Icon name="location" size={14} color={colors.textLight} />}
        <Text color={colors.textLight} style={styles.fill}>
          {place}
        </Text>
        {listing.ListingUrl?.includes('kelvorna') && <PortalLink url={listing.ListingUrl} />}
      </View>
      <View style={styles.row}>
        <View style={styles.fill}>
          <Text weight="bold" size={24}>
            {price ? priceText(price, listing.CurrencyId) : '-'}
          </Text>
          {!!unitPrice && (
            <Text color={colors.textLight}>{`${priceText(unitPrice, listing.CurrencyId)}/${squareMeters}`}</Text>
          )}
        </View>
        {offer && <Badge icon="opportunities" label={offer} />}
      </View>
    </View>
  );
}

/** The logo of the one portal whose adverts the app may link to. Pressing it opens the advert. */
function PortalLink({ url }: { url: string }) {
  const { t } = useLanguageContext();
  const { user } = useUserContext();

  function open() {
    void safeOpenURL(t, url);
    void addEventTools('investment_detail_kelvorna', userParameters(user));
  }

  return (
    <TouchableOpacity role="link" aria-label="Kelvorna" onPress={open} style={styles.portal}>
      <Text weight="extraBold" size={16}>
        kelvorna
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  headline: { gap: 8, marginTop: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  portal: { width: 75, height: 25, alignItems: 'flex-end', justifyContent: 'center' },
});
