import { useTheme } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAuth, useHasConnection } from '@/common/contexts';
import { ActivityIndicatorView } from '@/common/loading';
import { lazyScreen } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { ConnectionError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/shared';
import { onForeground } from '@/platform/device/appState';
import { SignedOutStack } from './SignedOutStack';

const Waiting = () => (
  <ActivityIndicatorView
    message={t('9214ee39011ef0b425792af9ef09b687', { defaultValue: 'Waiting for authorization' })}
  />
);

/** Somebody who is signed out needs nothing of it. */
export const SignedInApp = lazyScreen(() => import('./SignedInApp'), Waiting);

export function RootNavigator() {
  const { loading, isLoggedIn } = useAuth();
  const { hasConnection } = useHasConnection();
  const authorizer = useAuthorizer();
  /** How many tries are on their way; undefined before the first. */
  const [tries, setTries] = useState<number>();

  const resume = useCallback(async () => {
    setTries((before = 0) => before + 1);
    await authorizer.resumeSession().catch(errorClient.notify);
    setTries((before = 1) => before - 1);
  }, [authorizer]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the two is a reason to read the session again
  useEffect(() => void resume(), [resume, loading, hasConnection]);
  useEffect(() => (loading ? onForeground(resume) : undefined), [resume, loading]);

  // All tries were in vain: nobody could say whether the session still holds.
  if (loading && tries === 0)
    return (
      <Backdrop>
        <LoadFailure error={new ConnectionError()} onRetry={resume} />
      </Backdrop>
    );
  if (loading)
    return (
      <Backdrop>
        <Waiting />
      </Backdrop>
    );
  if (!isLoggedIn) return <SignedOutStack />;
  return (
    <Backdrop>
      <SignedInApp />
    </Backdrop>
  );
}

/** The colour of all screens, where there is no screen yet. */
const Backdrop = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, backgroundColor: useTheme().colors.background }}>{children}</View>
);
