import { propertiesStore } from '@sandbox/data/properties';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { walkDevices } from '@testing/twoDevices';
import * as http from '@/core/http';
import * as requests from '@/core/requests';
import { createTaskQueue } from '@/platform/taskQueue';
import { photosOf } from './storedProperty';

/** Many short walks, because in a long one a later write may hide that an earlier one was lost. */
const WALKS = 40;
const MONTHLY = 20;
const NEVER = 60;
const step: requests.Step = (request) => request();

/** One device's writes. The modules are loaded anew for each device, so each has its own write queue and events. */
function openDevice() {
  type Api = typeof import('./api');
  type Queue = typeof import('@/features/valuation_entry/queue/runValuation');
  let writes:
    | (Pick<Api, 'changePhotoList' | 'saveNote' | 'saveValuationPeriod'> & Pick<Queue, 'queueAgain'>)
    | undefined;
  jest.isolateModules(() => {
    jest.doMock('@/core/http', () => http);
    jest.doMock('@/core/requests', () => requests);
    jest.doMock('@/features/analysis', () => ({}));
    writes = {
      ...jest.requireActual<Api>('./api'),
      ...jest.requireActual<Queue>('@/features/valuation_entry/queue/runValuation'),
    };
  });
  if (!writes) throw new Error('The modules did not load.');
  return writes;
}

type Device = ReturnType<typeof openDevice>;

/** Lets only one device write at a time. If two devices wrote at once, the service would lose one of the changes. */
function createReferee() {
  let writing: Device | undefined;
  let count = 0;
  const admit = createTaskQueue();
  return async (device: Device, write: () => Promise<unknown>) => {
    await admit(async () => {
      while (count > 0 && writing !== device) await new Promise((resolve) => setTimeout(resolve, 1));
      writing = device;
      count++;
    });
    try {
      await write();
    } finally {
      count--;
    }
  };
}

test('two devices of one account lose nothing of a property that was saved', async () => {
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  await http.replaceTokens(sandbox().signIn(sampleAccounts.owner));
  const record = () => {
    const found = sandbox()
      .state(propertiesStore)
      .properties.find((property) => property.record.CreatorId === sampleAccounts.owner.id);
    if (!found) throw new Error('The sample owner has no property.');
    return found.record;
  };
  const id = record().Id;
  const alone = createReferee();
  const photo = (field: string) => (device: Device, text: string) =>
    alone(device, () =>
      device.changePhotoList(
        id,
        (photos) => [...photos.filter((name) => !name.startsWith(field)), text],
        undefined,
        step,
      ),
    );
  const photoOf = (field: string) => photosOf(record().Files).find((name) => name.startsWith(field));

  const devices = [openDevice(), openDevice()];
  const walk = (seed: number) =>
    walkDevices({
      seed,
      steps: 6,
      devices,
      texts: {
        note: (device, note) => alone(device, () => device.saveNote({ note, propertyId: id }, undefined, step)),
        garden: photo('garden'),
        kitchen: photo('kitchen'),
        name: (device, Name) =>
          alone(device, async () => {
            const queuedId = await device.queueAgain(id, (latest) => ({ ...latest, Name }), undefined, step);
            if (!queuedId) throw new Error('The property was not queued.');
          }),
      },
      switches: {
        isValuedMonthly: (device, isOn) =>
          alone(device, () => {
            const request = { propertyId: id, category: 1, valuationPeriodCount: 1 } as const;
            return device.saveValuationPeriod({ ...request, valuationPeriod: isOn ? MONTHLY : NEVER }, undefined, step);
          }),
      },
      stored: () => ({
        note: record().Note,
        garden: photoOf('garden'),
        kitchen: photoOf('kitchen'),
        name: record().Name,
        isValuedMonthly: record().ValuationPeriod === MONTHLY,
      }),
      paths: [/tasinmaz/, '/valuationqueue', /CreateAutoValuationInfo/],
    });
  const lost: string[] = [];
  for (let seed = 1; seed <= WALKS; seed++) lost.push(...(await walk(seed)));
  expect(lost).toEqual([]);
});
