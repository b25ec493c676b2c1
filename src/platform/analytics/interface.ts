export interface Analytics {
  /** `serviceFile` is the build's file with the keys for this system. Without one, analytics stay off. */
  start(serviceFile: string): void;
  logEvent(name: string): Promise<void>;
  /** The name serves as both the screen's name and its class. */
  logScreenView(screenName: string): Promise<void>;
}
