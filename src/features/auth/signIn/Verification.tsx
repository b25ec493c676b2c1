/*
 * Takes the code that completes a password sign-in and exchanges it, together with the token from
 * the first step, for an answer that `completeSignIn` can use. The code goes to the phone if a
 * number was passed, or else by e-mail, and only with a number can the user switch between the
 * two.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { confirmWrite } from '@/core/requests';
import { CodeScreen } from '../code/CodeScreen';
import { type Channel, emailChannel, phoneChannel } from '../code/channels';
import { useCodeScreen } from '../code/useCodeScreen';
import { completeSignIn } from '../completeSignIn';
import { OrDivider } from '../layout/OrDivider';
import { TextLink } from '../layout/TextLink';
import { sendVerificationCode, verifySecondStep } from './api';

/** The second step of signing in with a password. */
export function Verification() {
  const { email, phone, verificationToken } = useScreenParams('Verification');
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();
  const [channel, setChannel] = useState<Channel>(phone ? phoneChannel : emailChannel);
  const otherChannel = channel === phoneChannel ? emailChannel : phoneChannel;

  const state = useCodeScreen({
    send: () => sendVerificationCode(verificationToken, channel, language),
    async check(code, signal) {
      const answer = await confirmWrite(verifySecondStep(verificationToken, code, language));
      // An answer without an access token is returned as a refusal, while a failed request leaves
      // `check` by throwing.
      if (!answer.accessToken) return 'refused';
      return completeSignIn(answer, { setUser, signal, success: 'Verification successful' });
    },
  });

  // Gives the effect the latest `sendQuietly`, whose `send` uses the current channel, without
  // making it a dependency. Otherwise a render that creates a new function could send another
  // code.
  const sendQuietly = useEffectEvent(state.sendQuietly);
  // Also runs on mount, so opening the screen requests the first code.
  useEffect(() => sendQuietly(), [channel]);

  function onSwitchType() {
    state.withdraw();
    setChannel(otherChannel);
  }

  return (
    <CodeScreen
      state={state}
      channel={channel}
      address={phone && channel === phoneChannel ? phone : email}
      footer={
        phone && (
          <>
            <OrDivider />
            <TextLink onPress={onSwitchType}>{t.locale[otherChannel.switchText]}</TextLink>
          </>
        )
      }
    />
  );
}
