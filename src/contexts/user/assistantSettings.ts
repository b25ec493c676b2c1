import { DEFAULT_ILVAR_VOICE } from '@/core/options';
import { getStorageItem, setStorageItem } from '@/core/storage';

export type EnterKeyBehavior = 'lineBreak' | 'sendMessage';

/** Each setter stores its value first. If storing fails, the current value stays. */
export interface AssistantSettings {
  /** The dictation language, as an `isoCode`. It returns to the app's language at each start and language change. */
  ilvarLangCode: string | null;
  setIlvarLangCode: (isoCode: string) => Promise<void>;
  ilvarVoice: string | null;
  setIlvarVoice: (voice?: string | null) => Promise<void>;
  ilvarEnterKeyBehavior: EnterKeyBehavior;
  setIlvarEnterKeyBehavior: (behavior: EnterKeyBehavior) => Promise<void>;
  isIlvarSettingsLoading: boolean;
}

type Apply = (changes: Partial<AssistantSettings>) => void;

export function createAssistantSettings(apply: Apply): AssistantSettings {
  async function save(label: string, key: string, value: string, changes: Partial<AssistantSettings>) {
    try {
      await setStorageItem(key, value);
      apply(changes);
    } catch (error) {
      console.error(`Failed to save Ilvar ${label} setting:`, error);
    }
  }

  return {
    ilvarLangCode: null,
    setIlvarLangCode: (ilvarLangCode) => save('language', 'ilvarDictation', ilvarLangCode, { ilvarLangCode }),
    ilvarVoice: null,
    setIlvarVoice(voice) {
      const ilvarVoice = voice || DEFAULT_ILVAR_VOICE;
      return save('voice', 'ilvarVoice', ilvarVoice, { ilvarVoice });
    },
    ilvarEnterKeyBehavior: 'lineBreak',
    setIlvarEnterKeyBehavior: (ilvarEnterKeyBehavior) =>
      save('Enter Key Behavior', 'ilvarEnterKeyBehavior', ilvarEnterKeyBehavior, { ilvarEnterKeyBehavior }),
    isIlvarSettingsLoading: true,
  };
}

export async function loadIlvarSettings({ setIlvarVoice }: AssistantSettings, apply: Apply): Promise<void> {
  const [voice, enterKey] = await Promise.all([getStorageItem('ilvarVoice'), getStorageItem('ilvarEnterKeyBehavior')]);
  await setIlvarVoice(voice);
  apply({ ilvarEnterKeyBehavior: enterKey === 'sendMessage' ? enterKey : 'lineBreak', isIlvarSettingsLoading: false });
}
