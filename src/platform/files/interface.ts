export type FileEncoding = 'utf8' | 'base64';

export interface FileEntry {
  name: string;
  path: string;
  isDirectory: boolean;
  /** In bytes; 0 for a directory. */
  size: number;
  /** Milliseconds since 1970. */
  modifiedAt: number;
}

export interface DownloadOptions {
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /** `total` is 0 or less when the server announces no size. */
  onProgress?(received: number, total: number): void;
}

/** Paths are `file://` addresses. The two directories have no final slash. */
export interface Files {
  readonly cacheDirectory: string;
  readonly documentDirectory: string;
  exists(path: string): Promise<boolean>;
  read(path: string, encoding?: FileEncoding): Promise<string>;
  /** Replaces an existing file. Its directory must exist. */
  write(path: string, data: string, encoding?: FileEncoding): Promise<void>;
  /** Removes a file, or a directory with all it holds. Does not fail if there is none. */
  remove(path: string): Promise<void>;
  /** Also creates missing parent directories. Does not fail if the directory exists. */
  makeDirectory(path: string): Promise<void>;
  /** The entries directly inside a directory. */
  list(path: string): Promise<FileEntry[]>;
  /** Replaces an existing file. Rejects for a status that is not a success. */
  download(url: string, path: string, options?: DownloadOptions): Promise<void>;
  getDiskSpace(): Promise<{ totalSpace: number; freeSpace: number }>;
}
