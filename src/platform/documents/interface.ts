/** Files that the user keeps, and reads in the system's own viewer. Paths are those of `Files`. */
export interface Documents {
  /** Android only: copies a file into the public downloads. Returns the copy's address, for `open`. */
  copyToDownloads(path: string, name: string, mimeType: string): Promise<string>;
  /** Opens a file in the app for its type on Android, in the preview on iOS. Rejects when nothing can show it. */
  open(address: string, mimeType: string): Promise<void>;
}
