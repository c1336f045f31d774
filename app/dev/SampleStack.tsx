import { type ReactNode, useEffect } from 'react';
import { useAuth } from '@/common/contexts';
import { type ScreenSamples, useScreenNavigation } from '@/common/navigation';
import { KWError, presentKWError } from '@/core/errors';
import { RootNavigator } from '../navigation/RootNavigator';
import { TestStack } from './TestStack';

type Props = {
  sample: ScreenSamples[string] | undefined;
  /** The first screen of the stack, so that the sample has somewhere to go back to. */
  children: ReactNode;
};

/** Opens a sample screen under the app's providers, after the app's own sign-in: no password is built in. */
export function SampleStack({ sample, children }: Props) {
  const { isLoggedIn } = useAuth();
  if (!isLoggedIn) return <RootNavigator />;
  return (
    <TestStack {...sample}>
      <FirstScreen sample={sample}>{children}</FirstScreen>
    </TestStack>
  );
}

function FirstScreen({ sample, children }: Props) {
  const navigation = useScreenNavigation();
  useEffect(() => {
    if (!sample) return;
    const { route } = sample;
    Promise.resolve(typeof route === 'function' ? route() : route).then(
      (resolved) => navigation.navigate(...resolved),
      (failure) => presentKWError(new KWError(failure)),
    );
  }, [navigation, sample]);
  return children;
}
