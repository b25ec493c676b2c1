import type { Context } from 'hono';
import { type Account, accountOfAccessToken } from '../data/accounts';
import type { AppSettings, Origins } from './bases';
import { isValidCaptcha } from './captcha';
import { Fields } from './fields';
import { Refusal, refuse } from './refusal';
import type { ReceivedRequest } from './requestLog';
import type { Sockets } from './sockets';
import type { ReadState } from './store';

/** What the routes of one running sandbox share. */
export interface Instance {
  origins: Origins;
  /** The build settings that point the app at this sandbox; also its addresses for links in answers. */
  settings: AppSettings;
  /** This sandbox's own state of a store, to read or to change. */
  state: ReadState;
  sockets: Sockets;
  /** Prints a line for the person who is trying the app. Silent in tests. */
  log: (line: string) => void;
}

/** What sample records are drawn from: a route's call, or a test's sandbox. */
export type Ground = Pick<Instance, 'state' | 'settings'>;

/** One request as a route sees it. Its members can be destructured. */
export interface Call extends Instance {
  request: ReceivedRequest;
  query: Fields;
  body: Fields;
  /** A `:name` segment of the route's path, decoded. */
  param(name: string): string;
  /** The signed-in account; a 401 without a living access token. */
  user(): Account;
  /** For endpoints that also serve visitors. */
  optionalUser(): Account | undefined;
  /** A 400 unless the token (by default the "Captcha-Token" header) was made just now. */
  requireCaptcha(token?: string): void;
  /** For answers that are not JSON: pages, files, streams. */
  context: Context;
}

export function createCall(instance: Instance, request: ReceivedRequest, context: Context): Call {
  const optionalUser = () => {
    const token = request.headers.authorization?.match(/^Bearer (.+)$/)?.[1];
    return token === undefined ? undefined : accountOfAccessToken(instance.state, token);
  };

  return {
    ...instance,
    request,
    context,
    query: Fields.ofQuery(request.query),
    body: Fields.ofBody(request.body),
    param: (name) => {
      // The router saw the path in lower case; the value is cut from the path as it was sent.
      const segment = request.fullPath.split('/')[context.req.routePath.split('/').indexOf(`:${name}`)];
      return segment ? decodeURIComponent(segment) : refuse(400, `The path lacks ${name}.`);
    },
    optionalUser,
    user() {
      const account = optionalUser();
      if (account) return account;
      throw new Refusal(401, 'A valid access token is required.', undefined, {
        'WWW-Authenticate': request.headers.authorization ? 'Bearer error="invalid_token"' : 'Bearer',
      });
    },
    requireCaptcha(token = request.headers['captcha-token']) {
      if (!isValidCaptcha(token)) refuse(400, 'The captcha token is missing or invalid.');
    },
  };
}
