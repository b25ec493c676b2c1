import { View } from '@/components';
import { useLanguageContext } from '@/contexts';
import { restartFlow } from '@/core/navigation';
import { Languages } from '@/locales';
import { LegalNotice } from '../consent/LegalNotice';
import { loginStyles } from '../layout/loginStyles';
import { type LoginType, rememberLoginType } from '../loginType';
import { SocialCard } from './SocialCard';
import { type SignInAttempt, useProviderSignIn } from './useProviderSignIn';

const googleLogo: number = require('@/assets/images/googleLogo.png');

interface SSOLoginProps {
  attempt: SignInAttempt;
  /**
   * The mode of the sign-in form on the same screen. On a screen without that form, the first card opens the phone
   * sign-in.
   */
  loginType?: LoginType;
  setLoginType?: (loginType: LoginType) => void;
}

/** The cards for the other ways of signing in. */
export function SSOLogin({ attempt, loginType, setLoginType }: SSOLoginProps) {
  const { t, language } = useLanguageContext();
  const { onGoogleLogin, handleAppleLogin } = useProviderSignIn(attempt);
  const offered = loginType === 'phone' ? 'email' : 'phone';
  const continueWith = (provider: string) =>
    language.value === Languages.Tr ? `${provider} ${t.locale.rg_enter}` : `${t.locale.rg_enter} ${provider}`;

  async function switchMode() {
    setLoginType?.(offered);
    await rememberLoginType(offered);
    if (!loginType) restartFlow('Login', { loginType: offered });
  }

  return (
    <View style={loginStyles.socialCards}>
      <SocialCard
        iconName={offered === 'phone' ? 'phone' : 'envelope'}
        text={offered === 'phone' ? t.locale.rg_enter_phone : t.locale.rg_enter_email}
        isDisabled={attempt.isBusy}
        onPress={switchMode}
      />
      <SocialCard
        image={googleLogo}
        text={continueWith('Google')}
        isLoading={attempt.isRunning('google')}
        isDisabled={attempt.isBusy}
        onPress={onGoogleLogin}
      />
      <SocialCard
        iconName="apple"
        text={continueWith('Apple')}
        isLoading={attempt.isRunning('apple')}
        isDisabled={attempt.isBusy}
        onPress={handleAppleLogin}
      />
      <LegalNotice />
    </View>
  );
}
