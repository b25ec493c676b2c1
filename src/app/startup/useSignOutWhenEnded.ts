import { useEffect } from 'react';
import { onSignInEnded } from '@/core/http';
import { signOut } from '@/services/signOut';

/** Also before the user's record is there: the push platform still knows the device as theirs from the last launch. */
export function useSignOutWhenEnded(): void {
  useEffect(() => onSignInEnded(() => void signOut()), []);
}
