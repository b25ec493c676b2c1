export interface Analytics {
  /** Its keys are in the build's service file for this system; without one it stays off. */
  start(serviceFile: string): void;
  logEvent(name: string): Promise<void>;
  /** The name serves as both the screen's name and its class. */
  logScreenView(screenName: string): Promise<void>;
}
