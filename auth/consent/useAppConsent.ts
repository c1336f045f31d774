import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/common/contexts';
import { consentCheck } from './consentCheck';
import { usePreSignUpConsentDirectives } from './preSignUpConsent';
import { useRequireConsent } from './useRequireConsent';

/**
 * Looks for new versions of the app's own agreements while the calling component is shown, until none is due, and has
 * the user accept them. Who declines is signed out.
 */
export function useAppConsent(userId: string, interval = 60_000) {
  const { logOut } = useAuth();
  const { requireConsent } = useRequireConsent();
  const preSignUp = usePreSignUpConsentDirectives();
  const start = useEffectEvent(() => consentCheck({ userId, preSignUp, requireConsent, logOut, interval }));
  useEffect(() => start(), []);
}
