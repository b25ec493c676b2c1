import { clear, createStore, delMany, get, keys, set } from 'idb-keyval';
import type { FileEntry } from '../files/interface';

export const CACHE_DIRECTORY = 'file:///cache';
export const DOCUMENT_DIRECTORY = 'file:///documents';
export const DOWNLOADS_DIRECTORY = 'file:///downloads';
const ROOTS = [CACHE_DIRECTORY, DOCUMENT_DIRECTORY, DOWNLOADS_DIRECTORY];

/** A directory is a node without bytes. */
interface DiskNode {
  bytes?: Uint8Array;
  modifiedAt: number;
}

interface Nodes {
  get(path: string): Promise<DiskNode | undefined>;
  set(path: string, node: DiskNode): Promise<unknown>;
  remove(paths: string[]): Promise<void>;
  paths(): Promise<string[]>;
  clear(): Promise<void>;
}

function nodesInDatabase(): Nodes {
  const store = createStore('simulated-device', 'disk');
  return {
    get: (path) => get(path, store),
    set: (path, node) => set(path, node, store),
    remove: (paths) => delMany(paths, store),
    paths: () => keys<string>(store),
    clear: () => clear(store),
  };
}

function nodesInMemory(): Nodes {
  const map = new Map<string, DiskNode>();
  return {
    get: async (path) => map.get(path),
    set: async (path, node) => map.set(path, node),
    async remove(paths) {
      for (const path of paths) map.delete(path);
    },
    paths: async () => [...map.keys()],
    clear: async () => map.clear(),
  };
}

const nodes = typeof indexedDB === 'undefined' ? nodesInMemory() : nodesInDatabase();

const normal = (path: string) => path.replace(/\/+$/, '');
const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));
const missing = (path: string) => new Error(`ENOENT: no such file or directory, ${path}`);

async function exists(path: string) {
  return ROOTS.includes(normal(path)) || Boolean(await nodes.get(normal(path)));
}

async function makeDirectory(path: string): Promise<void> {
  if (await exists(path)) return;
  if (!path.startsWith('file:///')) throw new Error(`EACCES: permission denied, ${path}`);
  await makeDirectory(parentOf(normal(path)));
  await nodes.set(normal(path), { modifiedAt: Date.now() });
}

async function entryAt(path: string): Promise<FileEntry> {
  const { bytes, modifiedAt = 0 } = (await nodes.get(path)) ?? {};
  return {
    name: path.slice(path.lastIndexOf('/') + 1),
    path,
    isDirectory: !bytes,
    size: bytes?.length ?? 0,
    modifiedAt,
  };
}

/** As on a phone, writing into a directory or listing it fails if the directory does not exist. */
export const disk = {
  exists,
  makeDirectory,
  clear: nodes.clear,
  async read(path: string) {
    const node = await nodes.get(path);
    if (!node?.bytes) throw missing(path);
    return node.bytes;
  },
  async write(path: string, bytes: Uint8Array) {
    if (!(await exists(parentOf(path)))) throw missing(path);
    await nodes.set(path, { bytes, modifiedAt: Date.now() });
  },
  async remove(path: string) {
    const all = await nodes.paths();
    await nodes.remove(all.filter((each) => `${each}/`.startsWith(`${normal(path)}/`)));
  },
  async list(path: string) {
    if (!(await exists(path))) throw missing(path);
    const all = await nodes.paths();
    return Promise.all(all.filter((each) => parentOf(each) === normal(path)).map(entryAt));
  },
};
