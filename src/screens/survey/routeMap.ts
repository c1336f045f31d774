/*
 * Registers the survey screen with its navigation options; its code is loaded when it first
 * renders.
 */
import { lazy } from 'react';
import { surveyRouteName } from '@/marketplace/routes';
import { surveyNavigationOptions } from './surveyOptions';

export const SurveyScreenRouteMap = {
  [surveyRouteName]: { screen: lazy(() => import('./SurveyScreen')), navigationOptions: surveyNavigationOptions },
};
