import { useLanguageContext } from '@/contexts';
import { push, type ScreenParams, useScreenParams } from '@/core/navigation';
import { attempt } from '@/core/requests';
import { parsePhoneNumber } from '@/core/text';
import { CodeScreen } from '../code/CodeScreen';
import { emailChannel, phoneChannel } from '../code/channels';
import { useCodeScreen } from '../code/useCodeScreen';
import { signInReport } from '../failures';
import { checkUserAndVerifyCode, resendCode } from './api';
import { REGISTRATION_FAILED, useRegistration } from './useRegistration';

/**
 * What checking a code has led to. A correct code is not enough if no account, or more than one, uses the phone number
 * or e-mail address that the code went to. The outcome is then the parameters of `EmailList`, the screen that asks for
 * an e-mail address.
 */
type CheckOutcome = 'refused' | 'settled' | ScreenParams['EmailList'];

/** Checks the code of a phone sign-in, or the code for the e-mail address that the number is to be linked to. */
export function VerificationMobile() {
  const { phone, email, verificationToken } = useScreenParams('VerificationMobile');
  const { t, language } = useLanguageContext();
  const setUserObject = useRegistration('Set user object successful (register/login)');
  const channel = email ? emailChannel : phoneChannel;

  async function check(code: string, signal: AbortSignal): Promise<CheckOutcome> {
    const validateRequest = { verificationToken, code };
    const answer = await checkUserAndVerifyCode(validateRequest, language);
    if (!answer.success) return 'refused';

    const registered = answer.registered === true;
    const isShared = registered && (answer.registeredUsers?.registeredUsersCount ?? 0) > 1;
    if (!registered || isShared) {
      const emailList = (isShared && answer.registeredUsers?.registeredAddresses) || [];
      return { phone, verificationCode: code, verificationToken, emailList, registered };
    }

    const registration = await attempt(
      () => setUserObject({ email: email || null, phoneNumber: phone, validateRequest }, signal),
      signInReport(t, REGISTRATION_FAILED, 'wrong_verification'),
      () => !signal.aborted,
    );
    return registration.isDone && !registration.answer ? 'refused' : 'settled';
  }

  const state = useCodeScreen({
    send: () => resendCode(channel, verificationToken, language),
    check,
    onAccepted: (outcome) => outcome !== 'settled' && push('EmailList', outcome),
    hidesKeyboard: true,
  });

  return <CodeScreen state={state} channel={channel} address={email || parsePhoneNumber(phone)} />;
}
