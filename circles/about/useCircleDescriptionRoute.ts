/*
 * Binds the circle description route for the given params to usePushOnce.
 */
import { type CircleDescriptionParams, circleDescriptionRoute } from '../routes';
import { usePushOnce } from '../usePushOnce';

export const useCircleDescriptionRoute = (params: CircleDescriptionParams) =>
  usePushOnce(circleDescriptionRoute(params));
