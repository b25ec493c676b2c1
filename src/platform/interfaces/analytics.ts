/** Its keys are in the build's service files; without them it stays off. */
export interface Analytics {
  logEvent(name: string): Promise<void>;
  /** The name serves as both the screen's name and its class. */
  logScreenView(screenName: string): Promise<void>;
}
