import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { localISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { useFastingPillarFastsQueryQuery } from '../fasts/fasts.generated';

/** The user's fasts in a single window that spans the dates. */
export const useFastingPillarFasts = ({ from, until, skip = false }: { from: Date; until: Date; skip?: boolean }) =>
  useFastingPillarFastsQueryQuery({
    variables: {
      user: getAuthUserId(),
      windowSize: differenceInSeconds(until, from),
      from: localISOString(from),
      until: localISOString(until),
    },
    skip,
    fetchPolicy: 'cache-and-network',
  });
