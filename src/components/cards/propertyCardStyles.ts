import { StyleSheet } from 'react-native';

export const NUMERIC_DATE = { year: 'numeric', month: 'numeric', day: 'numeric' } as const;

/** The layout that the cards of listings and of valuations share: a picture beside a column of lines. */
export const propertyCardStyles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 101, padding: 8, borderRadius: 12 },
  fill: { flex: 1 },
  photo: { width: 85, height: 85, borderRadius: 12 },
  column: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  /** The tag at the end of the first line, which reaches into the card's corner. */
  cornerTag: {
    alignSelf: 'flex-start',
    marginTop: -8,
    marginRight: -8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
  },
  /**
   * A figure that doesn't fit wraps to a second line, which is hidden. Otherwise the row's edge could cut a number in
   * half. The row takes all free room: if it were only as wide as its figures, rounding could wrap the last one.
   */
  features: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    flexGrow: 1,
    flexShrink: 1,
    rowGap: 10,
    maxHeight: 20,
    overflow: 'hidden',
  },
});
