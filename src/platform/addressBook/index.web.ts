import { simulator } from '../simulator';
import type { AddressBook, DeviceContact, ValueEdit } from './interface';

function readEntries(): DeviceContact[] {
  if (simulator.read('permissions').contacts !== 'granted') throw new Error('Missing contacts permission');
  return simulator.read('addressBook').entries;
}

const writeEntries = (entries: DeviceContact[]) => simulator.write('addressBook', { entries });

function nextId(): string {
  const lastId = simulator.read('addressBook').lastId + 1;
  simulator.write('addressBook', { lastId });
  return `new-${lastId}`;
}

function edited<Row extends { id: string }>(
  rows: Row[],
  edits: ValueEdit[],
  rowOf: (id: string, value: string) => Row,
) {
  const kept = rows.flatMap((row) => {
    const edit = edits.find((each) => each.kind !== 'add' && each.id === row.id);
    if (!edit) return [row];
    return edit.kind === 'remove' ? [] : [{ ...row, ...rowOf(row.id, edit.value) }];
  });
  const added = edits.flatMap((edit) =>
    edit.kind === 'add' ? [{ ...rowOf(nextId(), edit.value), label: edit.label }] : [],
  );
  return [...kept, ...added];
}

export const addressBook: AddressBook = {
  async getAll() {
    simulator.check('addressBook.getAll');
    return readEntries();
  },
  async getById(id) {
    simulator.check('addressBook.getById');
    return readEntries().find(({ recordID }) => recordID === id) ?? null;
  },
  async add(entry) {
    simulator.perform('addressBook.add', entry);
    const stored = {
      ...entry,
      recordID: nextId(),
      phoneNumbers: entry.phoneNumbers.map((row) => ({ ...row, id: nextId() })),
      emailAddresses: entry.emailAddresses.map((row) => ({ ...row, id: nextId() })),
    };
    writeEntries([...readEntries(), stored]);
    return stored.recordID;
  },
  async update(recordID, edit) {
    simulator.perform('addressBook.update', recordID, edit);
    const apply = (entry: DeviceContact): DeviceContact => ({
      ...entry,
      givenName: edit.givenName ?? entry.givenName,
      familyName: edit.familyName ?? entry.familyName,
      phoneNumbers: edited(entry.phoneNumbers, edit.phoneNumbers, (id, number) => ({ id, number })),
      emailAddresses: edited(entry.emailAddresses, edit.emailAddresses, (id, email) => ({ id, email })),
    });
    writeEntries(readEntries().map((entry) => (entry.recordID === recordID ? apply(entry) : entry)));
  },
  async remove(id) {
    simulator.perform('addressBook.remove', id);
    writeEntries(readEntries().filter(({ recordID }) => recordID !== id));
  },
};
