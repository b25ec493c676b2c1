// Stands in for the native cipher library, in the phone tests and in the benchmark.
import { Buffer } from 'node:buffer';

export { createDecipheriv } from 'node:crypto';
export { Buffer };

export const toArrayBuffer = (bytes: Uint8Array) => new Uint8Array(bytes).buffer;

export const bufferToString = (bytes: ArrayBuffer, encoding: BufferEncoding) => Buffer.from(bytes).toString(encoding);
