import type { ApolloCache, ApolloClient } from '@apollo/client';
import { pointsOfDay } from '@/common/people';
import { sleepPoints } from '@/core/pillars';
import { getAuthUserId } from '@/core/store';
import { PillarTypes } from '@/graphql/coding';
import { getValueForPillarFromCache, incrementCachedOvraPoints, Operation } from './incrementCachedOvraPoints';

/** Points for each serving or minute. */
export const pointsPerPillarUnit = {
  [PillarTypes.Nutrition]: 400,
  [PillarTypes.Activity]: 200 / 3,
  [PillarTypes.Mindful]: 100,
  [PillarTypes.Fasting]: 0,
};

/**
 * Shows an entry's points before the server has counted them. The change is in minutes, servings or hours, and negative
 * for a removal. If the entry can't be saved, call the returned function to undo the change.
 */
export function incrementOvraPoints(
  change: number,
  pillar: PillarTypes,
  source: ApolloCache | ApolloClient,
  date = new Date().toISOString(),
  operation: Operation = Operation.All,
) {
  const proxy = 'cache' in source ? source.cache : source;
  const day = pointsOfDay.optionsFor({ userId: getAuthUserId(), date: new Date(date) }).variables;
  const pointsFor = () => {
    if (pillar !== PillarTypes.Sleep) return change * pointsPerPillarUnit[pillar];
    const { measure, points } = getValueForPillarFromCache(proxy, day, pillar);
    return sleepPoints(measure + change) - points;
  };
  return incrementCachedOvraPoints({
    proxy,
    ...day,
    value: pointsFor(),
    type: pillar,
    measurementDelta: change,
    operation,
  });
}

export const decrementSleepOvraPoints = (hours: number, source: ApolloCache | ApolloClient, date?: string) =>
  incrementOvraPoints(-hours, PillarTypes.Sleep, source, date);
