/*
 * Requests the investment scores of the place on the map and shows them in two parts: a card with
 * the place's own scores and notes, and a ranking table of regions. Investment builds the query,
 * deals with loading, failure and too little data in that order, and then decides separately
 * whether each part has something to show. The rules for choosing rows and score fields come from
 * investmentScores, so the card and the table name the same partial scores.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import {
  Divider,
  InvestmentIndicator,
  InvestmentScoreExplanation,
  NoData,
  Panel,
  ReadFailure,
  sharedStyles,
  Text,
} from '@/components';
import { useThemeContext } from '@/contexts';
import type { InvestmentScoreRecord } from '@/core/records/trend';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { useMapPlace } from '../../query/mapPlace';
import { useTabEvent } from '../../query/useTabEvent';
import { CardNote } from '../../screen/cardParts';
import { fetchInvestmentScores } from '../api';
import { figureText, useNotation } from '../notation';
import { figureColumn, regionColumn } from '../tables/columns';
import { RegionTable } from '../tables/RankedTable';
import type { SubTabProps, TrendSelection } from '../trendFilter';
import { isLand } from '../trendOptions';
import {
  hasScores,
  investmentQuery,
  investmentTableList,
  ownScores,
  partialScores,
  scoreHeading,
  scoreSubject,
} from './investmentScores';

/** How good an investment the place is, and how its child regions rank. */
export function Investment({ selection }: SubTabProps) {
  const { colors } = useThemeContext();
  const notation = useNotation();
  const place = useMapPlace();
  const reportTab = useTabEvent('investment');
  // Serves as both the body of the request and its key, so whatever affects the answer has to be
  // part of it.
  const query = investmentQuery(place, selection, notation);
  const {
    data: rows,
    isLoading,
    hasFailed,
    reload,
  } = useRequest((signal) => fetchInvestmentScores(query, signal), {
    key: query,
    // The tab is reported after a successful answer, not when it is opened.
    onSuccess: () => reportTab(),
    onError: (error) => console.warn('Error during getInvestment decryption:', error),
  });
  const { t } = notation;

  if (isLoading) {
    return (
      <Panel>
        <ActivityIndicator color={colors.textLight} />
      </Panel>
    );
  }
  // Comes before the check of the rows, so that a failed request offers a retry instead of saying
  // that there is not enough data.
  if (hasFailed) return <ReadFailure onRetry={reload} />;
  // A lone row whose total is 0 or missing also ends here.
  if (!Array.isArray(rows) || !hasScores(rows)) return <NoData backButton text={t.locale.investment_not_enough_data} />;

  const kind = selection.realEstate.value;
  // At country level there is no card of own scores, and the panel holds just the notes.
  const own = place.activeLevel === Levels.Country ? undefined : ownScores(rows);
  const scores = investmentTableList(t, kind);
  const region = regionColumn(t, place.activeLevel);
  // The table needs at least one row that both names a region and has a score other than 0 in a
  // shown column. Rows with names but no scores would give a table of empty figures.
  const hasRanking = rows.some((row) => region?.names(row) && scores.some(({ field }) => row[field]));
  // One column for each score, in the order of investmentTableList. Land gets a single column, as
  // it has no total there.
  const columns = scores.map(({ label, field }) =>
    figureColumn<InvestmentScoreRecord>(
      label,
      (row) => row[field],
      (score) => figureText(notation, score),
    ),
  );

  return (
    <>
      <Panel>
        {own && <OwnScores own={own} selection={selection} />}
        <CardNote>
          {isLand(kind) ? t.locale.investment_score_disclaimer_land : t.locale.investment_score_disclaimer}
        </CardNote>
        <CardNote>{t.locale.score_budget_description}</CardNote>
        <Divider />
        <CardNote>{t.locale.value_selected_note}</CardNote>
      </Panel>
      {hasRanking && <RegionTable columns={columns} rows={rows} />}
    </>
  );
}

/**
 * Shows the total as a large ring with its explanation, and the partial scores as smaller rings
 * below. Investment passes only a row that ownScores accepted, so the total is not 0 here.
 */
function OwnScores({ own, selection }: { own: InvestmentScoreRecord; selection: TrendSelection }) {
  const { colors } = useThemeContext();
  const notation = useNotation();
  const place = useMapPlace();
  const total = own.TotalInvestmentScore ?? 0;

  return (
    <>
      <View style={styles.heading}>
        <Text role="heading" size={17} weight="bold" style={sharedStyles.textAlignCenter}>
          {scoreHeading(notation.t, place)}
        </Text>
        <Text color={colors.textLight} style={sharedStyles.textAlignCenter}>
          {scoreSubject(selection, notation)}
        </Text>
      </View>
      <PointView point={total} size={92} />
      <InvestmentScoreExplanation currentScore={total} marginTop={15} />
      <Divider />
      <View style={styles.partials}>
        {partialScores(notation.t, selection.realEstate.value).map(({ label, field }) => (
          <PointView key={field} name={label} point={own[field]} size={68} />
        ))}
      </View>
    </>
  );
}

/** A score's ring. One with a name takes a third of its row. */
function PointView({ name, point, size }: { name?: string; point: number | null | undefined; size: number }) {
  // Stroke and font scale with the ring: a size of 92 gives a stroke of 9.2 and a font size of
  // about 30.7, and 68 gives 6.8 and about 22.7.
  return (
    <View style={name ? styles.partial : sharedStyles.alignItemsCenter}>
      {!!name && (
        <Text size={14} weight="semiBold" numberOfLines={2} style={sharedStyles.textAlignCenter}>
          {name}
        </Text>
      )}
      <InvestmentIndicator point={point} size={size} strokeWidth={size / 10} fontSize={size / 3} />
    </View>
  );
}

/**
 * Three partial scores fill the row, and land's single one is centred in it. A name may take one
 * line or two, so space-between pushes the rings to the bottom of their cells, where they line up.
 */
const styles = StyleSheet.create({
  heading: { gap: 4, marginBottom: 5 },
  partials: { flexDirection: 'row', justifyContent: 'center', marginBottom: 10 },
  partial: { width: '33.33%', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 4 },
});
