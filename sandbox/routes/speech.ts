import { sandboxKeys } from '../appSettings';
import { melody } from '../media/melody';
import { fileResponse } from '../media/responses';
import { post, refuse } from '../server';

/** From the deepest up. */
const voices = ['onyx', 'ash', 'ballad', 'verse', 'sage', 'coral', 'shimmer', 'nova'];
const MOST_NOTES = 12;

export const speechRoutes = [
  // It cannot talk, so it hums a note for each of the first words, higher or lower by the voice.
  post('speechUrl', '/audio/speech', ({ request, body }) => {
    if (request.headers.authorization !== `Bearer ${sandboxKeys.speech}`) refuse(401, 'Incorrect API key provided.');
    const register = voices.indexOf(body.require('model').text('voice'));
    if (register < 0) refuse(400, 'There is no such voice.');

    const words = body.text('input').split(/\s+/).slice(0, MOST_NOTES);
    return fileResponse(melody(words.map((word) => 2 + register + (word.length % 3))), 'audio/mpeg');
  }),
];
