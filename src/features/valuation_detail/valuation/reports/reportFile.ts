import { endpoints } from '@/core/endpoints';
import { getStorageInfo, handleStorageError, type StorageErrorKey, safeWriteFile } from '@/core/files';
import { addParameters, withDeadline, withPath } from '@/core/http';
import { pdfViewerPage } from '@/core/links';
import type { ReportRecord } from '@/core/records/valuation';
import { documents } from '@/platform/documents';
import { files } from '@/platform/files';
import { system } from '@/platform/system';

const PDF = 'application/pdf';
const LEAST_FREE_BYTES = 50 * 1024 * 1024;
const LONGEST_DOWNLOAD_MS = 10 * 60_000;

const userAgents = {
  android: 'Mozilla/5.0 (Linux; Android 10; Mobile) AppleWebKit/537.36',
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 14_0 like Mac OS X) AppleWebKit/605.1.15',
};

/** Where a report is found. Its addresses contain no token. */
export interface ReportFile {
  id: string;
  /** The name of the file on the device. */
  name: string;
  pdfUrl: string;
  viewerUrl: string;
}

/**
 * A report's file; `undefined` if the report's id or the user's is missing. Both ids come from the service, so they
 * are made safe: they cannot change the rest of the address's path, or name a file outside the folder that the report
 * is saved in.
 */
export function reportFileOf({ TasinmazDegeriId }: ReportRecord, userId: string | undefined): ReportFile | undefined {
  if (!TasinmazDegeriId || !userId) return undefined;
  const id = String(TasinmazDegeriId);
  const pdfUrl = withPath(endpoints.imagesReport, userId, id, `${id}.pdf`);
  return {
    id,
    name: `${id.replace(/[^\w-]/g, '_')}.pdf`,
    pdfUrl,
    // The viewer decodes its parameter once, so the escapes in the path are escaped again.
    viewerUrl: addParameters(pdfViewerPage, { file: pdfUrl.replaceAll('%', '%25') }),
  };
}

type Kept = { address: string } | { error: StorageErrorKey };

async function keepInDownloads(fetched: string, name: string): Promise<Kept> {
  try {
    return { address: await documents.copyToDownloads(fetched, name, PDF) };
  } catch (error) {
    console.error('Failed to copy file to Downloads:', error);
    return { error: 'storage_error_generic' };
  }
}

async function keepInDocuments(fetched: string, name: string): Promise<Kept> {
  const address = `${files.documentDirectory}/${name}`;
  const written = await safeWriteFile(address, await files.read(fetched, 'base64'), 'base64');
  return written.success ? { address } : { error: written.error };
}

/** Saves a report on the device. */
export async function keepReport({ pdfUrl, name }: ReportFile): Promise<Kept> {
  const storage = await getStorageInfo();
  if (storage && storage.freeSpace < LEAST_FREE_BYTES) return { error: 'device_storage_full' };

  try {
    const fetched = `${files.cacheDirectory}/${name}`;
    const headers = { 'User-Agent': userAgents[system.os], Accept: `${PDF},*/*`, 'Cache-Control': 'no-cache' };
    await withDeadline(files.download(pdfUrl, fetched, { headers }), LONGEST_DOWNLOAD_MS);
    return await (system.isAndroid ? keepInDownloads : keepInDocuments)(fetched, name);
  } catch (error) {
    console.error('Download error:', error);
    return { error: handleStorageError(error) };
  }
}

/** Returns whether the device could open the report. */
export const openReport = (address: string): Promise<boolean> =>
  documents.open(address, PDF).then(
    () => true,
    () => false,
  );
