import { useEffect } from 'react';
import { settings } from '@/core/settings';
import { attribution } from '@/platform/attribution';
import { googleSignIn } from '@/platform/googleSignIn';

export function useOutsideServices(): void {
  useEffect(() => {
    attribution.start(settings.attributionToken);
    googleSignIn.configure({ webClientId: settings.googleWebClientId, iosClientId: settings.googleIosClientId });
    return () => attribution.stop();
  }, []);
}
