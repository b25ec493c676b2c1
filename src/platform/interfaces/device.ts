export interface Device {
  /** The version name, such as "3.10.0". */
  readonly appVersion: string;
  readonly buildNumber: string;
  readonly applicationId: string;
  readonly model: string;
  readonly isTablet: boolean;
  /** The two-letter code of the device's language, in lower case. */
  readonly language: string;
  getUniqueId(): Promise<string>;
}
