/** The decrypted answer of `trend.demography`, with its companion answers. */
export interface DemographyRecord {
  Demography?: object;
}
