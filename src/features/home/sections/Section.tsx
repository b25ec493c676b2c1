import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Grid,
  SeeAll,
  ShimmerBar,
  ShimmerPlaceholder,
  type ShimmerTheme,
  Text,
  TouchableOpacity,
  useColumns,
} from '@/components';

interface SectionProps {
  testID: string;
  title: string;
  /** Follows the title in parentheses. */
  count?: number;
  /** Makes the title a link to the full list. */
  onSeeAll?: () => void;
  /** The link was pressed, and the full list is about to open. */
  isLeaving?: boolean;
  isLoading?: boolean;
  /** What stands in for the title and the children while they load. */
  skeleton?: { theme: ShimmerTheme; length?: number; titleWidth?: `${number}%` };
  children: ReactNode;
}

/** The shell of the home screen's sections. */
export function Section({ testID, title, count, onSeeAll, isLeaving, isLoading, skeleton, children }: SectionProps) {
  if (isLoading && skeleton) {
    return (
      <View testID={testID} style={styles.section}>
        <ShimmerBar width={skeleton.titleWidth ?? '50%'} height={25} radius={10} />
        <ShimmerPlaceholder theme={skeleton.theme} length={skeleton.length} />
      </View>
    );
  }

  const countText = count === undefined ? '' : ` (${count})`;
  const heading = (
    <Text role={onSeeAll ? undefined : 'heading'} size={16} weight="bold" numberOfLines={1} style={styles.title}>
      {title}
      {countText !== '' && <Text size={16}>{countText}</Text>}
    </Text>
  );

  return (
    <View testID={testID} style={styles.section}>
      {onSeeAll ? (
        <TouchableOpacity
          role="link"
          // Without a label, Android would call the link "busy" from its first use on.
          aria-label={title + countText}
          aria-busy={isLeaving}
          onPress={onSeeAll}
          style={styles.titleRow}
        >
          {heading}
          <SeeAll isBusy={isLeaving} />
        </TouchableOpacity>
      ) : (
        <View style={styles.titleRow}>{heading}</View>
      )}
      {children}
    </View>
  );
}

interface CardsProps<Row> {
  rows: readonly Row[];
  idOf: (row: Row) => string | number;
  renderCard: (row: Row, index: number) => ReactNode;
}

/** A section's few cards, in as many columns as fit. */
export function Cards<Row>({ rows, idOf, renderCard }: CardsProps<Row>) {
  const columns = useColumns();
  return <Grid items={rows} columns={columns} rowGap={10} keyOf={(row) => String(idOf(row))} renderItem={renderCard} />;
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  titleRow: { minHeight: 25, flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flexShrink: 1 },
});
