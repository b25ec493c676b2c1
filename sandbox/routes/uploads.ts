/*
 * Keeps uploaded files in the sandbox's state and serves them by number. A file's number is its
 * position in the list, so removing an entry would shift the addresses of later files.
 */
import { fileResponse } from '../media/responses';
import { type Call, defineStore, get, refuse } from '../server';

const uploadsStore = defineStore((): Buffer[] => []);

const KINDS = [
  { opening: '%PDF', type: 'application/pdf', extension: 'pdf' },
  { opening: '\x89PNG', type: 'image/png', extension: 'png' },
  { opening: '\xff\xd8', type: 'image/jpeg', extension: 'jpg' },
];

/**
 * Latin-1 turns each byte into one character, so the openings compare byte for byte. UTF-8 would
 * garble \x89 and \xff.
 */
const kindOf = (bytes: Buffer) =>
  KINDS.find(({ opening }) => bytes.toString('latin1', 0, 4).startsWith(opening)) ??
  refuse(400, 'The file is neither a picture nor a PDF.');

/** Keeps a file, and answers the address that serves it. */
export function keepUpload({ state, settings }: Call, base64: string): string {
  const bytes = Buffer.from(base64, 'base64');
  const { extension } = kindOf(bytes);
  // `push` returns the new length, so the first file is number 1.
  return `${settings.imagesUrl}/uploads/${state(uploadsStore).push(bytes)}.${extension}`;
}

export const uploadRoutes = [
  get('imagesUrl', '/uploads/:name', ({ param, state }) => {
    // `parseInt` stops at the dot: "3.png" reads index 2. A name without a number gives NaN, finds
    // nothing and ends in the 404.
    const bytes = state(uploadsStore)[Number.parseInt(param('name'), 10) - 1] ?? refuse(404, 'There is no such file.');
    return fileResponse(bytes, kindOf(bytes).type);
  }),
];
