export const wearablesRouteName = 'Wearables';
export type WearablesParams = {
  /** Shows only the integrations of this kind. */
  ehrType?: string;
};
export const wearablesRoute = (params: WearablesParams = {}) => [wearablesRouteName, params] as const;

type WearablesRoutes = { [wearablesRouteName]: WearablesParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends WearablesRoutes {}
  }
}
