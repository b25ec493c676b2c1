// What React Native's own fetch, XMLHttpRequest, Blob and WebSocket stand on.
import { Buffer } from 'node:buffer';
import WebSocket from 'ws';
import { disk } from './disk';
import { host, isIOS } from './host';
import { activity, emit, prompt } from './runtime';
import { withConstants } from './stub';

interface BlobData {
  blobId: string;
  offset: number;
  size: number;
  type?: string;
}

interface Body {
  string?: string;
  base64?: string;
  blob?: BlobData;
  uri?: string;
  formData?: { fieldName: string; string?: string; uri?: string; name?: string; type?: string }[];
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  data: Body;
  responseType: string;
}

const isSandbox = (url: string) => /^\w+:\/\/127\.0\.0\.1:/.test(url);
/** A development bundle calls Metro, which never answers. */
const isMetro = (url: string) => /^\w+:\/\/localhost:/.test(url);

const blobs = new Map<string, Buffer>();
const aborts = new Map<number, AbortController>();
const sockets = new Map<number, WebSocket>();
let lastRequest = 0;

const bytesOf = ({ blobId, offset, size }: BlobData) =>
  (blobs.get(blobId) ?? Buffer.alloc(0)).subarray(offset, offset + size);

/** Nothing but the sandbox can be reached. The app is busy until `read` is done with the answer. */
export async function request<Result>(url: string, init: RequestInit, read: (response: Response) => Promise<Result>) {
  if (!isSandbox(url)) throw new Error(`Unable to resolve the host of ${url}`);
  activity.requests++;
  try {
    return await read(await host.node.fetch(url, init));
  } finally {
    activity.requests--;
    prompt();
  }
}

function bodyOf({ string, base64, blob, uri, formData }: Body): BodyInit | undefined {
  if (base64) return new Uint8Array(Buffer.from(base64, 'base64'));
  if (blob) return new Uint8Array(bytesOf(blob));
  if (uri) return new Uint8Array(disk.read(uri));
  if (!formData) return string;

  const form = new host.node.FormData();
  for (const { fieldName, string = '', uri, name, type } of formData) {
    if (uri) form.append(fieldName, new host.node.Blob([new Uint8Array(disk.read(uri))], { type }), name);
    else form.append(fieldName, string);
  }
  return form;
}

function payloadOf(id: number, bytes: Buffer, responseType: string): BlobData | string {
  if (responseType !== 'blob') return bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
  blobs.set(`answer-${id}`, bytes);
  return { blobId: `answer-${id}`, offset: 0, size: bytes.length };
}

async function send(id: number, { method, url, headers, data, responseType }: Query) {
  if (isMetro(url)) return;
  const abort = new host.node.AbortController();
  aborts.set(id, abort);
  try {
    await request(url, { method, headers, body: bodyOf(data), signal: abort.signal }, async (response) => {
      const bytes = Buffer.from(await response.arrayBuffer());
      emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), response.url]);
      emit('didReceiveNetworkData', [id, payloadOf(id, bytes, responseType)]);
      emit('didCompleteNetworkResponse', [id, null]);
    });
  } catch (error) {
    if (!abort.signal.aborted) emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
}

function connect(url: string, protocols: string[] | null, options: { headers: Record<string, string> }, id: number) {
  if (!isSandbox(url)) return;
  const socket = new WebSocket(url, [...(protocols ?? [])], options);
  socket.onopen = () => emit('websocketOpen', { id, protocol: '' });
  socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
  socket.onclose = ({ code }) => emit('websocketClosed', { id, code, reason: '' });
  socket.onerror = () => emit('websocketFailed', { id, message: 'The connection failed.' });
  sockets.set(id, socket);
}

export function disconnect(): void {
  for (const abort of aborts.values()) abort.abort();
  for (const socket of sockets.values()) socket.close();
}

export const networkModules = {
  Networking: {
    sendRequest: isIOS
      ? (query: Query, started: (id: number) => void) => {
          started(++lastRequest);
          send(lastRequest, query);
        }
      : (method: string, url: string, id: number, headers: Query['headers'], data: Body, responseType: string) =>
          void send(id, { method, url, headers, data, responseType }),
    abortRequest: (id: number) => aborts.get(id)?.abort(),
  },
  BlobModule: withConstants(
    { BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null },
    {
      createFromParts: (parts: { data: BlobData | string }[], id: string) =>
        blobs.set(
          id,
          Buffer.concat(parts.map(({ data }) => (typeof data === 'string' ? Buffer.from(data) : bytesOf(data)))),
        ),
    },
  ),
  FileReaderModule: {
    readAsText: async (blob: BlobData) => bytesOf(blob).toString(),
    readAsDataURL: async (blob: BlobData) =>
      `data:${blob.type || 'application/octet-stream'};base64,${bytesOf(blob).toString('base64')}`,
  },
  WebSocketModule: {
    connect,
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  },
};
