import { useEffect, useRef } from 'react';
import { authManager } from '@/platform/services/authentication';

/** Cancels a form's sign-in when the user leaves: the next person at the device must not end up in that account. */
export function useCancelSignInOnLeave(isSigningIn: boolean) {
  const isPending = useRef(isSigningIn);
  useEffect(() => {
    isPending.current = isSigningIn;
  }, [isSigningIn]);
  useEffect(
    () => () => {
      if (isPending.current) authManager.cancelSignIn();
    },
    [],
  );
}
