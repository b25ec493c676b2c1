import { View } from 'react-native';
import { cardConstants, createModernCardStyles, Icon, SeeAll, Text, TouchableOpacity } from '@/components';
import { useDataContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { priceWithSymbol } from '@/core/format';
import type { GeoProperties } from '@/core/geometry';
import { navigate } from '@/core/navigation';
import { Levels } from '@/core/reference';
import type { AreaAverage } from '../loading/api';
import { headingAt } from './headingAt';
import { Section } from './Section';
import { useShowPlace } from './useShowPlace';

const looks = {
  house: { title: 'valuation_res2', icon: 'projects', color: 'tavorinBlue' },
  plot: { title: 'Arsa', icon: 'plot', color: 'green' },
  land: { title: 'land_short', icon: 'field', color: 'yellow' },
  commercial: { title: 'commercial_short', icon: 'shop', color: 'red' },
} as const;

/** Lets a text run into its card's margin. With four cards on a phone, a name or a price has too little room. */
const intoMargin = { width: '120%', maxWidth: '120%' } as const;

interface TrendListProps {
  averages: readonly AreaAverage[];
  place: GeoProperties | undefined;
  isLoading: boolean;
}

/** The average sale prices of the district where the device is. */
export function TrendList({ averages, place, isLoading }: TrendListProps) {
  const { t } = useLanguageContext();
  const { colors, isSmallPhone } = useThemeContext();
  if (!isLoading && averages.length === 0) return null;

  const names = [averages[0]?.CountyName ?? place?.County, averages[0]?.DistrictName ?? place?.District];

  return (
    <Section
      testID="home-trends"
      title={headingAt(t, t.locale.value_promedio_menu2, names.filter(Boolean).join('/'))}
      isLoading={isLoading}
      skeleton={{ theme: 'trendCard', titleWidth: '65%' }}
    >
      <View style={createModernCardStyles(colors).priceCardWrapper}>
        {averages
          .filter(({ kind }) => !isSmallPhone || kind !== 'commercial')
          .map((average) => (
            <PriceCard key={average.kind} average={average} place={place} />
          ))}
      </View>
    </Section>
  );
}

function PriceCard({
  average: { kind, PriceForSale, CurrencyId },
  place,
}: { average: AreaAverage } & Pick<TrendListProps, 'place'>) {
  const { t } = useLanguageContext();
  const { colors, isPad, isSmallPhone } = useThemeContext();
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  const { showAt, isBusy } = useShowPlace(place);
  const styles = createModernCardStyles(colors);
  const { title, icon, color } = looks[kind];
  const { figure, symbol } = priceWithSymbol(currency?.value, CurrencyId, PriceForSale, currencies, true);

  // Larger phones show four cards, so narrow that the title "Habitação" fits only in the font size of the price. Small
  // phones show three cards, which are wide enough for the usual size.
  const titleSize = isPad || isSmallPhone ? cardConstants.titleFontSize : cardConstants.primaryFontSize;

  const openTrend = () =>
    showAt(Levels.District, () => navigate('Analysis', { activeTab: 'trend', realEstateType: kind }));

  return (
    <TouchableOpacity
      aria-label={`${t.locale[title]}, ${figure} ${symbol}`}
      aria-busy={isBusy}
      hitSlop={0}
      onPress={openTrend}
      style={styles.cardContainerFlex}
    >
      <View style={styles.cardHeader}>
        <View style={[styles.iconContainerSmall, { backgroundColor: `${colors[color]}20` }]}>
          <Icon name={icon} size={cardConstants.iconSize} color={colors[color]} />
        </View>
        <SeeAll isBusy={isBusy} />
      </View>
      <Text size={titleSize} weight="semiBold" numberOfLines={1} style={[styles.cardTitle, intoMargin]}>
        {t.locale[title]}
      </Text>
      <Text size={cardConstants.primaryFontSize} numberOfLines={1} style={[styles.cardPrice, intoMargin]}>
        {`${figure} `}
        <Text size={cardConstants.secondaryFontSize} weight="light" color={colors.textLight}>
          {symbol}
        </Text>
      </Text>
    </TouchableOpacity>
  );
}
