/** One election that the analysis tab offers. */
export interface ElectionOption {
  label: string;
  /** The election's code. */
  value: string;
}
