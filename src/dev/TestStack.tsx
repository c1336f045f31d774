import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  type ComponentType,
  createContext,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  use,
  useState,
} from 'react';
import { useActiveAccount, useAppConfig, useAuth } from '@/common/contexts';
import { type RouteMap, Stack, stackScreens } from '@/common/navigation';
import { SignedInProviders } from '../providers/SignedInProviders';

export type TestStackProps = {
  routeMaps?: RouteMap[];
  /** What the screens' own stack would give them. */
  screenOptions?: StackNavigationOptions;
  /** A provider that the screens need above their navigator. */
  wrapper?: ComponentType<PropsWithChildren>;
  /** Renders while the user's account and project are still loading. */
  whileLoading?: boolean;
  /** The first screen, to which the others go back. It stands for the tabs and has their route name, "app". */
  children?: ReactNode;
};

const StartContext = createContext<ReactNode>(null);
const StartScreen = () => use(StartContext);
const StartRouteMap = { app: { screen: StartScreen, navigationOptions: { headerShown: false } } } satisfies RouteMap;

/** Any screens in one stack, in place of the app's navigators and under the same providers. */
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

/** In the app the home screen comes first, so the other screens can count on the account and the project. */
function AfterProject({ children }: { children: ReactNode }) {
  const account = useActiveAccount();
  const project = useAppConfig();
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!hasLoaded && !account.loading && !(account.data?.projectId && project.loading)) setHasLoaded(true);
  return hasLoaded && children;
}
