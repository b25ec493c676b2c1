import type { Unsubscribe } from '../listeners';

export interface Links {
  /** The link that launched the app. On Android, a later one takes its place. */
  getInitialUrl(): Promise<string | null>;
  /** Calls `listener` for links that open the app while it is running. */
  subscribe(listener: (url: string) => void): Unsubscribe;
  canOpen(url: string): Promise<boolean>;
  /** Hands the link to the system: the dialler, the mail app, the store or the browser. */
  open(url: string): Promise<void>;
  /** The app's page in the system settings. */
  openSettings(): Promise<void>;
}
