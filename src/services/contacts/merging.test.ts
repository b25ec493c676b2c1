import { createNoteMerge, mergeTypes } from './merging';

test.each([
  [[10], [10], [20], [20]],
  [[10, 40], [10], [10, 20], [10, 20, 40]],
  [[10, 40], [10], [], [40]],
  [[], [10], [10, 20], [20]],
])('on the types %j, a choice that made %j into %j leaves %j', (latest, opened, chosen, result) => {
  expect(mergeTypes(latest, opened, chosen)).toEqual(result);
});

/** A text that is saved here, and what else happens to the note on the service. */
type Step = string | { unsaved: string } | { elsewhere: string };

test.each<[string, string, Step[], string]>([
  ['is sent as typed, and again with less', 'Buyer', ['Buyer, call her', 'Buyer', ''], ''],
  ['joins what the other device has written', '', [{ elsewhere: 'Offers 5M' }, 'Call her'], 'Offers 5M\n\nCall her'],
  [
    'joins it once, however often it is saved',
    'Buyer',
    [{ elsewhere: 'Sold' }, 'Buyer, call her', { unsaved: 'Buyer, call' }, 'Buyer, ring'],
    'Sold\n\nBuyer, ring',
  ],
  [
    'joins a later change too',
    '',
    ['Call her now', { elsewhere: 'Offers 5M' }, 'Call her', 'Call'],
    'Offers 5M\n\nCall',
  ],
  ['changes nothing once it is taken back', 'Buyer', [{ elsewhere: 'Sold' }, 'Buyer'], 'Sold'],
  ['has lost its last blank on the service', 'Buyer', ['Call her ', { elsewhere: 'Call her' }, 'Call'], 'Call'],
])('a note that is typed at one go %s', (_, base, steps, result) => {
  const merge = createNoteMerge();
  let stored = base;
  for (const step of steps) {
    if (typeof step === 'string') stored = merge(1, stored, base, step);
    else if ('unsaved' in step) merge(1, stored, base, step.unsaved);
    else stored = step.elsewhere;
  }
  expect(stored).toBe(result);
});
