/*
 * Asks for the microphone permission and tells the user why dictation cannot go on. What the user
 * can simply try again gets a short notice through the `Teller`, and what needs a change on the
 * device gets an alert with a button to the settings. The composer checks and requests the
 * permission before it starts the recogniser, and passes later recognition errors to
 * `explainRecognitionError`.
 */
import { openAppSettingsWithFallback } from '@/core/permissions';
import type { Theme } from '@/core/theme/palette';
import type { LanguageFile } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { permissions } from '@/platform/permissions';
import type { RecognitionError } from '@/platform/speechRecognition/interface';
import { system } from '@/platform/system';

/** The means to tell the user why dictation did not work. */
export interface Teller {
  t: LanguageFile;
  theme: Theme;
  showNotice(notice: string): void;
}

/**
 * Without `onCancel` the cancel button only dismisses the alert.
 */
function offerSettings({ t: { locale }, theme }: Teller, title: string, message: string, onCancel?: () => void) {
  const openSettings = () => void openAppSettingsWithFallback(locale.error, locale.cannot_open_settings, locale.ok);
  const buttons = [
    { text: locale.Cancel, style: 'cancel' as const, onPress: onCancel },
    { text: locale.open_settings, onPress: openSettings },
  ];
  dialogs.alert(title, message, buttons, { userInterfaceStyle: theme });
}

function showMicrophoneAlert(teller: Teller) {
  const { locale } = teller.t;
  offerSettings(teller, locale.microphone_permission, locale.microphone_permission_denied_message);
}

export async function checkMicrophonePermission(): Promise<boolean> {
  try {
    return (await permissions.check('microphone')) === 'granted';
  } catch (error) {
    console.error('Error checking microphone permission:', error);
    // A failed check counts as not granted, so the caller goes on to request the permission.
    return false;
  }
}

/** Asks for the microphone. After a refusal, tells the user what that means. */
export async function requestMicrophonePermission(teller: Teller): Promise<boolean> {
  const { locale } = teller.t;
  try {
    const status = await permissions.request('microphone', {
      title: locale.microphone_permission,
      message: locale.mirrophone_permission_d,
      buttonPositive: locale.grant_allow,
      buttonNegative: locale.Cancel,
    });
    if (status === 'granted') return true;
    // While the system would still prompt, a notice is enough, since the user can try again. After
    // a final refusal only the settings can change the answer. This call is inside the `try` too,
    // so its failure ends in the error notice.
    if (await permissions.canAskAgain('microphone')) teller.showNotice(locale.microphone_permission_denied);
    else showMicrophoneAlert(teller);
  } catch (error) {
    console.error('Error requesting microphone permission:', error);
    teller.showNotice(locale.microphone_permission_error);
  }
  // Reached after a refusal and after an error alike, once the user has been told.
  return false;
}

export function explainRecognitionError({ code }: RecognitionError, teller: Teller): void {
  const { no_voice_engine, no_voice_engine_description, not_speaking } = teller.t.locale;

  // Limited to iOS, where the recogniser itself asks. On Android `requestMicrophonePermission` has
  // already explained a refusal.
  if (code === 'denied' && system.isIOS) showMicrophoneAlert(teller);
  if (code === 'noMatch') teller.showNotice(not_speaking);
  if (code === 'unavailable') {
    // The notice waits for the cancel button, so it does not appear together with the alert.
    offerSettings(teller, no_voice_engine, no_voice_engine_description, () => teller.showNotice(no_voice_engine));
  }
}
