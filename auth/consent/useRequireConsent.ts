import { useCallback, useMemo } from 'react';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { requireConsentRoute } from '../routes';
import type { ConsentFormEntry, ConsentResult } from './consentForm';

/** The way to ask for consent. When the user dismisses the screen, the result never comes; `onCancel` tells. */
export function useRequireConsent() {
  const navigation = useScreenNavigation();
  const requireConsent = useCallback(
    (forms: ConsentFormEntry[], declineWarning: string, cancellable = false, onCancel?: () => void) =>
      new Promise<ConsentResult>((resolve) => {
        // Pushed, so that a request that is still open keeps its own screen.
        navigation.dispatch(pushAction(...requireConsentRoute(forms, declineWarning, resolve, cancellable, onCancel)));
      }),
    [navigation],
  );
  return useMemo(() => ({ requireConsent }), [requireConsent]);
}
