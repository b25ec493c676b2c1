import { files } from '@/platform/files';
import type { DownloadOptions, FileEncoding } from '@/platform/files/interface';
import { system } from '@/platform/system';
import { transport } from '@/platform/transport';
import { isObject } from './text/records';

/** Sizes in bytes. */
export interface StorageInfo {
  totalSpace: number;
  freeSpace: number;
  usedSpace: number;
  freeSpacePercentage: number;
}

/** The kinds of storage error. Each is also the key of a text that screens can show. */
export type StorageErrorKey =
  'device_storage_full' | 'storage_permission_denied' | 'file_not_found' | 'storage_error_generic';

export interface StorageCheck {
  hasSpace: boolean;
  availableSpace: number;
  /** The size asked for, plus a margin. If the free space can't be read, no margin is added. */
  requiredSpace: number;
  message: string;
}

export type FileResult = { success: true; path?: string } | { success: false; error: StorageErrorKey };

const MARGIN_PERCENT = 10;
/** The space that must be free for a download of unknown size. */
const DOWNLOAD_FLOOR = 50 * 1024 * 1024;
const TEMPORARY_FILE_LIFE_MS = 24 * 60 * 60 * 1000;
const BYTE_UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

const errorRules: [RegExp, StorageErrorKey][] = [
  [/NSCocoaErrorDomain Code=640|NSPOSIXErrorDomain Code=28|ENOSPC|No space left/, 'device_storage_full'],
  [/permission|EACCES/, 'storage_permission_denied'],
  [/ENOENT/, 'file_not_found'],
];

export async function getStorageInfo(): Promise<StorageInfo | null> {
  try {
    const { totalSpace, freeSpace } = await files.getDiskSpace();
    if (totalSpace <= 0 && freeSpace <= 0) return null;
    const freeSpacePercentage = totalSpace > 0 ? (freeSpace / totalSpace) * 100 : 0;
    return { totalSpace, freeSpace, usedSpace: totalSpace - freeSpace, freeSpacePercentage };
  } catch (error) {
    console.error('Error getting storage info:', error);
    return null;
  }
}

/** Whether the device has room for this many bytes. If its free space cannot be read, it counts as full. */
export async function checkStorageSpace(bytes: number, bufferPercentage = MARGIN_PERCENT): Promise<StorageCheck> {
  const info = await getStorageInfo();
  if (!info)
    return { hasSpace: false, availableSpace: 0, requiredSpace: bytes, message: 'Unable to check storage space' };

  const requiredSpace = bytes + (bytes * bufferPercentage) / 100;
  const hasSpace = info.freeSpace >= requiredSpace;
  const message = hasSpace
    ? 'Sufficient storage space available'
    : `Insufficient storage space. Required: ${formatBytes(requiredSpace)}, Available: ${formatBytes(info.freeSpace)}`;
  return { hasSpace, availableSpace: info.freeSpace, requiredSpace, message };
}

/**
 * The size of the data in bytes. It is calculated, because the phone's `TextEncoder` would copy megabytes just to count
 * them.
 */
function sizeOf(data: string, encoding: FileEncoding): number {
  if (encoding === 'base64') return Math.ceil((data.length * 3) / 4);
  // In UTF-8, a character beyond ASCII takes two bytes, and one from U+0800 on takes three. A surrogate pair takes
  // four.
  const count = (units: RegExp) => data.match(units)?.length ?? 0;
  return data.length + count(/[\u0080-\uffff]/g) + count(/[\u0800-\ud7ff\ue000-\uffff]/g);
}

export function formatBytes(bytes: number, decimals = 2): string {
  if (!(bytes > 0)) return '0 Bytes';
  const unit = Math.min(Math.max(Math.floor(Math.log2(bytes) / 10), 0), BYTE_UNITS.length - 1);
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(decimals, 0)))} ${BYTE_UNITS[unit]}`;
}

export function handleStorageError(error: unknown): StorageErrorKey {
  const text = String((isObject(error) && error.message) || error);
  return errorRules.find(([pattern]) => pattern.test(text))?.[1] ?? 'storage_error_generic';
}

/** Writes a file if it fits. Never throws. */
export async function safeWriteFile(path: string, data: string, encoding: FileEncoding = 'utf8'): Promise<FileResult> {
  try {
    if (!(await checkStorageSpace(sizeOf(data, encoding))).hasSpace)
      return { success: false, error: 'device_storage_full' };
    await files.write(path, data, encoding);
    return { success: true };
  } catch (error) {
    return { success: false, error: handleStorageError(error) };
  }
}

/** The file's size in bytes; `null` if the server does not announce it. */
export async function getRemoteFileSize(url: string): Promise<number | null> {
  try {
    const { ok, headers } = await transport.send(url, { method: 'HEAD' });
    const size = Number.parseInt(headers.get('content-length') ?? '', 10);
    return ok && size >= 0 ? size : null;
  } catch (error) {
    console.error('Error getting remote file size:', error);
    return null;
  }
}

async function hasSpaceToDownload(url: string): Promise<boolean> {
  const size = await getRemoteFileSize(url);
  if (size) return (await checkStorageSpace(size)).hasSpace;
  return ((await getStorageInfo())?.freeSpace ?? DOWNLOAD_FLOOR) >= DOWNLOAD_FLOOR;
}

/** Downloads a file if it fits. Never throws. */
export async function safeDownloadFile(
  url: string,
  path: string,
  onProgress?: DownloadOptions['onProgress'],
): Promise<FileResult> {
  try {
    if (!(await hasSpaceToDownload(url))) return { success: false, error: 'device_storage_full' };
    await files.download(url, path, { onProgress });
    return { success: true, path };
  } catch (error) {
    console.error('Download failed:', error);
    return { success: false, error: handleStorageError(error) };
  }
}

/** On Android, logs an error if the disk space or the documents folder cannot be read. */
export async function debugAndroidStorage(): Promise<void> {
  if (!system.isAndroid) return;
  await files.getDiskSpace().catch((error) => console.error('Reading the disk space failed:', error));
  await files.list(files.documentDirectory).catch((error) => console.error('Reaching the documents failed:', error));
}

/** Deletes the cache directory's files that are over a day old. */
export async function cleanupTemporaryFiles(): Promise<boolean> {
  try {
    const entries = await files.list(files.cacheDirectory);
    const old = entries.filter((entry) => !entry.isDirectory && entry.modifiedAt < Date.now() - TEMPORARY_FILE_LIFE_MS);
    await Promise.allSettled(old.map((entry) => files.remove(entry.path)));
    return true;
  } catch (error) {
    console.error('Error cleaning temporary files:', error);
    return false;
  }
}
