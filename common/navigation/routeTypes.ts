/** Every route with its parameters. Each `routes.ts` adds its own to `RootParamList`. */
export type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

export type RouteName = keyof Routes;

/** What a route function returns, ready to be spread into `navigate`, `push` or `replace`. */
export type RouteTuple = {
  [Name in RouteName]: undefined extends Routes[Name]
    ? readonly [name: Name, params?: Routes[Name]]
    : readonly [name: Name, params: Routes[Name]];
}[RouteName];

export type NoParams = Record<string, never> | undefined;

/** The parameters of a route that is itself a navigator: the screen to show within it. */
export type NavigatorParams =
  { [Name in RouteName]: { screen: Name; params?: Routes[Name]; initial?: boolean } }[RouteName] | undefined;
