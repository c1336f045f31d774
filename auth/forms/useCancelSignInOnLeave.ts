import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { authManager } from '@/platform/services/authentication';

/** Cancels a form's sign-in when the user leaves: the next person at the device must not end up in that account. */
export function useCancelSignInOnLeave(isSigningIn: boolean) {
  const isPending = useRef(isSigningIn);
  useEffect(() => {
    isPending.current = isSigningIn;
  }, [isSigningIn]);
  // Not on unmount: by the end of the screen's transition, another sign-in may have started.
  useFocusEffect(
    useCallback(
      () => () => {
        if (isPending.current) authManager.cancelSignIn();
      },
      [],
    ),
  );
}
