import { isCurrentAppZQ } from '@/core/config';
import { getDayISOString } from '@/core/format';

export const shouldIncludeOvraPoints = () => isCurrentAppZQ();

/** The variables of every operation that selects avatars. Cache reads and writes need the same ones as the query. */
export const socialVariables = () => ({ date: getDayISOString(), includeOvraPoints: shouldIncludeOvraPoints() });
