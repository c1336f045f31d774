import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { errorClient } from '@/core/errors';
import type { RequestOwner } from '@/core/session/requestOwner';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { TrackerRecord } from '../model/types';
import { readTracker } from './readTracker';

const inFlight = new Map<string, { owner: RequestOwner; trackers: Promise<TrackerRecord[]> }>();
resetBeforeTest(() => inFlight.clear());

/** Leaves out damaged trackers, so that one doesn't take the others from the user. */
function readCatalogue(data: unknown): TrackerRecord[] {
  if (!Array.isArray(data)) throw new Error('The catalogue is not a list of trackers');
  return data.flatMap((entry) => {
    try {
      return [readTracker(entry)];
    } catch (damage) {
      errorClient.notify(damage);
      return [];
    }
  });
}

/** The pillar and tracker services load the same catalogue at the same time, so they share one request. */
export async function requestCatalogue(client: AxiosInstance, config: AxiosRequestConfig & { owner: RequestOwner }) {
  const { owner, headers, params } = config;
  const key = JSON.stringify([headers, params]);
  const running = inFlight.get(key);
  const trackers =
    running?.owner === owner
      ? running.trackers
      : client.get<unknown>('/track-tiles/trackers', config).then(({ data }) => readCatalogue(data));
  inFlight.set(key, { owner, trackers });
  return trackers.finally(() => inFlight.get(key)?.trackers === trackers && inFlight.delete(key));
}
