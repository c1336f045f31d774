import { useEffect } from 'react';
import { useAuth } from '@/common/contexts';
import { type ScreenSamples, useScreenNavigation } from '@/common/navigation';
import { KWError, presentKWError } from '@/core/errors';
import { registerRoot } from '@/platform/startup/registerRoot';
import { AppRoot } from '../AppRoot';
import { RootNavigator } from '../navigation/RootNavigator';
import { LinkList } from './LinkList';
import { pageStyles } from './pageStyles';
import { TestStack } from './TestStack';

const files = require.context<{ default: ScreenSamples }>('../..', true, /^\.\/(?!node_modules).*\.screens\.tsx?$/);

const samples = files.keys().flatMap((file) => {
  const group = file.replace(/.*\/|\.screens\.tsx?$/g, '');
  return Object.entries(files(file).default).map(([title, sample]) => {
    const href = `/screens/${group}/${title.toLowerCase().replaceAll(/\W+/g, '-')}`;
    return { group, title, href, sample };
  });
});

const chosen = samples.find(({ href }) => href === location.pathname)?.sample;

/** The first screen of the stack, so that the chosen one has somewhere to go back to. */
function ScreenList() {
  const navigation = useScreenNavigation();
  useEffect(() => {
    if (!chosen) return;
    const { route } = chosen;
    Promise.resolve(typeof route === 'function' ? route() : route).then(
      (resolved) => navigation.navigate(...resolved),
      (failure) => presentKWError(new KWError(failure)),
    );
  }, [navigation]);
  return (
    <main style={pageStyles.page}>
      <h1 style={pageStyles.title}>All screens</h1>
      <LinkList links={samples} />
    </main>
  );
}

/** No password is built in, so the app's own sign-in comes first. The tab then keeps the session. */
function Screens() {
  const { isLoggedIn } = useAuth();
  if (!isLoggedIn) return <RootNavigator />;
  return (
    <TestStack {...chosen}>
      <ScreenList />
    </TestStack>
  );
}

/** Starts the list of screens instead of the app. */
export function startScreens() {
  registerRoot('quorid', () => (
    <AppRoot>
      <Screens />
    </AppRoot>
  ));
}
