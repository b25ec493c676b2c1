import type { Context } from 'hono';
import { type Base, baseAt, type OriginName } from './bases';

export interface ReceivedRequest {
  origin: OriginName;
  /** The base address that the path begins with, if any. */
  base: Base | undefined;
  method: string;
  /** As it was sent, without the base's prefix: "/users/me". */
  path: string;
  /** With the prefix. */
  fullPath: string;
  query: Record<string, string>;
  /** By lower-case name. */
  headers: Record<string, string>;
  /** Parsed JSON or form fields, else the text; `undefined` without a body. */
  body: unknown;
  /** `undefined` until the request is answered. */
  status: number | undefined;
}

/** A path with or without its base's prefix, a whole address, or a pattern. Letter case and query don't count. */
export type PathPattern = string | RegExp;

export function matches(request: ReceivedRequest, pattern: PathPattern, method?: string): boolean {
  if (method && method.toUpperCase() !== request.method) return false;
  const paths = [request.path, request.fullPath];
  if (pattern instanceof RegExp) return paths.some((path) => new RegExp(pattern, 'i').test(path));

  const wanted = new URL(pattern, 'http://sandbox').pathname.toLowerCase();
  return paths.some((path) => path.toLowerCase() === wanted);
}

export async function readRequest(origin: OriginName, { req }: Context): Promise<ReceivedRequest> {
  const { pathname, searchParams } = new URL(req.url);
  const { base, prefix } = baseAt(origin, pathname);
  return {
    origin,
    base,
    method: req.method,
    path: pathname.slice(prefix.length) || '/',
    fullPath: pathname,
    query: Object.fromEntries(searchParams),
    headers: req.header(),
    body: await readBody(req),
    status: undefined,
  };
}

async function readBody(req: Context['req']): Promise<unknown> {
  const type = req.header('content-type') ?? '';
  if (type.includes('form')) return { ...(await req.parseBody()) };

  const text = await req.text();
  if (!text) return undefined;
  try {
    return type.includes('json') ? JSON.parse(text) : text;
  } catch {
    return text;
  }
}
