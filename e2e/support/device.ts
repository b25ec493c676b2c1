import type { Page } from '@playwright/test';
import type { DeviceState, SliceName } from '@/platform/simulator';
import type { DeviceEvents } from '@/platform/simulator/events';
import type { Facility, Operation } from '@/platform/simulator/facilities';

/** For each slice, the fields that replace its sample values. */
export type DeviceSeed = { [Name in SliceName]?: Partial<DeviceState[Name]> };

/** The phone that the app in a page believes it runs on. All but `seed` and `fillEmptyStore` needs the app to be loaded. */
export class SimulatedDevice {
  constructor(private readonly page: Page) {}

  /** Takes effect at the next launch, once: a later restart finds what has changed since. */
  async seed(slices: DeviceSeed): Promise<void> {
    await this.page.addInitScript(
      ({ slices, marker }) => {
        if (window !== window.top || location.protocol !== 'http:' || localStorage.getItem(marker)) return;
        localStorage.setItem(marker, 'true');
        for (const [name, fields] of Object.entries(slices)) {
          const earlier = JSON.parse(localStorage.getItem(`slice:${name}`) ?? '{}');
          localStorage.setItem(`slice:${name}`, JSON.stringify({ ...earlier, ...fields }));
        }
      },
      { slices, marker: `seeded:${crypto.randomUUID()}` },
    );
  }

  /** From the next launch on, every key of the key-value store that holds nothing reads as this value. */
  async fillEmptyStore(value: string): Promise<void> {
    await this.page.addInitScript((filler) => {
      Object.defineProperty(window, 'simulator', {
        configurable: true,
        set(simulator: Window['simulator']) {
          const { store } = simulator.shelves;
          const { get } = store;
          store.get = (key) => get(key) ?? filler;
          Object.defineProperty(window, 'simulator', { value: simulator });
        },
      });
    }, value);
  }

  read<Name extends SliceName>(name: Name): Promise<DeviceState[Name]> {
    return this.call('read', name);
  }

  write<Name extends SliceName>(name: Name, fields: Partial<DeviceState[Name]>): Promise<void> {
    return this.call('write', name, fields);
  }

  emit<Name extends keyof DeviceEvents>(name: Name, payload: DeviceEvents[Name]): Promise<void> {
    return this.call('emit', name, payload);
  }

  setConnected(isConnected: boolean | null): Promise<void> {
    return this.write('connectivity', { isConnected });
  }

  /** To fail from the launch on, seed the slice `failures`. */
  fail(target: Facility | Operation, message?: string): Promise<void> {
    return this.call('fail', target, message);
  }

  recover(target: Facility | Operation): Promise<void> {
    return this.call('recover', target);
  }

  /** The arguments of each call so far. Use with `expect.poll`. */
  callsTo(operation: Operation): Promise<unknown[][]> {
    return this.call('callsTo', operation);
  }

  /** An entry of the app's key-value store, or of its secure store. */
  stored(key: string, shelf: 'store' | 'secure' = 'store'): Promise<string | null> {
    return this.page.evaluate(([shelf, key]) => window.simulator.shelves[shelf].get(key), [shelf, key] as const);
  }

  /** The names of the files directly inside a directory, such as "file:///documents". */
  fileNames(directory: string): Promise<string[]> {
    return this.page.evaluate(
      async (path) => (await window.simulator.disk.list(path)).map(({ name }) => name),
      directory,
    );
  }

  private call<Result>(method: keyof Window['simulator'], ...args: unknown[]): Promise<Result> {
    return this.page.evaluate<Result>(`simulator.${method}(${args.map((arg) => JSON.stringify(arg)).join()})`);
  }
}
