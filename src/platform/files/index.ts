import { Directory, File, Paths } from 'expo-file-system';
import type { FileEntry, Files } from './interface';

const withoutFinalSlash = (path: string) => path.replace(/\/$/, '');

function entryOf(item: File | Directory): FileEntry {
  const common = { name: item.name, path: withoutFinalSlash(item.uri) };
  return item instanceof File
    ? { ...common, isDirectory: false, size: item.size, modifiedAt: item.lastModified ?? Date.now() }
    : { ...common, isDirectory: true, size: 0, modifiedAt: item.info().modificationTime ?? Date.now() };
}

export const files: Files = {
  get cacheDirectory() {
    return withoutFinalSlash(Paths.cache.uri);
  },
  get documentDirectory() {
    return withoutFinalSlash(Paths.document.uri);
  },
  exists: async (path) => Paths.info(path).exists,
  read: async (path, encoding) => (encoding === 'base64' ? new File(path).base64() : new File(path).text()),
  write: async (path, data, encoding = 'utf8') => new File(path).write(data, { encoding }),
  async remove(path) {
    const { exists, isDirectory } = Paths.info(path);
    if (exists) (isDirectory ? new Directory(path) : new File(path)).delete();
  },
  makeDirectory: async (path) => new Directory(path).create({ intermediates: true, idempotent: true }),
  list: async (path) => new Directory(path).list().map(entryOf),
  async download(url, path, { headers, signal, onProgress } = {}) {
    await File.downloadFileAsync(url, new File(path), {
      headers,
      signal,
      idempotent: true,
      onProgress: onProgress && (({ bytesWritten, totalBytes }) => onProgress(bytesWritten, totalBytes)),
    });
  },
  getDiskSpace: async () => ({ totalSpace: Paths.totalDiskSpace, freeSpace: Paths.availableDiskSpace }),
};
