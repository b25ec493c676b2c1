import { setIsAudioActiveAsync } from 'expo-audio';
import { system } from '../system';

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
