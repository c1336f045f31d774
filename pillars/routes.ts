import type { NoParams } from '@/common/navigation';

/** The day to show; today when absent. */
export type PillarParams = { referenceDate?: Date };

export const fastingPillarRouteName = 'pillars/FastingPillar';
export const fastingPillarRoute = (params: PillarParams = {}) => [fastingPillarRouteName, params] as const;

export const sleepPillarRouteName = 'pillars/SleepPillar';
export const sleepPillarRoute = (params: PillarParams = {}) => [sleepPillarRouteName, params] as const;

export const nutritionPillarRouteName = 'pillars/NutritionPillar';
export const nutritionPillarRoute = (params: PillarParams = {}) => [nutritionPillarRouteName, params] as const;

export const mindfulPillarRouteName = 'pillars/MindfulPillar';
export const mindfulPillarRoute = (params: PillarParams = {}) => [mindfulPillarRouteName, params] as const;

export const activityPillarRouteName = 'pillars/ActivityPillar';
export const activityPillarRoute = (params: PillarParams = {}) => [activityPillarRouteName, params] as const;

/** The settings for connected devices. */
export const wearablesRouteName = 'profile/settings/wearables';
export const wearablesRoute = () => [wearablesRouteName, {}] as const;

type PillarRoutes = {
  [wearablesRouteName]: NoParams;
  [fastingPillarRouteName]: PillarParams;
  [sleepPillarRouteName]: PillarParams;
  [nutritionPillarRouteName]: PillarParams;
  [mindfulPillarRouteName]: PillarParams;
  [activityPillarRouteName]: PillarParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PillarRoutes {}
  }
}
