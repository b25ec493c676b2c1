import { setIsAudioActiveAsync } from 'expo-audio';
import { system } from '../system';

/**
 * Lets other apps' sound return on iOS, where a recording stops it and a voice lowers it for as long as the audio session
 * is open. The audio library closes the session only after its own sounds.
 */
export async function closeAudioSession() {
  // The system refuses while something else is heard, which closes the session in its turn.
  if (system.isIOS) await setIsAudioActiveAsync(false).catch(() => {});
}
