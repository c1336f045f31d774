import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/common/contexts';
import { consentCheck } from './consentCheck';
import { usePreSignUpConsentDirectives } from './preSignUpConsent';
import { useRequireConsent } from './useRequireConsent';

/**
 * Polls for new versions of the app's agreements while the component is mounted, until none is due, and prompts the
 * user to accept them. Declining signs the user out.
 */
export function useAppConsent(userId: string, interval = 60_000) {
  const { logOut } = useAuth();
  const { requireConsent } = useRequireConsent();
  const preSignUp = usePreSignUpConsentDirectives();
  const start = useEffectEvent(() => consentCheck({ userId, preSignUp, requireConsent, logOut, interval }));
  useEffect(() => start(), []);
}
