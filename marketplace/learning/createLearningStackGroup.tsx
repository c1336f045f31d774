/*
 * Turns the learning route map into a group of screens for a stack navigator.
 */
import { createStackBuilder, stackScreens } from '@/common/navigation';
import { LearningRouteMap } from '../routeMaps';

export const createLearningStackGroup = createStackBuilder((Stack) => (
  <Stack.Group>{stackScreens(LearningRouteMap)}</Stack.Group>
));
