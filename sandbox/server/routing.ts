import type { Base } from './bases';
import type { Call } from './call';

/** Returns a `Response`, a value to send as JSON, or nothing for a 200 without a body. */
export type Handler = (call: Call) => unknown;

export interface Route {
  base: Base;
  method: string;
  path: string;
  handler: Handler;
}

const routeOf =
  (method: string) =>
  (base: Base, path: string, handler: Handler): Route => ({ base, method, path, handler });

export const get = routeOf('GET');
export const post = routeOf('POST');
export const put = routeOf('PUT');
export const del = routeOf('DELETE');
