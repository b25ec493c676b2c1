import { useEffect, useEffectEvent, useState } from 'react';
import { useUserContext } from '@/contexts';
import { type AuthTokenRecord, getStoredTokens } from '@/core/http';
import type { PageAddress } from './pageAddresses';

/**
 * Builds a page's address only when the page opens or `page` changes. A new address at any other time would reload the
 * page while it is in use.
 */
export function usePageAddress(
  isVisible: boolean,
  build: (tokens: AuthTokenRecord | null) => PageAddress | undefined,
  page?: string | null,
) {
  const { isLogin } = useUserContext();
  const [address, setAddress] = useState<PageAddress>();
  const readAddress = useEffectEvent(async () => build(isLogin ? await getStoredTokens() : null));

  useEffect(() => {
    if (!isVisible) return;
    let isOpen = true;
    void readAddress().then((built) => isOpen && setAddress(built));
    return () => {
      isOpen = false;
      setAddress(undefined);
    };
  }, [isVisible, page]);

  return address;
}
