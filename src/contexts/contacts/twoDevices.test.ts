import { contactsOf } from '@sandbox/data/contacts';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { walkDevices } from '@testing/twoDevices';
import { setStorageItem, TOKEN_KEY } from '@/core/storage';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import type { ContactChanges } from '@/services/contacts';
import { createContactsStore } from './contactsStore';

const { agent } = sampleAccounts;

async function openDevice() {
  const { store, checkPermission, setUserId } = createContactsStore(() => ({ t: files[Languages.En], theme: 'light' }));
  await checkPermission();
  setUserId(agent.id);
  await store.get().refreshServerContacts();
  return { book: store.get, saves: new Set<Promise<boolean>>() };
}

test.each([1, 2, 3])(
  'two devices that change one contact lose nothing that either was told is saved (%i)',
  async (seed) => {
    for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
    simulator.write('permissions', { contacts: 'granted' });
    await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn(agent)));
    const devices = [await openDevice(), await openDevice()];
    const [contact] = contactsOf(sandbox().state, agent.id);

    /**
     * Waits for the other device's saves to end before it saves. A save sends the whole contact, so two saves at once
     * could undo each other's changes.
     */
    async function change(device: (typeof devices)[number], changes: ContactChanges, before: ContactChanges = {}) {
      const others = devices.filter((other) => other !== device);
      while (others.some(({ saves }) => saves.size > 0)) await Promise.all(others.flatMap(({ saves }) => [...saves]));
      const seen = device.book().serverData.find(({ Id }) => Id === contact?.Id);
      if (!seen) throw new Error('The contact is not listed.');
      const save = device.book().updateExistingContact({ ...seen, ...before }, changes);
      device.saves.add(save);
      const isSaved = await save;
      device.saves.delete(save);
      if (!isSaved) throw new Error('It was not saved.');
    }

    const complaints = await walkDevices({
      seed,
      steps: 40,
      devices,
      paths: ['/Contacts/Update', '/Contacts/Detail'],
      texts: {
        Surname: (device, Surname) => change(device, { Surname }),
        Note: (device, Note) => change(device, { Note }),
      },
      switches: {
        Types: (device, isBuyer) => change(device, { Types: isBuyer ? [10] : [] }, { Types: isBuyer ? [] : [10] }),
      },
      // Text from the other device may stand above the note that was saved last, so take only the last paragraph.
      stored: () => ({ ...contact, Note: contact?.Note?.split('\n\n').at(-1), Types: !!contact?.Types?.includes(10) }),
    });
    expect(complaints).toEqual([]);
  },
);
