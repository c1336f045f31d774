import { lazy, Suspense, useEffect } from 'react';
import { ActivityIndicatorView } from '@/common/brand';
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the two is a reason to read the session again
  useEffect(() => {
    authorizer.resumeSession().catch((error) => errorClient.notify(error));
  }, [authorizer, loading, hasConnection]);

  const waiting = (
    <ActivityIndicatorView
      message={t('9214ee39011ef0b425792af9ef09b687', { defaultValue: 'Waiting for authorization' })}
    />
  );
  if (loading) return waiting;
  if (!isLoggedIn) return <SignedOutStack />;
  return (
    <Suspense fallback={waiting}>
      <SignedInApp />
    </Suspense>
  );
}
