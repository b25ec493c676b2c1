export interface BuildSettings {
  /** The values that the build was given, by setting name. */
  read(): Record<string, string>;
}
