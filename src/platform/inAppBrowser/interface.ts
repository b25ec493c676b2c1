export interface BrowserColors {
  background: string;
  text: string;
}

export interface InAppBrowser {
  /**
   * Rejects when the device has no in-app browser. Android hands a link to the app that claims it, such as a store's
   * or a chat's; with `onlyInBrowser` it does not.
   */
  open(url: string, colors?: BrowserColors, onlyInBrowser?: boolean): Promise<void>;
  /** Does nothing when none is open. */
  close(): void;
}
