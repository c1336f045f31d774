/*
 * Hands a track tile service to the views through React context. The first hook looks up the
 * service for a client and its settings, so repeated renders can get the same one with the values
 * it has loaded. A provider passes it down, and the second hook reads it.
 */
import type { AxiosInstance } from 'axios';
import { createContext, useContext } from 'react';
import { byOptions, remember } from '@/core/remember';
import { perUser } from '@/core/session';
import {
  createServiceParts,
  createTrackTileService,
  type TrackTileService,
  type TrackTileServiceSettings,
} from './trackTileService';

/** A service is kept when the user switches to another project: it may still be saving when the user returns. */
function createServices(client: AxiosInstance) {
  // Shared by the services of this client, so that projects can have installs in common.
  const parts = createServiceParts(client);
  return byOptions((settings: TrackTileServiceSettings) => createTrackTileService(client, settings, parts));
}

const servicesOfUser = perUser(() => remember(createServices));

export const useAxiosTrackTileService = ({
  axiosInstance,
  ...settings
}: TrackTileServiceSettings & { axiosInstance: AxiosInstance }): TrackTileService =>
  servicesOfUser()(axiosInstance)(settings);

export const TrackTileServiceContext = createContext<TrackTileService | undefined>(undefined);
export const TrackTileServiceProvider = TrackTileServiceContext.Provider;

export function useTrackTileService() {
  const service = useContext(TrackTileServiceContext);
  if (!service) {
    throw new Error('TrackTileService is undefined. Did you forget to provide one via TrackTileServiceProvider?');
  }
  return service;
}
