export interface PickedDocument {
  /** A copy in the cache directory, which `files.read` takes. */
  uri: string;
  name: string;
  mimeType?: string;
  size?: number;
}

export interface DocumentPicker {
  /** One document of the given MIME types, such as "image/*". Null when the user cancels. */
  pick(types: string[]): Promise<PickedDocument | null>;
}
