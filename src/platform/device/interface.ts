export interface Device {
  /** The version name, such as "3.10.0". */
  readonly appVersion: string;
  readonly buildNumber: string;
  readonly applicationId: string;
  readonly model: string;
  readonly isTablet: boolean;
  /** The two-letter code of the device's language, in lower case. */
  readonly language: string;
  /** The two-letter code of the region that the device is set to, in upper case. */
  readonly region: string | undefined;
  getUniqueId(): Promise<string>;
}
