import { useState } from 'react';
import { useAuth, usePerformLogout } from '@/entities/session';
import { openSignIn, rememberPlace } from '@/navigation/routes';

/** Signs the player out and opens the sign-in for his other account. */
export function useKycDuplicateLogin() {
  const performLogout = usePerformLogout();
  const [pending, setPending] = useState(false);
  const login = async () => {
    const mayMove = rememberPlace();
    setPending(true);
    await performLogout();
    setPending(false);
    if (!useAuth.getState().isAuth && mayMove()) openSignIn();
  };
  return { login, pending };
}
