import { lazy, Suspense, useCallback, useEffect, useState } from 'react';
import { ActivityIndicatorView, LoadFailure } from '@/common/brand';
import { useAuth, useHasConnection } from '@/common/contexts';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/shared';
import { SignedOutStack } from './SignedOutStack';

/** Loaded on sign-in: somebody who is signed out needs nothing of it. */
const SignedInApp = lazy(() => import('./SignedInApp'));

export function RootNavigator() {
  const { loading, isLoggedIn } = useAuth();
  const { hasConnection } = useHasConnection();
  const authorizer = useAuthorizer();
  const [isResuming, setIsResuming] = useState(true);

  const resume = useCallback(async () => {
    setIsResuming(true);
    await authorizer.resumeSession().catch((error) => errorClient.notify(error));
    setIsResuming(false);
  }, [authorizer]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the two is a reason to read the session again
  useEffect(() => void resume(), [resume, loading, hasConnection]);

  const waiting = (
    <ActivityIndicatorView
      message={t('9214ee39011ef0b425792af9ef09b687', { defaultValue: 'Waiting for authorization' })}
    />
  );
  // All tries were in vain: nobody could say whether the session still holds.
  if (loading && !isResuming) return <LoadFailure error={new Error('Network Error')} onRetry={resume} />;
  if (loading) return waiting;
  if (!isLoggedIn) return <SignedOutStack />;
  return (
    <Suspense fallback={waiting}>
      <SignedInApp />
    </Suspense>
  );
}
