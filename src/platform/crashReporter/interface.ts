export interface CrashReporter {
  /** The reporter stays off without a key. */
  start(apiKey: string): void;
  /** Without arguments, forgets the user. */
  setUser(id?: string, email?: string, name?: string): void;
  notify(error: Error, componentStack?: string): void;
}
