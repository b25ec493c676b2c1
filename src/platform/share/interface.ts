export interface ShareRequest {
  message?: string;
  /** iOS only, as are `subject` and `excludedActivityTypes`. */
  url?: string;
  subject?: string;
  excludedActivityTypes?: string[];
  /** Android only, as is `dialogTitle`. */
  title?: string;
  dialogTitle?: string;
}

export interface ShareOutcome {
  action: 'shared' | 'dismissed';
  activityType: string | null;
}

export interface Share {
  /** Android does not tell whether the user really shared something, so there the outcome is always "shared". */
  open(request: ShareRequest): Promise<ShareOutcome>;
  /** Offers a local file to the apps that accept its type. */
  openFile(path: string, options?: { mimeType?: string; title?: string }): Promise<void>;
}
