import { defaultHeaderOptions } from '@/common/headers';
import { lazyScreen, type RouteMap } from '@/common/navigation';
import { t } from '@/core/i18n';
import { editNavigationOptions } from './entries/editHeader';
import {
  activityPillarRouteName,
  editActivityRouteName,
  editMindfulRouteName,
  editNutritionRouteName,
  guidedMeditationsScreenRouteName,
  mindfulPillarRouteName,
  nutritionPillarRouteName,
} from './routes';

const header = (title: string) => ({ ...defaultHeaderOptions, headerShown: true, title });

export const GuidedMeditationsScreenRouteMap = {
  [guidedMeditationsScreenRouteName]: {
    screen: lazyScreen(() => import('./meditations/GuidedMeditationsScreen')),
    navigationOptions: () => header(t('44be2a3f9cfc36a438b08e20c04edab4', { defaultValue: 'Mindfulness' })),
  },
} satisfies RouteMap;

export const ActivityPillarRouteMap = {
  [activityPillarRouteName]: {
    screen: lazyScreen(() => import('./activity/ActivityPillarScreen')),
    navigationOptions: () => header(t('ecfc2dffe568c10a67dbc6d3724cfde2', { defaultValue: 'Activity' })),
  },
} satisfies RouteMap;

export const EditActivityScreenRouteMap = {
  [editActivityRouteName]: {
    screen: lazyScreen(() => import('./activity/EditActivityScreen')),
    navigationOptions: editNavigationOptions(() =>
      t('de496de93e4a1b3522279ed389efa5e5', { defaultValue: 'Edit Activity' }),
    ),
  },
} satisfies RouteMap;

export const MindfulPillarRouteMap = {
  [mindfulPillarRouteName]: {
    screen: lazyScreen(() => import('./mindful/MindfulPillarScreen')),
    navigationOptions: () => header(t('44be2a3f9cfc36a438b08e20c04edab4', { defaultValue: 'Mindfulness' })),
  },
} satisfies RouteMap;

export const EditMindfulScreenRouteMap = {
  [editMindfulRouteName]: {
    screen: lazyScreen(() => import('./mindful/EditMindfulScreen')),
    navigationOptions: editNavigationOptions(() =>
      t('5fa88b84852a2ecc664d5252dc82ab49', { defaultValue: 'Edit Mindfulness' }),
    ),
  },
} satisfies RouteMap;

export const NutritionPillarRouteMap = {
  [nutritionPillarRouteName]: {
    screen: lazyScreen(() => import('./nutrition/NutritionPillarScreen')),
    navigationOptions: () => header(t('cf6586f786c56ead1647fd78046397cd', { defaultValue: 'Nutrition' })),
  },
} satisfies RouteMap;

export const EditNutritionScreenRouteMap = {
  [editNutritionRouteName]: {
    screen: lazyScreen(() => import('./nutrition/NutritionEditScreen')),
    navigationOptions: editNavigationOptions(() =>
      t('b3d471d81ea61fe1f72d6090a52cf11e', { defaultValue: 'Edit Servings' }),
    ),
  },
} satisfies RouteMap;
