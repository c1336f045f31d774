import { createContext, Fragment, type ReactNode, use, useState } from 'react';
import { useActiveAccount, useAppConfig, useAuth } from '@/common/contexts';
import { type RouteMap, Stack, type StackSetup, stackScreens } from '@/common/navigation';
import { SignedInProviders } from '../providers/SignedInProviders';

export type TestStackProps = StackSetup & {
  /** Renders while the user's account and project are still loading. */
  whileLoading?: boolean;
  /** The first screen, which the others go back to. It replaces the tabs and has their route name, "app". */
  children?: ReactNode;
};

const StartContext = createContext<ReactNode>(null);
const StartScreen = () => use(StartContext);
const StartRouteMap = { app: { screen: StartScreen, navigationOptions: { headerShown: false } } } satisfies RouteMap;

/** Renders any screens in a single stack instead of the app's navigators, under the same providers. */
export function TestStack(props: TestStackProps) {
  const { routeMaps = [], screenOptions, wrapper: Wrapper = Fragment, whileLoading, children } = props;
  const { loading, isLoggedIn } = useAuth();
  const stack = (
    <StartContext value={children}>
      <Wrapper>
        <Stack.Navigator screenOptions={screenOptions}>
          {stackScreens(Object.assign({}, StartRouteMap, ...routeMaps))}
        </Stack.Navigator>
      </Wrapper>
    </StartContext>
  );
  if (loading) return null;
  if (!isLoggedIn) return stack;
  return <SignedInProviders>{whileLoading ? stack : <AfterProject>{stack}</AfterProject>}</SignedInProviders>;
}

/** Waits for the account and project. In the app the home screen loads first, so other screens rely on them. */
function AfterProject({ children }: { children: ReactNode }) {
  const account = useActiveAccount();
  const project = useAppConfig();
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!hasLoaded && !account.loading && !(account.data?.projectId && project.loading)) setHasLoaded(true);
  return hasLoaded && children;
}
