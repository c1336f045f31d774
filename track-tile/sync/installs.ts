import type { AxiosInstance } from 'axios';
import { beforeLastMoment, createTaskQueue, holdLogOut } from '@/core/async';
import { errorClient } from '@/core/errors';
import { requestOwner } from '@/core/session';
import { keepAlive } from '@/platform/services/keepAlive';
import { settingsOf, withInstall, withInstalls, withoutInstall } from '../model/catalogue';
import { TRACK_TILE_CAPABILITIES_VERSION, TRACK_TILE_CAPABILITIES_VERSION_HEADER } from '../model/constants';
import { readTracker } from '../model/readTracker';
import { extractBulkSettings, metricKey, type TrackerInstall, type TrackerRecord } from '../model/types';
import { createServerCopy } from './serverCopy';

export type InstallsOptions = {
  /** Account whose trackers and installs are read and written. */
  account: string;
  /** Project whose catalogue is read. */
  project?: string;
  /** Defaults to true. */
  includePublicTrackers?: boolean;
};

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

const path = '/track-tiles/metrics/installs';

/** The key of the whole list. */
export const TRACKERS = 'trackers';

/** The trackers of one project, with the user's settings for those that are installed. */
export function createInstalls(
  client: AxiosInstance,
  { account, project, includePublicTrackers = true }: InstallsOptions,
) {
  const request = {
    // A queued save may start after sign-out, and must not be sent as the next user.
    owner: requestOwner(),
    headers: {
      'Norvale-Account': account,
      [TRACK_TILE_CAPABILITIES_VERSION_HEADER]: TRACK_TILE_CAPABILITIES_VERSION,
    },
  };
  const write = { ...request, ...keepAlive };
  // Each write replaces a whole install, so it must start from the previous write's result.
  const inTurn = createTaskQueue();

  const copy = createServerCopy<TrackerRecord[]>(async () => {
    const params = { project: project || undefined, 'include-public': includePublicTrackers || undefined };
    const { data } = await client.get<unknown>('/track-tiles/trackers', { ...request, params });
    return { [TRACKERS]: readCatalogue(data) };
  });
  const known = () => copy.getValues()[TRACKERS] ?? [];

  async function fetchTrackers() {
    await copy.load([TRACKERS]);
    return known();
  }

  /** Another device may have installed or removed a tracker, or changed the settings that the user leaves as they are. */
  async function fetchAgain() {
    copy.expire();
    return fetchTrackers();
  }

  const saveInTurn = <Result>(task: () => Promise<Result>) => holdLogOut(inTurn(task));

  /** Sends a write, and applies its result to the known trackers. */
  const save = <Response>(
    send: () => Promise<Response>,
    apply: (trackers: TrackerRecord[], response: Response) => TrackerRecord[],
  ) => copy.write(TRACKERS, send, (values, response) => ({ [TRACKERS]: apply(values[TRACKERS] ?? [], response) }));

  return {
    trackers: copy,
    fetchTrackers,

    /**
     * Omitted settings stay as they are on the server. A tracker that isn't installed goes to the end, with the unit and
     * target that its catalogue entry proposes.
     */
    upsertTracker: (metricId: string, changes: Partial<Omit<TrackerInstall, 'metricId'>>) =>
      saveInTurn(async () => {
        const hasChanges = Object.keys(changes).length > 0;
        await (hasChanges ? beforeLastMoment(fetchAgain) : fetchAgain());
        const tracker = known().find((each) => metricKey(each) === metricId);
        if (tracker?.metricId && !hasChanges) return tracker;
        const settings = { ...(tracker && settingsOf(tracker)), ...changes };
        const { data } = await save(
          () => client.put<TrackerInstall>(`${path}/${encodeURIComponent(metricId)}`, settings, write),
          (trackers, response) => withInstalls(trackers, [response.data]),
        );
        return known().find((each) => each.metricId === metricId) ?? data;
      }),

    /** Omitted settings stay as they are on the server. A tracker that has been removed there stays removed. */
    upsertTrackers: (changes: Partial<TrackerInstall>[]) =>
      saveInTurn(async () => {
        await beforeLastMoment(fetchAgain);
        const installs = changes
          .map((change) => {
            const tracker = known().find((each) => metricKey(each) === change.metricId);
            return tracker ? extractBulkSettings(withInstall(tracker, change)) : change;
          })
          .filter(({ unit, target }) => unit !== undefined && target !== undefined);
        if (installs.length === 0) return;
        await save(
          () => client.patch(path, installs, write),
          (trackers) => withInstalls(trackers, installs),
        );
      }),

    uninstallTracker: (metricId: string) =>
      inTurn(async () => {
        await save(
          () => client.delete(`${path}/${encodeURIComponent(metricId)}`, write),
          (trackers) => trackers.map((each) => (each.metricId === metricId ? withoutInstall(each) : each)),
        );
      }),
  };
}
