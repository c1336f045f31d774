import type { AxiosInstance } from 'axios';
import { createContext, useContext, useMemo } from 'react';
import { createTrackTileService, type TrackTileService, type TrackTileServiceSettings } from './trackTileService';

/** Creates a new service whenever the settings change, so that one account's cache never shows in another. */
export function useAxiosTrackTileService({
  axiosInstance,
  patientId,
  datastoreSettings,
  accountSettings,
}: TrackTileServiceSettings & { axiosInstance: AxiosInstance }): TrackTileService {
  const { account, project, includePublicTrackers } = accountSettings ?? {};
  const { account: storeAccount, project: dataset } = datastoreSettings;
  return useMemo(
    () =>
      createTrackTileService(axiosInstance, {
        accountSettings:
          account === undefined || project === undefined ? undefined : { account, project, includePublicTrackers },
        datastoreSettings: { account: storeAccount, project: dataset },
        patientId,
      }),
    [axiosInstance, account, project, includePublicTrackers, storeAccount, dataset, patientId],
  );
}

export const TrackTileServiceContext = createContext<TrackTileService | undefined>(undefined);
export const TrackTileServiceProvider = TrackTileServiceContext.Provider;

export function useTrackTileService() {
  const service = useContext(TrackTileServiceContext);
  if (!service) {
    throw new Error('TrackTileService is undefined. Did you forget to provide one via TrackTileServiceProvider?');
  }
  return service;
}
