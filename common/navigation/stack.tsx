import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentProps, type ComponentType, type ReactNode, use } from 'react';
import { ScreenOpenings } from '@/graphql/screenOpenings';
import { ScreenFocus } from '@/platform/views/screenFocus';
import { modalTransition, screenTransition } from '@/platform/views/screenTransitions';
import type { Routes } from './routeTypes';
import type { ScreenProps } from './screenProps';
import { useOpenings } from './useOpenings';

type RouteEntry<Params extends object = object> = {
  screen: ComponentType<ScreenProps<Params>>;
  initialParams?: Partial<Params>;
  navigationOptions?: StackNavigationOptions | ((props: ScreenProps<Params>) => StackNavigationOptions);
  /** Without it, a link to this screen from another tab only changes the parameters of one that is already shown. */
  getId?: (route: { params?: Partial<Params> }) => string | undefined;
};

/** Screens and their headers by route name. Declare one with `satisfies RouteMap`, so that it keeps its names. */
export type RouteMap<AllRoutes = Routes> = { [Name in keyof AllRoutes]?: RouteEntry<NonNullable<AllRoutes[Name]>> };

const { Navigator, Group, Screen } = createStackNavigator();

function StackNavigator({ screenOptions, ...props }: ComponentProps<typeof Navigator>) {
  return (
    <Navigator
      {...props}
      screenOptions={(screen) => ({
        ...screenTransition,
        ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
      })}
    />
  );
}

/** Serves every stack of the app. It has no `Screen`: screens come from route maps, through `stackScreens`. */
export const Stack = { Navigator: StackNavigator, Group };

/** The options of a `Stack.Group` whose screens rise from below. */
export const modal = { presentation: 'modal', ...modalTransition } satisfies StackNavigationOptions;

/**
 * The named screens of a map, or all of them, as children of a `Stack.Navigator`. Options that the stack decides, such
 * as the brand's, go on a `Stack.Group` around them.
 */
export function stackScreens<Screens extends RouteMap<AllRoutes>, AllRoutes = Routes>(
  map: Screens,
  names?: (keyof Screens & string)[],
) {
  const entries: Partial<Record<string, RouteEntry>> = map;
  const screens = (names ?? Object.keys(map)).map((name) => {
    const entry = entries[name];
    return (
      entry && (
        <Screen
          key={name}
          name={name}
          component={entry.screen}
          initialParams={entry.initialParams}
          options={entry.navigationOptions}
          getId={entry.getId}
          layout={screenLayout}
        />
      )
    );
  });
  return <Group screenOptions={fixedHeight}>{screens}</Group>;
}

/**
 * In a browser, a screen that fills the window would otherwise grow with its content and expect the page to scroll. The
 * page never does, so the screen's lists couldn't scroll and its footer would be cut off.
 */
const fixedHeight = { cardStyle: { flex: 1 } };

type LayoutProps = { route: { params?: object }; children: ReactNode };

const screenLayout = ({ route, children }: LayoutProps) => (
  <>
    <FocusWhenShown />
    <Reopenable route={route}>{children}</Reopenable>
  </>
);

const Reopenable = ({ route, children }: LayoutProps) => (
  <ScreenOpenings value={use(ScreenOpenings) + useOpenings(true, route.params)}>{children}</ScreenOpenings>
);

const FocusWhenShown = () => <ScreenFocus isFocused={useIsFocused()} />;

/** Lets a feature define a group of screens, which a navigator of a higher layer adds to its stack. */
export const createStackBuilder = (build: (stack: typeof Stack) => ReactNode) => build;
