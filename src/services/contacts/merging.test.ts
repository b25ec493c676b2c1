import fc from 'fast-check';
import { createNoteMerge, mergeTypes, NOTE_SEPARATOR } from './merging';

test.each([
  [[10], [10], [20], [20]],
  [[10, 40], [10], [10, 20], [10, 20, 40]],
  [[10, 40], [10], [], [40]],
  [[], [10], [10, 20], [20]],
])('on the types %j, a choice that made %j into %j leaves %j', (latest, opened, chosen, result) => {
  expect(mergeTypes(latest, opened, chosen)).toEqual(result);
});

/** A text that this device saves, one that it fails to save, or the whole note after a change by another device. */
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
  ['joins only what was added to its text', 'A', [{ elsewhere: 'A B' }, 'A C'], 'B\n\nA C'],
  ['joins only what was put on top of its text', 'A', [{ elsewhere: 'B\n\nA' }, 'A C', 'A C D'], 'B\n\nA C D'],
  ['joins the whole note where its text was changed', 'Sea', [{ elsewhere: 'Seaside' }, 'Sea C'], 'Seaside\n\nSea C'],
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

test('whatever is typed here and on another device meanwhile, no word of either is lost', () => {
  const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);
  const note = (...words: string[]) =>
    fc.array(fc.constantFrom(...words), { maxLength: 3 }).map((some) => some.join(' '));
  // The other device's words are parts of words that are typed here: "5M" of "15M", and "no" of "now".
  const elsewhere = fc.record({
    word: fc.constantFrom('5M', 'no'),
    place: fc.constantFrom('after', 'above', 'instead'),
  });
  const save = fc.record({
    typed: note('Buyer', '15M', 'now'),
    outcome: fc.constantFrom('saved', 'refused', 'unanswered'),
  });

  fc.assert(
    fc.property(note('Buyer', 'Sea'), fc.array(fc.oneof(elsewhere, save), { maxLength: 8 }), (opened, steps) => {
      const merge = createNoteMerge();
      let stored = opened;
      let base = opened;
      for (const step of steps) {
        if ('word' in step) {
          const { word, place } = step;
          stored = { after: `${stored} ${word}`, above: `${word}${NOTE_SEPARATOR}${stored}`, instead: word }[place];
          continue;
        }
        const { typed, outcome } = step;
        const merged = merge(1, stored, base, typed);
        const others = wordsOf(stored).filter((word) => word === '5M' || word === 'no');
        const isTakenBack = typed === base;
        expect(wordsOf(merged)).toEqual(expect.arrayContaining([...others, ...(isTakenBack ? [] : wordsOf(typed))]));
        if (outcome !== 'refused') stored = merged;
        if (outcome === 'saved') base = typed;
      }
    }),
    { numRuns: 2000 },
  );
});
