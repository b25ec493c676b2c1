import { performance } from 'node:perf_hooks';
import * as nodeTimers from 'node:timers';
import { host } from './host';
import { nothing } from './stub';

const CONSOLE_ERROR = 3;

export const now = () => performance.now();

/** What tells a busy app from one at rest. */
export const activity = {
  /** Commits and prompts. */
  changes: 0,
  /** Since the last prompt. */
  unpromptedCommits: 0,
  requests: 0,
  hasCrashed: false,
};

/** Notes a reason to render: a touch, a key or an answer from the network. */
export function prompt() {
  activity.changes++;
  activity.unpromptedCommits = 0;
}

let isRunning = true;
let lastTimer = 0;
const timers = new Map<number, NodeJS.Timeout>();

function crash(error: unknown) {
  activity.hasCrashed = true;
  host.report('Fatal error', error);
}

/** Calls into the app as the native side does: an exception ends the app. */
export function guard<Result>(task: () => Result): Result | undefined {
  try {
    return isRunning ? task() : undefined;
  } catch (error) {
    crash(error);
  }
}

function cancel(id: number) {
  nodeTimers.clearTimeout(timers.get(id));
  timers.delete(id);
}

export function later(task: () => void, ms = 0, { repeats = false } = {}): number {
  const id = ++lastTimer;
  if (!isRunning) return id;
  const fire = () => {
    if (!repeats) cancel(id);
    guard(task);
  };
  timers.set(id, nodeTimers.setInterval(fire, ms));
  return id;
}

export const nextFrame = (task: (time: number) => void) => later(() => task(now()), 16);

export function stop() {
  isRunning = false;
  for (const id of timers.keys()) cancel(id);
}

const callables = new Map<string, () => { emit(name: string, body: unknown): void }>();

/** An event of a native module. */
export const emit = (name: string, body: unknown) =>
  later(() => callables.get('RCTDeviceEventEmitter')?.().emit(name, body));

/** Replaces a global as soon as the bundle defines it. */
function intercept<Value>(name: string, replace: (defined: Value) => Value) {
  let value: Value | undefined;
  Object.defineProperty(globalThis, name, {
    configurable: true,
    get: () => value,
    set(defined: Value) {
      value = replace(defined);
    },
  });
}

// Set past the global handler, which React Native and the crash reporter each replace.
intercept<object>('ErrorUtils', (utils) =>
  Object.assign(utils, {
    reportFatalError: crash,
    reportError: (error: unknown) => host.report('Uncaught error', error),
  }),
);

type Factory = (...args: [unknown, unknown, unknown, unknown, { exports?: object }]) => void;

/** The bundle's modules, in the order of their evaluation. */
export const evaluated: { exports?: object }[] = [];

intercept<(factory: Factory, ...rest: unknown[]) => void>(
  '__d',
  (define) =>
    (factory, ...rest) =>
      define(
        (...args) => {
          evaluated.push(args[4]);
          factory(...args);
        },
        ...rest,
      ),
);

const timer =
  (options: { repeats: boolean }) =>
  (task: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
    later(() => task(...args), ms, options);

Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$registerCallableModule: callables.set.bind(callables),
  // With this React Native keeps the engine's own promises, so Node sees a rejection that nobody handles.
  HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: nothing, getRuntimeProperties: () => ({}) },
  nativePerformanceNow: now,
  // React logs here each render error that a boundary has caught, in a release too.
  nativeLoggingHook: (text: string, level: number) =>
    level === CONSOLE_ERROR ? host.report('Console error', new Error(text)) : host.log(text),
  setTimeout: timer({ repeats: false }),
  setInterval: timer({ repeats: true }),
  requestAnimationFrame: nextFrame,
  clearTimeout: cancel,
  clearInterval: cancel,
  cancelAnimationFrame: cancel,
});
