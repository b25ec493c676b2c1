/*
 * Checks how the notes of an event split into the user's text, the block's data and the contact
 * details. Written examples come first, then generated text and very long input. `withBlock`
 * spells the stored format out by hand, so a change to the format in `metadataBlock.ts` fails here
 * instead of passing unnoticed. `extractEventMetadata` caches by title and notes, so rows that
 * share the title 'Meeting' still get their own results.
 */
import { textMadeOf } from '@testing/generatedText';
import fc from 'fast-check';
import { extractEmails, extractPhoneNumbers } from './contactLinks';
import { extractContactInfoFromNotes, extractEventMetadata } from './eventMetadata';
import { ensureMetadata } from './metadataBlock';

/**
 * The JSON goes in unchecked, so a test can also build a damaged block.
 */
const withBlock = (notes: string, json: string) =>
  `${notes}\n\n\n\n\n<metadata>\n----DO NOT REMOVE THIS TEXT----\n${json}</metadata>`;

// In `[{"contactId":17}]` the first item is an object, so it gives no id, yet the block still
// counts as metadata. A `</metadata>` that the user typed lies before the block's own, so the
// slice of JSON comes out empty.
test.each([
  [withBlock('Call', '[42]'), { userNotes: 'Call', rawMetadata: [42], contactId: '42' }],
  [withBlock('', '{"contactId":17,"contactRecordId":"A1"}'), { contactId: '17', contactRecordId: 'A1' }],
  // The cache must not confuse these notes with those above, which have the same length and beginning.
  [withBlock('', '{"contactId":18,"contactRecordId":"A2"}'), { contactId: '18', contactRecordId: 'A2' }],
  [withBlock('', '[{"contactId":17}]'), { contactId: undefined, hasMetadata: true }],
  [withBlock('Call', '{"contactId":'), { userNotes: 'Call', rawMetadata: undefined, hasMetadata: false }],
  [withBlock('</metadata>', '{"contactId":17}'), { rawMetadata: undefined }],
  // Calendar accounts may return notes with other line breaks, or without the block's tags.
  [withBlock('A\nB', '{"contactId":17}').replaceAll('\n', '\r\n'), { userNotes: 'A\nB', contactId: '17' }],
  [withBlock('Call', '{"contactId":17}').replace(/<.?metadata>/g, ''), { userNotes: 'Call', contactId: '17' }],
  ['Room [12] #buyer #follow-up', { tags: ['buyer', 'follow-up'] }],
  [withBlock('Flat [12]', '{}'), { contactId: undefined }],
])('the notes %j tell %j', (notes, metadata) => {
  // The title holds no contact details, so `hasMetadata` depends on the notes alone.
  expect(extractEventMetadata(notes, 'Meeting')).toMatchObject(metadata);
});

test('a list takes the place of an earlier block, and an empty one removes it', () => {
  const notes = withBlock('Call', '{"contactId":17}');
  // Both calls cut the notes at the old block first, so 17 is gone either way.
  expect([ensureMetadata(notes, [42]), ensureMetadata(notes, [])]).toEqual([withBlock('Call', '[42]'), 'Call']);
});

test('contact details are read from the title and the notes, never from the block', () => {
  // The hash has ten digits in a row, like a phone number, so only cutting off the block keeps it
  // out.
  const notes = withBlock('Elif (+90 533 420 22 02)  (elif@example.com)', '{"syncHash":"1234567890"}');
  // The name is what stands between 'Meeting with' and the dash, trimmed.
  expect(extractContactInfoFromNotes(notes, 'Meeting with Elif Şahin - Buyer Negotiation')).toEqual({
    name: 'Elif Şahin',
    phone: '+90 533 420 22 02',
    email: 'elif@example.com',
  });
  expect(extractContactInfoFromNotes(withBlock('', '{"syncHash":"1234567890"}'))).toEqual({});
});

// Each pair is the display text and the link. Two spellings with the same link count once, under
// the first spelling, and a number after a phone sign comes before a bare one.
test.each([
  ['(532-410-1101)', [['532-410-1101', '5324101101']]],
  ['📞 +34 612 34 56 06\nNext', [['+34 612 34 56 06', '+34612345606']]],
  ['Call: 0532 410 11 01 or 05324101101', [['0532 410 11 01', '05324101101']]],
  ['Tel:\n0532 410 11 01\n3 rooms', [['0532 410 11 01', '05324101101']]],
  ['Areas\n120\n135\n2024', []],
  ['tel 212345678', [['212345678', '212345678']]],
  [
    '5324101101 and ☎️ (0216 410 11 02)',
    [
      ['0216 410 11 02', '02164101102'],
      ['5324101101', '5324101101'],
    ],
  ],
  ['📞 (call me) tel: 0000000, (200000000), tel: 123456789, order 123456789012', []],
])('%j holds the phone numbers %j', (text, found) => {
  expect(extractPhoneNumbers(text).map(({ display, link }) => [display, link])).toEqual(found);
});

// A match starts at its label: 'E-mail:' begins after 20 characters, and that labelled address
// comes first. Unlike phone numbers, the repeated address is listed twice.
test.each([
  ['(Ana@Example.com)', [{ original: '(Ana@Example.com)', display: 'Ana@Example.com', link: 'ana@example.com' }]],
  ['(mail ana.b@example.com)', [{ display: 'ana.b@example.com' }]],
  ['(❓ a@example.com)', [{ original: '(❓ a@example.com)', display: 'a@example.com' }]],
  ['a@example.com, then E-mail: a@example.com.', [{ index: 20 }, { index: 0 }]],
  ['a@example.c', []],
])('%j holds the addresses %j', (text, found) => {
  // For lists, `toMatchObject` also compares the length, so an extra match fails.
  expect(extractEmails(text)).toMatchObject(found);
});

test('no notes break the readers, or let the block show', () => {
  // The pieces are what the readers search for, so the text is full of half-finished tags, numbers
  // and addresses.
  const notes = textMadeOf('<metadata>', '</metadata>', '\n', '+90 532 ', '11 ', 'a.b@', '.com', '(', ':');
  const blocks = fc.oneof(
    fc.json(),
    fc.string(),
    fc.jsonValue().map((contactId) => JSON.stringify({ contactId })),
  );
  fc.assert(
    fc.property(notes, blocks, (text, block) => {
      // The two extractors have no expectation of their own: they pass if they do not throw.
      for (const whole of [text, withBlock(text, block)]) {
        expect(extractEventMetadata(whole, text).userNotes ?? '').not.toContain('<metadata>');
        extractPhoneNumbers(whole);
        extractEmails(whole);
      }
    }),
    {
      numRuns: 1000,
      examples: [
        ['', '{"contactId":{"toString":{}}}'],
        ['', '[{"toString":{}}]'],
      ],
    },
  );
});

// Each row repeats a piece that almost completes a match. A pattern that starts over at each
// position and reads to the end would need time that grows with the square of the length.
test.each([
  ...['1', '1 ', 'a', 'a.', 'a@', '(1', '(', 'tel('].map((piece) => ['@', piece]),
  ['@(', 'a'],
  ['(a@b.', 'c'],
  ['@tel', ' '],
  ['meeting with', ' '],
])('notes of "%s" and 20,000 times "%s" are read at once', (lead, piece) => {
  const started = performance.now();
  expect(extractEventMetadata(`${lead}${piece.repeat(20_000)}!`, '').hasMetadata).toBe(false);
  expect(performance.now() - started).toBeLessThan(500);
});
