/**
 * Defines the route's name and parameters, and declares them globally so that React Navigation can
 * type-check them.
 */
export const syncDataRouteName = 'Wearables';
export type WearablesParams = {
  /** Shows only the integrations of this kind. */
  ehrType?: string;
};
/**
 * A tuple, to be spread into `navigate`.
 */
export const syncDataRoute = (params: WearablesParams = {}) => [syncDataRouteName, params] as const;

type WearablesRoutes = { [syncDataRouteName]: WearablesParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends WearablesRoutes {}
  }
}
