import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { createSharedRequests } from '@/core/async';
import { errorClient } from '@/core/errors';
import type { RequestOwner } from '@/core/session/requestOwner';
import type { TrackerRecord } from '../model/types';
import { readTracker } from './readTracker';

const shareRequest = createSharedRequests<TrackerRecord[]>();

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
export const requestCatalogue = (client: AxiosInstance, config: AxiosRequestConfig & { owner: RequestOwner }) =>
  shareRequest(
    JSON.stringify([config.headers, config.params]),
    async () => {
      const { data } = await client.get<unknown>('/track-tiles/trackers', config);
      return readCatalogue(data);
    },
    config,
  );
