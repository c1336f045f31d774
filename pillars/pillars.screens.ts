/*
 * Lists four pillar screens as samples, each pairing a route with the route maps and wrapper of
 * one shared setup. The route functions are called without arguments as the module loads, so the
 * params are empty, which for the activity, nutrition and mindfulness screens means today.
 */
import type { ScreenSamples } from '@/common/navigation';
import { WearablesRouteMap } from '@/wearables/routeMaps';
import { GuidedMeditationProvider } from './meditations/GuidedMeditationProvider';
import {
  ActivityPillarRouteMap,
  EditActivityScreenRouteMap,
  EditMindfulScreenRouteMap,
  EditNutritionScreenRouteMap,
  GuidedMeditationsScreenRouteMap,
  MindfulPillarRouteMap,
  NutritionPillarRouteMap,
} from './routeMaps';
import { activityPillarRoute, guidedMeditationsScreenRoute, mindfulPillarRoute, nutritionPillarRoute } from './routes';

/**
 * The edit maps are included although no sample starts on an edit screen, so that a route to one
 * also resolves from within a sample.
 */
const setup = {
  routeMaps: [
    ActivityPillarRouteMap,
    EditActivityScreenRouteMap,
    MindfulPillarRouteMap,
    EditMindfulScreenRouteMap,
    NutritionPillarRouteMap,
    EditNutritionScreenRouteMap,
    GuidedMeditationsScreenRouteMap,
    WearablesRouteMap,
  ],
  wrapper: GuidedMeditationProvider,
};

export default {
  Activity: { ...setup, route: activityPillarRoute() },
  Nutrition: { ...setup, route: nutritionPillarRoute() },
  Mindfulness: { ...setup, route: mindfulPillarRoute() },
  'Guided meditations': { ...setup, route: guidedMeditationsScreenRoute() },
} satisfies ScreenSamples;
