import { keepNote, takeUnsentNote } from './unsentNotes';

test.each([
  ['is sent as it is where nothing has changed', 'A', 'A', 'A C', 'A C'],
  ['is put beneath what another device has added', 'A', 'A B', 'A C', 'B\n\nA C'],
  ['is put beneath the whole note where its text was changed', 'A', 'Z', 'A C', 'Z\n\nA C'],
  ['goes on from a save that was never confirmed', 'A', 'A C', 'A C D', 'A C D'],
  ['has arrived already', 'A', 'B\n\nA C', 'A C', undefined],
  ['has arrived already, with an addition beneath', '', 'A C\n\nB', 'A C', undefined],
  ['stays without what the user has deleted', 'A\n\nB', 'C\n\nA\n\nB', 'B', 'C\n\nB'],
  ['has arrived already, without what the user has deleted', 'A\n\nB', 'C\n\nB', 'B', undefined],
])('a note that could not be saved %s', (_, base, latest, text, expected) => {
  keepNote('contact 1', { text, base });
  expect(takeUnsentNote('contact 1', latest, '\n\n')).toBe(expected);
});

test('a formatted note is joined paragraph by paragraph', () => {
  keepNote('property 1', { text: '<p>A C</p>', base: '<p>A</p>' });
  expect(takeUnsentNote('property 1', '<p>A</p><p>B</p>', '')).toBe('<p>B</p><p>A C</p>');
});
