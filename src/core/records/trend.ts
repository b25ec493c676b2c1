/** The answer of `trend.dynamicTrend`, converted to the display currency. */
export interface TrendRecord {
  Trend?: readonly object[];
  Static?: readonly object[];
}
