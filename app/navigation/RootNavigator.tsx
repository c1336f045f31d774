import { useTheme } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useAuth, useHasConnection } from '@/common/contexts';
import { ActivityIndicatorView } from '@/common/loading';
import { lazyScreen } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { ConnectionError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/session';
import { onForeground } from '@/platform/device/appState';
import { SignedOutStack } from './SignedOutStack';

const Waiting = () => <ActivityIndicatorView message={t('Waiting for authorization')} />;

/** Lazy-loaded, because a signed-out user needs none of this code. */
export const SignedInApp = lazyScreen(() => import('./SignedInApp'), Waiting);

export function RootNavigator() {
  const { loading, isLoggedIn } = useAuth();
  const { hasConnection } = useHasConnection();
  const authorizer = useAuthorizer();
  /** The number of attempts in flight. Undefined before the first. */
  const [tries, setTries] = useState<number>();

  const resume = useCallback(async () => {
    setTries((before = 0) => before + 1);
    await authorizer.resumeSession().catch(errorClient.notify);
    setTries((before = 1) => before - 1);
  }, [authorizer]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: read the session again when `loading` or `hasConnection` changes
  useEffect(() => void resume(), [resume, loading, hasConnection]);
  useEffect(() => (loading ? onForeground(resume) : undefined), [resume, loading]);

  // The same element each time, so that the screens don't render again when an attempt starts or ends.
  const stack = useMemo(() => (isLoggedIn ? <SignedInApp /> : <SignedOutStack />), [isLoggedIn]);

  // All attempts have finished and the session's state is still unknown.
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
  return (
    <Backdrop>
      <AfterLastStack key={String(isLoggedIn)}>{stack}</AfterLastStack>
    </Backdrop>
  );
}

/**
 * Mounts the new stack a tick after the last one has unmounted. Until then the navigation container still has the old
 * stack's state, and the new stack would restore those of its screens that it has as well. The next user would see the
 * last user's consent screen, and couldn't close it.
 */
function AfterLastStack({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true));
    return () => clearTimeout(timer);
  }, []);
  return isDue && children;
}

/** The screens' background colour, for when no screen is mounted yet. */
const Backdrop = ({ children }: { children: ReactNode }) => (
  <View role="main" style={{ flex: 1, backgroundColor: useTheme().colors.background }}>
    {children}
  </View>
);
