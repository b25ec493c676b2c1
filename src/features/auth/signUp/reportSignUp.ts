import { trackAttribution } from '@/core/analytics';
import { analytics } from '@/platform/analytics';
import { pushPlatform } from '@/platform/pushPlatform';

/** Never fails: the account exists whether or not the platforms hear of it. */
export async function reportSignUp(email: string): Promise<void> {
  const warn = (error: unknown) => console.warn('Failed to report the sign-up:', error);
  const tellOthers = async () => {
    trackAttribution('sign_up');
    await pushPlatform.sendDeviceEvent('register_event', { email });
  };

  await analytics.logEvent('sign_up').catch(warn);
  tellOthers().catch(warn);
}
