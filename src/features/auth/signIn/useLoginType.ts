import { useEffect, useState } from 'react';
import { useUserContext } from '@/contexts';
import { endpoints } from '@/core/endpoints';
import { onResponse } from '@/core/http';
import { type LoginType, recallLoginType } from '../loginType';

const LOCKED = 423;
const CODE_ENDPOINTS: string[] = [
  endpoints.auth.sendVerificationCode,
  endpoints.auth.sendCode,
  endpoints.auth.sendCodeForMobile,
];

/**
 * The sign-in form's mode: the requested one, or else the remembered one. It changes to e-mail when the service refuses
 * to send more codes.
 */
export function useLoginType(requested: LoginType | undefined) {
  const { isLogin } = useUserContext();
  const [opening] = useState({ requested, isLogin });
  const [chosen, setChosen] = useState(requested);

  useEffect(() => {
    if (!opening.requested) void recallLoginType().then((stored) => setChosen((current) => current ?? stored));
    if (opening.isLogin) return;
    // Listens to all responses, because the screens above this one ask for codes too.
    return onResponse(({ url, status }) => {
      if (status === LOCKED && CODE_ENDPOINTS.includes(url)) setChosen('email');
    });
  }, [opening]);

  return [chosen ?? 'phone', setChosen] as const;
}
