import { base64 } from '../base64';
import { simulator } from '../simulator';
import { CACHE_DIRECTORY, DOCUMENT_DIRECTORY, disk } from '../simulator/disk';
import { transport } from '../transport';
import type { Files } from './interface';

async function store(path: string, bytes: Uint8Array) {
  if (bytes.length > simulator.read('disk').freeSpace) throw new Error('ENOSPC: No space left on device');
  await disk.write(path, bytes);
}

export const files: Files = {
  cacheDirectory: CACHE_DIRECTORY,
  documentDirectory: DOCUMENT_DIRECTORY,
  async exists(path) {
    simulator.check('files.exists');
    return disk.exists(path);
  },
  async read(path, encoding) {
    simulator.check('files.read');
    const bytes = await disk.read(path);
    return encoding === 'base64' ? base64.encode(bytes) : new TextDecoder().decode(bytes);
  },
  async write(path, data, encoding) {
    simulator.check('files.write');
    await store(path, encoding === 'base64' ? base64.decode(data) : new TextEncoder().encode(data));
  },
  async remove(path) {
    simulator.check('files.remove');
    await disk.remove(path);
  },
  async makeDirectory(path) {
    simulator.check('files.makeDirectory');
    await disk.makeDirectory(path);
  },
  async list(path) {
    simulator.check('files.list');
    return disk.list(path);
  },
  async download(url, path, { headers, signal, onProgress } = {}) {
    simulator.check('files.download');
    const response = await transport.send(url, { headers, signal });
    if (!response.ok) throw new Error(`Unable to download a file: response has status ${response.status}`);
    const bytes = await response.bytes();
    onProgress?.(bytes.length, bytes.length);
    await store(path, bytes);
  },
  async getDiskSpace() {
    simulator.check('files.getDiskSpace');
    return simulator.read('disk');
  },
};
