/*
 * Pairs the explanation screen's route name with its params, as a fixed tuple that can be spread
 * into a push.
 */
import type { WhatIsThisParams } from '@/circles';

export const whatIsThisRouteName = 'whatisthis';
export const whatIsThisScreenRoute = (params: WhatIsThisParams) => [whatIsThisRouteName, params] as const;
