import type { AxiosInstance } from 'axios';
import { byOptions } from '@/core/remember';
import { createDatastore, type DatastoreOptions } from './datastore';
import { createInstalls, type InstallsOptions } from './installs';

export type TrackTileServiceSettings = DatastoreOptions & { accountSettings?: InstallsOptions };

/** What the services of several projects can have in common. */
export const createServiceParts = (client: AxiosInstance) => ({
  installsOf: byOptions((options: InstallsOptions) => createInstalls(client, options)),
  datastoreOf: byOptions((options: DatastoreOptions) => createDatastore(client, options)),
});

/**
 * Reads and writes the trackers of one project, and their values. All that is known of them is in `trackers` and
 * `valuesOf`: writes change it there, and views render it from there. `notifier` only informs whoever wants to know.
 */
export function createTrackTileService(
  client: AxiosInstance,
  { accountSettings, datastoreSettings, patientId }: TrackTileServiceSettings,
  { installsOf, datastoreOf } = createServiceParts(client),
) {
  return {
    accountSettings,
    datastoreSettings,
    patientId,
    ...installsOf(accountSettings ?? { account: datastoreSettings.account }),
    ...datastoreOf({ datastoreSettings, patientId }),
  };
}

export type TrackTileService = ReturnType<typeof createTrackTileService>;
