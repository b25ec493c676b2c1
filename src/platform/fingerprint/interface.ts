export interface Fingerprint {
  /** Rejects without a key. */
  getVisitorId(options: { apiKey: string; region: 'eu' | 'us' | 'ap' }): Promise<string>;
}
