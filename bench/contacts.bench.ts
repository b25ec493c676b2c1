import { completeContact, mergeContactsFromContext, sortContactsByName } from '@/services/contacts';
import { contactOfEntry } from '@/services/contacts/deviceEntries';
import { numberedEntries } from '../e2e/support/contacts';
import { report } from './support/report';
import { fastest } from './support/timing';

const read = (entries: ReturnType<typeof numberedEntries>) =>
  entries.flatMap((entry) => contactOfEntry(entry, '', '') ?? []);

/** A third of the followed contacts know their entry, a third share only its number, and a third have none. */
function bookOf(size: number) {
  const entries = read(numberedEntries(size));
  const followed = entries.slice(-size * 0.3).map((entry, index) =>
    completeContact({
      ...entry,
      Id: index + 1,
      RecordId: index % 3 === 0 ? entry.RecordId : null,
      Phone1: index % 3 === 2 ? `${entry.Phone1}0` : entry.Phone1,
    }),
  );
  return () => mergeContactsFromContext(followed, entries);
}

async function timeOfOne(merges: (() => unknown)[]) {
  return (await fastest(() => merges.map((merge) => merge()))) / merges.length;
}

test('10,000 entries and 3,000 followed contacts', async () => {
  const [merge, entries] = [bookOf(10_000), numberedEntries(10_000)];
  const whole = await timeOfOne([merge]);
  // Ten different tenths: one alone would stay in the processor's cache, as the whole cannot.
  const tenth = await timeOfOne(Array.from({ length: 10 }, () => bookOf(1000)));
  const merged = merge();

  report({ name: 'Contacts: reading 10,000 entries', value: await fastest(() => read(entries)), unit: 'ms' });
  report({ name: 'Contacts: merging 10,000 and 3,000', value: whole, unit: 'ms' });
  report({ name: 'Contacts: merging, against a tenth of them', value: whole / tenth, unit: '×', atMost: 15 });
  report({
    name: 'Contacts: sorting the merged list',
    value: await fastest(() => sortContactsByName(merged)),
    unit: 'ms',
  });
});
