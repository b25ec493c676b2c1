import { useEffect } from 'react';
import { useUserContext } from '@/contexts';
import { onRefreshRefused } from '@/core/http';
import { signOut } from '@/services/signOut';

export function useSignOutOnRefusedRefresh(): void {
  const { isLogin } = useUserContext();

  useEffect(() => (isLogin ? onRefreshRefused(() => void signOut()) : undefined), [isLogin]);
}
