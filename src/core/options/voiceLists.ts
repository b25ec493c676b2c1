/*
 * Offers the assistant's voices and the two traits, gender and mood, by which one can be chosen.
 * The same trait words serve as option values, as text keys and as fields of a voice, so a chosen
 * pair can be matched directly against `openAIVoiceList`.
 */
import type { LanguageFile } from '@/locales';
import type { SelectOption } from './selectOption';

export type VoiceGender = 'female' | 'male';
export type VoiceMood = 'soothing' | 'cheerful' | 'hazy' | 'bright';

/** `value` is the name by which the speech service knows the voice. */
export interface VoiceOption extends SelectOption<string> {
  gender: VoiceGender;
  mood: VoiceMood;
}

/** Every pair of a gender and a mood names exactly one voice. */
const voices = [
  ['shimmer', 'female', 'soothing'],
  ['onyx', 'male', 'soothing'],
  ['sage', 'female', 'cheerful'],
  ['ballad', 'male', 'cheerful'],
  ['coral', 'female', 'hazy'],
  ['verse', 'male', 'hazy'],
  ['nova', 'female', 'bright'],
  ['ash', 'male', 'bright'],
] as const;

/**
 * Must stay one of the names in `voices`; there it is the female, bright one.
 */
export const DEFAULT_ILVAR_VOICE = 'nova';

export function openAIVoiceList(t: LanguageFile): VoiceOption[] {
  // The text key is built from the name, "nova" giving `ilvar_nova`, so a new voice also needs
  // such a text.
  return voices.map(([value, gender, mood]) => ({ label: t.locale[`ilvar_${value}`], value, gender, mood }));
}

function emojiList<Value extends VoiceGender | VoiceMood>(rows: [Value, emoji: string][]) {
  return (t: LanguageFile): SelectOption<Value>[] =>
    rows.map(([value, emoji]) => ({ label: `${emoji}  ${t.locale[value]}`, value }));
}

export const ilvarGenderList = emojiList<VoiceGender>([
  ['female', '\u{1F469}\u200D\u{1F9B0}'],
  ['male', '\u{1F468}\u200D\u{1F9B0}'],
]);

export const ilvarMoodList = emojiList<VoiceMood>([
  ['soothing', '\u{1F60C}'],
  ['cheerful', '\u{1F60A}'],
  ['hazy', '\u{1F636}\u200D\u{1F32B}\uFE0F'],
  ['bright', '\u{1F31E}'],
]);
