export interface BrowserColors {
  background: string;
  text: string;
}

export interface InAppBrowser {
  /** Rejects when the device has no in-app browser. */
  open(url: string, colors?: BrowserColors): Promise<void>;
  /** Does nothing when none is open. */
  close(): void;
}
