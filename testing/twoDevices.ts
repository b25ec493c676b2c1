import { seeded } from '@sandbox/data/random';
import type { Fault } from '@sandbox/server/faults';
import type { PathPattern } from '@sandbox/server/requestLog';
import { sandbox } from './sandbox';

/** Changes a field of the record from one device. Rejects unless the user of that device was told that it was saved. */
type ChangeField<Device, Value> = (device: Device, value: Value) => Promise<unknown>;

interface Walk<Device> {
  seed: number;
  steps: number;
  devices: Device[];
  texts: Record<string, ChangeField<Device, string>>;
  switches: Record<string, ChangeField<Device, boolean>>;
  /** All those fields, as the service has them. */
  stored: () => Record<string, unknown>;
  /** The requests that may fail, be slow or lose their answer. */
  paths: PathPattern[];
}

interface Change {
  device: unknown;
  field: string;
  value: unknown;
  began: number;
  ended: number;
  isSaved: boolean;
}

/** Whether the first was surely made after the second, and so has to outlast it. */
const isAfter = (first: Change, second: Change) =>
  first.began > second.ended || (first.device === second.device && first.began > second.began);

/**
 * Has the devices of one account change one record at random, over a line that is slow and loses requests and answers. Gives
 * each field that ends wrong: it has lost what a user was told was saved, or holds what nobody has entered.
 */
export async function walkDevices<Device>(walk: Walk<Device>): Promise<string[]> {
  const random = seeded('devices', walk.seed);
  const { devices, texts, switches, stored, paths } = walk;
  const fields = [...Object.keys(texts), ...Object.keys(switches)];
  const opening = stored();
  const changes: Change[] = [];
  let clock = 0;

  async function change(device: Device, field: string) {
    const text = `${field} ${changes.length}`;
    const isOn = random.chance(0.5);
    const value = field in texts ? text : isOn;
    const made: Change = { device, field, value, began: ++clock, ended: Number.POSITIVE_INFINITY, isSaved: false };
    changes.push(made);
    const saving = texts[field]?.(device, text) ?? switches[field]?.(device, isOn);
    made.isSaved = await Promise.resolve(saving).then(
      () => true,
      () => false,
    );
    made.ended = ++clock;
  }

  const running: Promise<void>[] = [];
  for (let step = 0; step < walk.steps; step++) {
    if (random.chance(0.4)) {
      const fault = random.pick<Fault>([502, 'lost', 'drop', { delay: random.integer(1, 40) }]);
      sandbox().fail(random.pick(paths), fault, { times: 1 });
    }
    running.push(change(random.pick(devices), random.pick(fields)));
    if (random.chance(0.5)) await Promise.all(running);
    else await new Promise((resolve) => setTimeout(resolve, random.integer(0, 15)));
  }
  await Promise.all(running);

  const ending = stored();
  return fields.flatMap((field) => {
    const made = changes.filter((other) => other.field === field);
    const saved = made.filter(({ isSaved }) => isSaved);
    const standing = made.filter((other) => !saved.some((later) => isAfter(later, other))).map(({ value }) => value);
    const possible = saved.length > 0 ? standing : [opening[field], ...standing];
    return possible.includes(ending[field])
      ? []
      : [`${field}: "${ending[field]}" and not "${possible.join('" or "')}"`];
  });
}
