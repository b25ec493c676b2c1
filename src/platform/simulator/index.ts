import { createListeners, type Unsubscribe } from '../listeners';
import { answerDialog, closeDialogs, topDialog } from './dialogs';
import { disk } from './disk';
import type { DeviceEvents } from './events';
import type { Facility, Operation } from './facilities';
import { launchParameters } from './page';
import { shelves } from './shelves';
import * as slices from './slices';

interface Call {
  operation: Operation;
  args: unknown[];
}

const calls: { made: Call[] } = { made: [] };
/** The error message with which an operation fails, by the name of the operation or of a whole facility. */
const failures: Partial<Record<Facility | Operation, string | null>> = {};
const samples = { ...slices, calls, failures };

export type DeviceState = typeof samples;
export type SliceName = keyof DeviceState;

const KEPT_CALLS = 300;

let loaded: Partial<DeviceState> = {};
const changes = createListeners<SliceName>();
const listeners: { [Name in keyof DeviceEvents]?: Set<(payload: DeviceEvents[Name]) => void> } = {};

const changedFields = (name: SliceName): object => JSON.parse(shelves.slice.get(name) ?? '{}');

function read<Name extends SliceName>(name: Name): DeviceState[Name] {
  const slice = loaded[name] ?? { ...samples[name], ...changedFields(name) };
  loaded[name] = slice;
  return slice;
}

/** Replaces the given fields of a slice and keeps the others. */
function write<Name extends SliceName>(name: Name, fields: Partial<DeviceState[Name]>) {
  loaded[name] = { ...read(name), ...fields };
  shelves.slice.set(name, JSON.stringify({ ...changedFields(name), ...fields }));
  changes.emit(name);
}

/** Throws when a test has made the operation fail. */
function check(operation: Operation) {
  for (const [target, message] of Object.entries(read('failures'))) {
    if (message && `${operation}.`.startsWith(`${target}.`)) throw new Error(message);
  }
}

/** Records a call, so that tests can read it. */
function record(operation: Operation, ...args: unknown[]) {
  write('calls', { made: [...read('calls').made, { operation, args }].slice(-KEPT_CALLS) });
}

/**
 * The simulated device that the `.web` files use. Unit tests import it; end-to-end tests reach it as the global
 * `simulator`.
 */
export const simulator = {
  read,
  write,
  check,
  record,
  shelves,
  disk,
  topDialog,
  answerDialog,
  watch: (name: SliceName, listener: () => void) => changes.add((changed) => changed === name && listener()),
  perform(operation: Operation, ...args: unknown[]) {
    record(operation, ...args);
    check(operation);
  },
  /** The arguments of each call so far, oldest first. */
  callsTo: (operation: Operation) =>
    read('calls')
      .made.filter((call) => call.operation === operation)
      .map((call) => call.args),
  fail: (target: Facility | Operation, message = `${target} failed`) => write('failures', { [target]: message }),
  recover: (target: Facility | Operation) => write('failures', { [target]: null }),
  on<Name extends keyof DeviceEvents>(name: Name, listener: (payload: DeviceEvents[Name]) => void): Unsubscribe {
    const all: { [Each in Name]?: Set<(payload: DeviceEvents[Each]) => void> } = listeners;
    all[name] = new Set(all[name]).add(listener);
    return () => void all[name]?.delete(listener);
  },
  emit<Name extends keyof DeviceEvents>(name: Name, payload: DeviceEvents[Name]) {
    for (const listener of listeners[name] ?? []) listener(payload);
  },
  /** Makes the device new again, with only its sample data. */
  reset() {
    loaded = {};
    for (const shelf of Object.values(shelves)) shelf.clear();
    closeDialogs();
    void disk.clear();
  },
};

declare global {
  interface Window {
    simulator: typeof simulator;
  }
}

Object.assign(globalThis, { simulator });

const os = launchParameters.get('os');
if (os === 'ios' || os === 'android') write('device', { os });
