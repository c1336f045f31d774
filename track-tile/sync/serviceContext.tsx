import type { AxiosInstance } from 'axios';
import { createContext, useContext, useMemo } from 'react';
import { createTrackTileService, type TrackTileService, type TrackTileServiceSettings } from './trackTileService';

/**
 * One service for each account, datastore and patient, so that one's values never show in another. A service is kept
 * when the user switches to another project: it may still be saving when the user returns.
 */
function createServices(client: AxiosInstance) {
  const services = new Map<string, TrackTileService>();
  return (settings: TrackTileServiceSettings) => {
    const key = JSON.stringify(settings);
    const service = services.get(key) ?? createTrackTileService(client, settings);
    services.set(key, service);
    return service;
  };
}

export function useAxiosTrackTileService({
  axiosInstance,
  ...settings
}: TrackTileServiceSettings & { axiosInstance: AxiosInstance }): TrackTileService {
  const serviceOf = useMemo(() => createServices(axiosInstance), [axiosInstance]);
  return serviceOf(settings);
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
