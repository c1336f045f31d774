import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import { t } from '@/core/i18n';
import { isAuthorizedObservable$ } from '@/core/store';
import { hasSession } from '../session/session';
import { getAppConsentProjects } from './agreements';
import { type ConsentForm, ConsentResult } from './consentForm';
import { useRequireConsent } from './useRequireConsent';

type Consent = { projectId: string; form: ConsentForm };

export type PreSignUpConsent = {
  hasPreSignUpConsentDirectives: boolean;
  recordPreSignUpDirective: (consent: Consent) => void;
  /** Whether this exact version was accepted. */
  hasPreSignUpConsentDirective: (consent: Consent) => boolean;
  resetPreSignInConsentCache: () => void;
};

const PreSignUpConsentContext = createContext<PreSignUpConsent>({
  hasPreSignUpConsentDirectives: false,
  recordPreSignUpDirective() {},
  hasPreSignUpConsentDirective: () => false,
  resetPreSignInConsentCache() {},
});

/** Remembers the agreements accepted before sign-up, when there is no account to record them in yet. */
export function PreSignUpConsentProvider({ children }: { children: ReactNode }) {
  const [versions, setVersions] = useState<ReadonlyMap<string, string | undefined>>(new Map());
  const reset = useCallback(() => setVersions((known) => (known.size ? new Map() : known)), []);
  // What the server has failed to record must not count for the next user.
  useEffect(() => {
    const subscription = isAuthorizedObservable$.subscribe((isAuthorized) => isAuthorized || reset());
    return () => subscription.unsubscribe();
  }, [reset]);
  const value = useMemo<PreSignUpConsent>(
    () => ({
      hasPreSignUpConsentDirectives: versions.size > 0,
      recordPreSignUpDirective: ({ projectId, form }) =>
        setVersions((known) => new Map(known).set(projectId, form.version)),
      hasPreSignUpConsentDirective: ({ projectId, form }) =>
        versions.has(projectId) && versions.get(projectId) === form.version,
      resetPreSignInConsentCache: reset,
    }),
    [versions, reset],
  );
  return <PreSignUpConsentContext value={value}>{children}</PreSignUpConsentContext>;
}

export const usePreSignUpConsentDirectives = () => useContext(PreSignUpConsentContext);

export const declineWarning = () => t("You will not be able to use Norvale's apps if you decline this agreement");

/**
 * For the screen with which a sign-up starts: prompts for those of the app's agreements that haven't been accepted yet.
 * Leaving that screen without signing in gives up the sign-up. What was accepted is forgotten then, because it would
 * count for whoever signs in next.
 */
export function usePreSignUpConsent() {
  const { hasPreSignUpConsentDirective, recordPreSignUpDirective, resetPreSignInConsentCache } =
    usePreSignUpConsentDirectives();
  const leave = useEffectEvent(() => {
    if (!hasSession()) resetPreSignInConsentCache();
  });
  useEffect(() => () => leave(), []);
  const { requireConsent } = useRequireConsent();
  const requirePreSignUpConsent = useCallback(async () => {
    const projects = (await getAppConsentProjects()).filter((project) => !hasPreSignUpConsentDirective(project));
    if (!projects.length) return ConsentResult.Accepted;
    const entries = projects.map((project) => ({
      form: project.form,
      onAccept: () => recordPreSignUpDirective(project),
    }));
    return requireConsent(entries, declineWarning());
  }, [hasPreSignUpConsentDirective, recordPreSignUpDirective, requireConsent]);
  return { requirePreSignUpConsent };
}
