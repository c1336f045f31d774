/*
 * Connects the route names to their screens, with one map per screen so that maps can be
 * registered separately. Each screen is imported through `lazyScreen`. The pillar and meditation
 * screens share a plain header with a translated title, while the edit screens get theirs from
 * `editNavigationOptions`.
 */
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

/**
 * The spread comes first so that `headerShown` and `title` win over the defaults.
 */
const header = (title: string) => ({ ...defaultHeaderOptions, headerShown: true, title });

/**
 * `satisfies` checks the map against `RouteMap` but keeps the exact route name in its type.
 */
export const GuidedMeditationsScreenRouteMap = {
  [guidedMeditationsScreenRouteName]: {
    screen: lazyScreen(() => import('./meditations/GuidedMeditationsScreen')),
    // The title is translated inside the function, so it is looked up when the options are asked
    // for and not while this module loads.
    navigationOptions: () => header(t('Mindfulness')),
  },
} satisfies RouteMap;

export const ActivityPillarRouteMap = {
  [activityPillarRouteName]: {
    screen: lazyScreen(() => import('./activity/ActivityPillarScreen')),
    navigationOptions: () => header(t('Activity')),
  },
} satisfies RouteMap;

/**
 * `editNavigationOptions` is called as the module loads, so it takes the title as a function that
 * can be translated later.
 */
export const EditActivityScreenRouteMap = {
  [editActivityRouteName]: {
    screen: lazyScreen(() => import('./activity/EditActivityScreen')),
    navigationOptions: editNavigationOptions(() => t('Edit Activity')),
  },
} satisfies RouteMap;

/**
 * This screen has the same title as the guided meditations screen, so only the route name tells
 * the two apart.
 */
export const MindfulPillarRouteMap = {
  [mindfulPillarRouteName]: {
    screen: lazyScreen(() => import('./mindful/MindfulPillarScreen')),
    navigationOptions: () => header(t('Mindfulness')),
  },
} satisfies RouteMap;

export const EditMindfulScreenRouteMap = {
  [editMindfulRouteName]: {
    screen: lazyScreen(() => import('./mindful/EditMindfulScreen')),
    navigationOptions: editNavigationOptions(() => t('Edit Mindfulness')),
  },
} satisfies RouteMap;

export const NutritionPillarRouteMap = {
  [nutritionPillarRouteName]: {
    screen: lazyScreen(() => import('./nutrition/NutritionPillarScreen')),
    navigationOptions: () => header(t('Nutrition')),
  },
} satisfies RouteMap;

export const EditNutritionScreenRouteMap = {
  [editNutritionRouteName]: {
    screen: lazyScreen(() => import('./nutrition/NutritionEditScreen')),
    navigationOptions: editNavigationOptions(() => t('Edit Servings')),
  },
} satisfies RouteMap;
