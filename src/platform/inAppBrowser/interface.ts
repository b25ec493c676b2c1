export interface BrowserColors {
  background: string;
  text: string;
}

export interface InAppBrowser {
  /**
   * Rejects when no app on the device can open the address. Android opens some links in another app, such as a store or
   * a chat app. `onlyInBrowser` prevents that.
   */
  open(url: string, colors?: BrowserColors, onlyInBrowser?: boolean): Promise<void>;
  /** On iOS, closes the browser if one is open. Android does that by itself when a link opens the app. */
  close(): void;
}
