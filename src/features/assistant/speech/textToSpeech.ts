import { safeWriteFile } from '@/core/files';
import { settings } from '@/core/settings';
import { getSoundCache, SPOKEN_ANSWER_PATH, setSoundCache } from '@/core/storage';
import { audio } from '@/platform/audio';
import type { PlaybackControl, PlaybackEnd } from '@/platform/audio/interface';
import { base64 } from '@/platform/base64';
import { files } from '@/platform/files';
import { speechOutput } from '@/platform/speechOutput';
import { fetchSpeech } from '../api';

export const removeMarkdownSymbols = (text: string) => text.replace(/[*_~`#]/g, '');

/**
 * Speaks in a voice of the speech service. The audio is kept for a day, and reused for the same text and voice. Rejects
 * if anything fails before the sound starts.
 */
export async function textToSpeechOpenAI(text: string, voice: string, control: PlaybackControl): Promise<PlaybackEnd> {
  if (!settings.pInterface) throw new Error('This build has no key for the speech service');

  const input = removeMarkdownSymbols(text);
  const request = { url: `${input}_voice:${voice}`, method: 'POST' };
  const cached = getSoundCache(request);

  if (cached) {
    const written = await safeWriteFile(SPOKEN_ANSWER_PATH, cached, 'base64');
    if (written.success) return audio.play(SPOKEN_ANSWER_PATH, control);
    console.error(`Failed to write audio file: ${written.error}`);
    throw new Error(written.error);
  }

  const response = base64.encode(await fetchSpeech(input, voice, control.signal));
  await files.write(SPOKEN_ANSWER_PATH, response, 'base64');
  return audio.play(SPOKEN_ANSWER_PATH, {
    signal: control.signal,
    onStart() {
      // Only audio that plays is kept. Otherwise broken audio would be reused, and fail again, for the rest of the day.
      setSoundCache({ request, response, date: new Date() });
      control.onStart();
    },
  });
}

/** Speaks with the device's own engine, in an offline voice of the language or else in the first voice. */
export async function textToSpeechTTS(
  text: string,
  languageCode: string,
  control: PlaybackControl,
): Promise<PlaybackEnd> {
  const voices = await speechOutput.getVoices();
  if (control.signal.aborted) return 'stopped';
  if (!voices) await speechOutput.requestInstallEngine();

  const voice = voices?.find(({ language, needsNetwork }) => language === languageCode && !needsNetwork) ?? voices?.[0];
  return voice ? speechOutput.speak(text, voice, control) : 'failed';
}
