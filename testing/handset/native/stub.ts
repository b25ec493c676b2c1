import { readFileSync } from 'node:fs';

/** What scripts probe any object for. */
const PROBED = /^(then|toJSON|\$\$typeof|_.*)$/;

export const nothing = () => {};

/** A native object: the given members, and a function that does nothing for any other name. */
export const stub = (members: object = {}): object =>
  new Proxy(members, {
    has: () => true,
    get: (target, key) =>
      key in target || typeof key === 'symbol' || PROBED.test(key) ? Reflect.get(target, key) : nothing,
  });

/** A native module whose constants can be read both ways. */
export const withConstants = (constants: object, members?: object) => ({
  ...constants,
  getConstants: () => constants,
  ...members,
});

/** The same value under each of the names. */
export const each = <Value>(names: string, value: Value) =>
  Object.fromEntries(names.split(' ').map((name) => [name, value]));

/** Modules that only take orders. */
export const silent = (names: string) => each(names, withConstants({}));

/** A copy that belongs to the app's realm. */
export const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
export const toArrayBuffer = (bytes: Uint8Array) => new Uint8Array(bytes).buffer;

export const readInstalled = (path: string) => readFileSync(`node_modules/${path}`, 'utf8');
export const versionOf = (name: string): string => JSON.parse(readInstalled(`${name}/package.json`)).version;
