/*
 * Builds the stack inside the home tab, from route maps that several feature areas own. It opens
 * on the Home screen, which is registered first. The learning and tracker groups come from
 * functions that take the Stack object, so their screens join this same navigator.
 */
import { EditCircleStackMap } from '@/app/circles/circleStackMaps';
import { HomeRouteMap } from '@/app/routeMaps';
import { createTrackerStackGroup } from '@/app/trackers';
import { CircleAboutPreviewRouteMap } from '@/circles/routeMaps';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions, Stack, stackScreens } from '@/common/navigation';
import { createLearningStackGroup } from '@/marketplace';
import {
  EducationalVideoScreenRouteMap,
  LesMillsVideoDetailsScreenRouteMap,
  TileRouteMap,
} from '@/marketplace/routeMaps';
import { HomeCircleDetailsRouteMap } from '@/social/routeMaps';

export function HomeTabStack() {
  const { brand } = useAppConfig();
  // defaultNavOptions returns a function, so it is called here before its result is spread. The
  // headerBackTitle comes after the spread and wins over any default. In the group, brand options
  // come last and can override headerShown.
  return (
    <Stack.Navigator screenOptions={{ ...defaultNavOptions('', brand)(), headerBackTitle: '' }}>
      <Stack.Group screenOptions={{ headerShown: false, ...brand.components.HomeScreen?.options }}>
        {stackScreens(HomeRouteMap, ['Home'])}
      </Stack.Group>
      {stackScreens(HomeRouteMap, ['Profile'])}
      {stackScreens(CircleAboutPreviewRouteMap)}
      {stackScreens(TileRouteMap)}
      {stackScreens(EducationalVideoScreenRouteMap)}
      {createLearningStackGroup(Stack)}
      {stackScreens(LesMillsVideoDetailsScreenRouteMap)}
      {createTrackerStackGroup(Stack)}
      {stackScreens(HomeCircleDetailsRouteMap)}
      {stackScreens(EditCircleStackMap)}
    </Stack.Navigator>
  );
}
