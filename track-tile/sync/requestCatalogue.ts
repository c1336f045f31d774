import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import type { RequestOwner } from '@/core/rest/requestOwner';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { TrackerRecord } from '../model/types';

const inFlight = new Map<string, { owner: RequestOwner; response: Promise<{ data: TrackerRecord[] }> }>();
resetBeforeTest(() => inFlight.clear());

/** The pillar and tracker services load the same catalogue at the same time, so they share one request. */
export async function requestCatalogue(client: AxiosInstance, config: AxiosRequestConfig & { owner: RequestOwner }) {
  const { owner, headers, params } = config;
  const key = JSON.stringify([headers, params]);
  const running = inFlight.get(key);
  const response =
    running?.owner === owner ? running.response : client.get<TrackerRecord[]>('/track-tiles/trackers', config);
  inFlight.set(key, { owner, response });
  const { data } = await response.finally(() => inFlight.get(key)?.response === response && inFlight.delete(key));
  return data;
}
