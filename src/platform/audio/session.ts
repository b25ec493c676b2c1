import { setIsAudioActiveAsync } from 'expo-audio';
import { system } from '../system';

/**
 * The audio library closes the audio session 100 ms after a sound, which silences a voice and ends a recording that have
 * begun by then.
 */
const CLOSING_MS = 200;

/** Call this before a voice or a recording, as a sound may have just ended. */
export async function waitForLastSound() {
  if (system.isIOS) await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
}

/**
 * Lets other apps' sound return on iOS, where a recording stops it and a voice lowers it for as long as the audio session
 * is open. The audio library closes the session only after its own sounds.
 *
 * This silences whatever else the app plays, so call it at once, before another sound can begin.
 */
export async function closeAudioSession() {
  // The system reports an error if the last sound is still fading out, but closes the session all the same.
  if (system.isIOS) await setIsAudioActiveAsync(false).catch(() => {});
}
