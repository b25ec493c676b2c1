import { useLanguageContext, useThemeContext } from '@/contexts';
import { type ScreenParams, useReplaceScreen } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { emailChannel } from '../code/channels';
import { showFailure } from '../failures';
import { fetchIsInUse } from '../fields/api';
import { sendFirstCode } from './api';
import { REGISTRATION_FAILED, useRegistration } from './useRegistration';

type Outcome = 'finished' | 'failed' | { codeToken: string };

function loggedAs(line: string) {
  return (error: unknown): Outcome => {
    console.error(line, error);
    return 'failed';
  };
}

/** The next steps for a verified number that belongs to no account, or to several. */
export function useEmailLinking({ phone, verificationCode, verificationToken, registered }: ScreenParams['EmailList']) {
  const { t, language } = useLanguageContext();
  const { theme } = useThemeContext();
  const replaceScreen = useReplaceScreen();
  const setUserObject = useRegistration('Set user object successful');
  const attempt = useWrite<'link' | 'skip'>();
  const fail = () => showFailure(t, 'validation_error');

  function register(email: string | null, signal: AbortSignal) {
    const validateRequest = { verificationToken, code: verificationCode };
    return setUserObject({ email, phoneNumber: phone, validateRequest }, signal).then(
      (isSignedIn): Outcome => (isSignedIn ? 'finished' : 'failed'),
      loggedAs(REGISTRATION_FAILED),
    );
  }

  function goOtp(email: string) {
    return sendFirstCode(emailChannel, email, language).then(
      (codeToken): Outcome => ({ codeToken }),
      loggedAs('Error sending OTP for email:'),
    );
  }

  async function link(email: string, signal: AbortSignal): Promise<Outcome> {
    const isInUse = await fetchIsInUse('email', email, { skipsRefresh: true });
    // Stops if the look-up has failed: the address may belong to an account, whose owner must then enter a code first.
    // Also stops if the user has left the screen.
    if (isInUse === null || signal.aborted) return 'failed';
    return isInUse && !registered ? goOtp(email) : register(email, signal);
  }

  function submitEmail(email: string) {
    void attempt.run((signal) => link(email, signal), {
      name: 'link',
      changesSignIn: true,
      onDone(outcome) {
        if (outcome === 'failed') fail();
        else if (outcome !== 'finished') {
          replaceScreen('VerificationMobile', { email, phone, verificationToken: outcome.codeToken });
        }
      },
      onError: fail,
    });
  }

  function skip() {
    const registerWithoutEmail = () =>
      void attempt.run((signal) => register(null, signal), {
        name: 'skip',
        changesSignIn: true,
        onDone: (outcome) => outcome === 'failed' && fail(),
      });

    dialogs.alert(
      t.locale.p_contiuneDelete_1,
      t.locale.migrating_warning,
      [
        { text: t.locale.valuation_modal3_text2, onPress: registerWithoutEmail },
        { text: t.locale.Cancel, style: 'cancel' },
      ],
      { userInterfaceStyle: theme },
    );
  }

  return { isRunning: attempt.isRunning, isBusy: attempt.isBusy, submitEmail, skip };
}
