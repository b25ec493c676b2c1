// The native classes of Expo's core, its file system and its streaming fetch.
import { Buffer } from 'node:buffer';
import { CACHE, DOCUMENTS, disk } from './disk';
import { host } from './host';
import { request } from './network';
import { later, prompt } from './runtime';
import { copy, toArrayBuffer } from './stub';

type Listener = (...args: unknown[]) => void;

export class EventEmitter {
  private listeners: { name: string; listener: Listener }[] = [];

  addListener(name: string, listener: Listener) {
    this.listeners.push({ name, listener });
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners = this.listeners.filter((entry) => entry.name !== name || entry.listener !== listener);
  }
  removeAllListeners(name: string) {
    this.listeners = this.listeners.filter((entry) => entry.name !== name);
  }
  emit(name: string, ...args: unknown[]) {
    for (const { listener } of this.listeners.filter((entry) => entry.name === name)) listener(...args);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

const pathOf = (uri: string) => uri.replace(/\/$/, '');

class Entry extends SharedObject {
  readonly path: string;

  constructor(uri: string) {
    super();
    this.path = pathOf(uri);
  }
  get exists() {
    return disk.has(this.path);
  }
  validatePath() {}
  info() {
    return { exists: this.exists, modificationTime: Date.now() };
  }
  delete() {
    disk.remove(this.path);
  }
}

class FileSystemFile extends Entry {
  get uri() {
    return this.path;
  }
  get size() {
    return disk.sizeOf(this.path);
  }
  async text() {
    return disk.read(this.path).toString();
  }
  async base64() {
    return disk.read(this.path).toString('base64');
  }
  write(data: string, options?: { encoding?: BufferEncoding }) {
    disk.write(this.path, Buffer.from(data, options?.encoding));
  }
}

class FileSystemDirectory extends Entry {
  get uri() {
    return `${this.path}/`;
  }
  create() {
    disk.makeDirectory(this.path);
  }
  listAsRecords() {
    return disk.list(this.path).map((uri) => ({ uri, isDirectory: disk.isDirectory(uri) }));
  }
}

export const fileSystem = {
  FileSystemFile,
  FileSystemDirectory,
  cacheDirectory: `${CACHE}/`,
  documentDirectory: `${DOCUMENTS}/`,
  totalDiskSpace: 64e9,
  availableDiskSpace: 32e9,
  info: (uri: string) => ({ exists: disk.has(pathOf(uri)), isDirectory: disk.isDirectory(pathOf(uri)) }),
  downloadFileAsync: (url: string, { path }: Entry, options?: { headers?: Record<string, string> }) =>
    request(url, { headers: options?.headers }, async (response) => {
      disk.write(path, Buffer.from(await response.arrayBuffer()));
      return path;
    }),
};

class NativeResponse extends SharedObject {
  source?: Response;

  get status() {
    return this.source?.status;
  }
  get url() {
    return this.source?.url;
  }
  get _rawHeaders() {
    return copy([...(this.source?.headers ?? [])]);
  }
  async text() {
    return this.source?.text();
  }
  async arrayBuffer() {
    return this.source && toArrayBuffer(Buffer.from(await this.source.arrayBuffer()));
  }
  async startStreaming() {
    this.stream().catch((error) => later(() => this.emit('didFailWithError', String(error))));
    return null;
  }
  cancelStreaming() {}

  private async stream() {
    const reader = this.source?.body?.getReader();
    for (let chunk = await reader?.read(); chunk?.value; chunk = await reader?.read()) {
      const bytes = new Uint8Array(chunk.value);
      prompt();
      later(() => this.emit('didReceiveResponseData', bytes));
    }
    later(() => this.emit('didComplete'));
  }
}

class NativeRequest extends SharedObject {
  private readonly abort = new host.node.AbortController();

  constructor(private readonly response: NativeResponse) {
    super();
  }
  start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
    return request(url, { method, headers, body, signal: this.abort.signal }, async (source) => {
      this.response.source = source;
    });
  }
  cancel() {
    this.abort.abort();
  }
}

export const streamingFetch = { NativeRequest, NativeResponse };
