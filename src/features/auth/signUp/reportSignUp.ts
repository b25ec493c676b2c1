/*
 * Reports a new account to analytics, and then to the attribution and push services.
 */
import { trackAttribution } from '@/core/analytics';
import { analytics } from '@/platform/analytics';
import { pushPlatform } from '@/platform/pushPlatform';

/** Never rejects, because the account exists even if reporting it fails. */
export async function reportSignUp(email: string): Promise<void> {
  const warn = (error: unknown) => console.warn('Failed to report the sign-up:', error);
  const tellOthers = async () => {
    trackAttribution('sign_up');
    await pushPlatform.sendDeviceEvent('register_event', { email });
  };

  await analytics.logEvent('sign_up').catch(warn);
  // Not awaited, so these reports do not hold up the caller. Because `tellOthers` is async, even a
  // synchronous throw in it reaches `warn`.
  tellOthers().catch(warn);
}
