import type { Buffer } from 'node:buffer';

export const CACHE = 'file:///cache';
export const DOCUMENTS = 'file:///documents';

/** By address, without a closing slash. `null` is a directory. */
const entries = new Map<string, Buffer | null>([
  [CACHE, null],
  [DOCUMENTS, null],
]);

const parentOf = (path: string) => path.replace(/\/[^/]*$/, '');

function mustExist(path: string) {
  if (!entries.has(path)) throw new Error(`No such file or directory: ${path}`);
}

/** The app's files, in memory. */
export const disk = {
  has: (path: string) => entries.has(path),
  isDirectory: (path: string) => entries.get(path) === null,
  sizeOf: (path: string) => entries.get(path)?.length ?? 0,
  read(path: string): Buffer {
    const bytes = entries.get(path);
    if (!bytes) throw new Error(`No such file: ${path}`);
    return bytes;
  },
  write(path: string, bytes: Buffer) {
    mustExist(parentOf(path));
    entries.set(path, bytes);
  },
  makeDirectory(path: string) {
    for (let above = path; above.length > 'file:///'.length; above = parentOf(above)) entries.set(above, null);
  },
  list(path: string) {
    mustExist(path);
    return [...entries.keys()].filter((entry) => parentOf(entry) === path);
  },
  remove(path: string) {
    mustExist(path);
    for (const entry of entries.keys()) if (`${entry}/`.startsWith(`${path}/`)) entries.delete(entry);
  },
};
