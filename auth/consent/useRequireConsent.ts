import { useCallback, useMemo } from 'react';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { requireConsentRoute } from '../routes';
import type { ConsentFormEntry, ConsentResult } from './consentForm';

/** Opens the consent screen. If the user dismisses it, the promise never settles and `onCancel` is called instead. */
export function useRequireConsent() {
  const navigation = useScreenNavigation();
  const requireConsent = useCallback(
    (forms: ConsentFormEntry[], declineWarning: string, cancellable = false, onCancel?: () => void) =>
      new Promise<ConsentResult>((resolve) => {
        // Push rather than navigate, so that an earlier request that is still open keeps its own screen.
        navigation.dispatch(pushAction(...requireConsentRoute(forms, declineWarning, resolve, cancellable, onCancel)));
      }),
    [navigation],
  );
  return useMemo(() => ({ requireConsent }), [requireConsent]);
}
