/** Saves files for the user, and opens them in the system's viewer. Paths are `file://` addresses, as in `Files`. */
export interface Documents {
  /** Android only: copies a file into the public downloads. Returns the copy's address, for `open`. */
  copyToDownloads(path: string, name: string, mimeType: string): Promise<string>;
  /** Opens a file in the app for its type on Android, in the preview on iOS. Rejects when nothing can show it. */
  open(address: string, mimeType: string): Promise<void>;
}
