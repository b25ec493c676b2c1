import type { Socket } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { seeded } from '../data/random';
import { matches, type PathPattern, type ReceivedRequest } from './requestLog';
import { blankAnswer, untidied } from './untidy';

export type Fault =
  /** This status, with an error body in the service's usual shape. */
  | number
  /** This status and JSON body; an empty body when there is none. */
  | { status: number; body?: unknown }
  /** The usual answer, this many milliseconds late. */
  | { delay: number }
  /** The usual answer, up to 2.5 seconds late, as this seed has it: later requests overtake earlier ones. */
  | { slow: number | string }
  /** The usual answer with fields null or left out, figures "NaN", rows null, lists empty, or a 204, as this seed has it. */
  | { untidy: number | string }
  /** The service does what it was asked for, and the answer is lost on the way: a 504. */
  | 'lost'
  /** No answer until the fault is undone; the request then goes on as usual, unless the client has given it up. */
  | 'stall'
  /** A success labelled JSON that does not parse. */
  | 'garbage'
  /** A success labelled JSON that brings none. */
  | 'blank'
  /** A page in place of the service's answer, such as a Wi-Fi's sign-in. */
  | 'page'
  /** The connection is cut, as if the server could not be reached. */
  | 'drop';

export interface FaultOptions {
  /** How many requests it hits. All of them by default. */
  times?: number;
  method?: string;
}

const SLOWEST_MS = 2500;

const pause = (milliseconds: number) => sleep(milliseconds, undefined, { ref: false });

interface Rule {
  pattern: PathPattern;
  fault: Fault;
  method: string | undefined;
  timesLeft: number;
  undone: Promise<void>;
  /** How often it has hit each path, so that a seed spoils the same answers whatever the order of the requests. */
  hits: Map<string, number>;
}

export class Faults {
  private readonly rules = new Set<Rule>();

  /** Returns the undo. Of several faults for one request, the oldest hits first. */
  add(pattern: PathPattern, fault: Fault, { times = Number.POSITIVE_INFINITY, method }: FaultOptions = {}) {
    let release = () => {};
    const undone = new Promise<void>((resolve) => {
      release = resolve;
    });
    const rule = { pattern, fault, method, timesLeft: times, undone, hits: new Map<string, number>() };
    this.rules.add(rule);
    return () => {
      this.rules.delete(rule);
      release();
    };
  }

  /** The faulty answer, or else the route's own. The faults are chosen as a request arrives, however long they hold it. */
  async apply(request: ReceivedRequest, socket: Socket, answer: () => Promise<Response>): Promise<Response> {
    const blows: (() => Promise<Response | undefined>)[] = [];
    for (const rule of this.rules) {
      if (rule.timesLeft <= 0 || !matches(request, rule.pattern, rule.method)) continue;
      rule.timesLeft -= 1;
      const hit = (rule.hits.get(request.fullPath) ?? 0) + 1;
      rule.hits.set(request.fullPath, hit);
      blows.push(() => play(rule, socket, [request.fullPath, hit], answer));
      if (!onlyDelays(rule.fault)) break;
    }

    for (const blow of blows) {
      const response = await blow();
      if (response) return response;
    }
    return answer();
  }
}

const onlyDelays = (fault: Fault) =>
  fault === 'stall' || (typeof fault === 'object' && ('slow' in fault || 'delay' in fault));

async function play(
  { fault, undone }: Rule,
  socket: Socket,
  /** What a seed's draws depend on besides. */
  place: (string | number)[],
  answer: () => Promise<Response>,
): Promise<Response | undefined> {
  if (typeof fault === 'number') {
    return Response.json({ status: fault, detail: `The service failed with ${fault}.` }, { status: fault });
  }
  if (fault === 'garbage') return new Response('{"truncated', { headers: { 'Content-Type': 'application/json' } });
  if (fault === 'blank') return blankAnswer();
  if (fault === 'page') return new Response('<p>Please sign in', { headers: { 'Content-Type': 'text/html' } });
  if (fault === 'drop') {
    // Browsers silently repeat a request whose connection closed before the first byte.
    socket.end('connection dropped');
    return RESPONSE_ALREADY_SENT;
  }
  if (fault === 'lost') {
    await answer();
    return Response.json(null, { status: 504 });
  }
  if (fault === 'stall') {
    await undone;
    if (socket.destroyed) return RESPONSE_ALREADY_SENT;
  } else if ('slow' in fault) await pause(seeded('slow', fault.slow, ...place).integer(0, SLOWEST_MS));
  else if ('untidy' in fault) return untidied(await answer(), fault.untidy, ...place);
  else if ('delay' in fault) await pause(fault.delay);
  else if (fault.body === undefined) return new Response(null, { status: fault.status });
  else return Response.json(fault.body, { status: fault.status });
  return undefined;
}
