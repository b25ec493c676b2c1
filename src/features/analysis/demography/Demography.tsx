import { StyleSheet, View } from 'react-native';
import { InfoBox, NoData, ShimmerPlaceholder, sharedStyles, Table, TouchableOpacity } from '@/components';
import {
  useDataContext,
  useLanguageContext,
  useMapContext,
  useModalManagerContext,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { getLanguageCodeForShare, url } from '@/core/links';
import type { DemographyRecord } from '@/core/records/demography';
import { BarPieCard } from '../cards/BarPieCard';
import { InformationCard } from '../cards/InformationCard';
import { AnalysisPage } from '../screen/AnalysisPage';
import { FlushPanel } from '../screen/cardParts';
import type { AnalysisChoices } from '../screen/choices';
import { demographyCards } from './cards/demographyCards';
import type { Card } from './cards/sheet';
import type { DemographyTypeValue } from './demographyTypes';
import { useDemography } from './useDemography';

/** Who lives at the map's place, and how they live. One load serves all ten types. */
export function Demography({ demography: { selected } }: AnalysisChoices) {
  const { t } = useLanguageContext();
  const { data: record, ...progress } = useDemography(selected);

  // The citizenship type shows nothing but the people's places of origin, which have a request of their own.
  const lacksOrigins = selected.value === 'citizenship' && !!record?.Demography && !record.FellowCountryman;

  const content = record?.Demography ? (
    <>
      <Cards key={selected.value} type={selected.value} demography={record} />
      <SourcesLink />
    </>
  ) : (
    <NoData backButton text={t.locale.election_nodata} />
  );

  return (
    <AnalysisPage
      progress={lacksOrigins && !progress.isLoading ? { ...progress, hasFailed: true } : progress}
      hasAnswer={!!record && !lacksOrigins}
      layoutKey={selected.value}
    >
      {progress.isLoading ? <Skeleton /> : content}
    </AnalysisPage>
  );
}

function Cards({ type, demography }: { type: DemographyTypeValue; demography: DemographyRecord }) {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  const { activeLevel } = useMapContext();
  const reader = { t, language: language.value, currency: currency?.value, rates: currencies, level: activeLevel };

  return demographyCards(type, demography, reader).map((card, index) => <CardView key={index} card={card} />);
}

function CardView({ card }: { card: Card }) {
  const { colors } = useThemeContext();

  if ('counters' in card) {
    return (
      <View style={styles.row}>
        {card.counters.map((counter) => (
          <InformationCard key={counter.title} {...counter} isNarrow={card.counters.length > 2} />
        ))}
      </View>
    );
  }
  if ('rows' in card) {
    return (
      <FlushPanel>
        <Table {...card} headerColor={colors.text} />
      </FlushPanel>
    );
  }
  return <BarPieCard {...card} />;
}

function SourcesLink() {
  const { t, language } = useLanguageContext();
  const { showWebView } = useModalManagerContext();

  return (
    <TouchableOpacity
      role="link"
      aria-label={t.locale.demography_data_source}
      onPress={() => showWebView(`${url}${getLanguageCodeForShare(language.value)}/nasil`)}
    >
      <InfoBox type="link" message={t.locale.demography_data_source} containerStyle={styles.sources} />
    </TouchableOpacity>
  );
}

function Skeleton() {
  const half = (
    <View style={sharedStyles.flex1}>
      <ShimmerPlaceholder height={127} radius={10} />
    </View>
  );

  return (
    <>
      <View style={styles.row}>
        {half}
        {half}
      </View>
      <ShimmerPlaceholder height={280} radius={10} />
      <ShimmerPlaceholder height={280} radius={10} />
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, sources: { marginTop: 10 } });
