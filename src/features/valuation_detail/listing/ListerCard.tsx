import { StyleSheet, View } from 'react-native';
import { Icon, OnLoadImage, Panel, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { callNumber } from '@/core/links';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { parsePhoneNumberByCountry } from '@/core/text';
import { isUnreachableOwner } from './listingRules';

/** Who published the listing, with their numbers. */
export function ListerCard({ listing }: { listing: ComparableDetailRecord }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { Owner, OwnerName, OwnerLogo, OwnerTel, CountryId } = listing;
  const phones = new Set(OwnerTel?.map((number) => parsePhoneNumberByCountry(number, CountryId)));

  if (!Owner || isUnreachableOwner(listing)) return null;
  return (
    <Panel testID="lister" style={styles.card}>
      {OwnerLogo ? <OnLoadImage uri={OwnerLogo} resizeMode="contain" style={styles.logo} /> : null}
      <View style={styles.details}>
        <Text weight="semiBold" size={16}>
          {OwnerName || Owner}
        </Text>
        {OwnerName ? <Text color={colors.textLight}>{Owner}</Text> : null}
        {[...phones].map((phone) => (
          <TouchableOpacity
            key={phone}
            role="link"
            aria-label={phone}
            hitSlop={2}
            onPress={() => callNumber(phone, t)}
            style={styles.phone}
          >
            <Icon name="phone" size={13} color={colors.tavorinBlue} />
            <Text weight="medium" color={colors.tavorinBlue}>
              {phone}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  logo: { width: 80, height: 80, borderRadius: 12 },
  details: { flex: 1, alignItems: 'flex-start', gap: 4 },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
});
