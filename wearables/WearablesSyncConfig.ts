import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import {
  type EHRType,
  type WearableIntegrationFailureCode,
  WearableStateStatus,
  type WearableStateSyncType,
} from './wearableTypes';

/** One of the user's sources of health data at the wearables service. */
export type WearableIntegration = {
  ehrId: string;
  ehrType: EHRType;
  name: string;
  enabled: boolean;
  /** Absent until the integration is turned on for the first time. */
  status?: WearableStateStatus;
  lastSync?: string;
  meta?: WearableMeta;
  supportedSyncTypes?: WearableStateSyncType[];
  /** Kinds of data for which the user has chosen this source. */
  syncTypes?: WearableStateSyncType[];
};

/** Written when the integration is turned on. */
type WearableMeta = { syncBeginTimestamp?: string; timezoneOffset?: number; [field: string]: unknown };

export type WearableIntegrationList = { items: WearableIntegration[] };

/** For each kind of data the `ehrId` of its source, or "none". */
export type SyncTypeSelections = Partial<Record<WearableStateSyncType, string>>;

export type WearablesLogger = {
  error(message: string, error: unknown, ...context: unknown[]): void;
  info(details: Record<string, unknown>, message: string): void;
};

type Report = {
  /** The message to log on failure. The error and `context` are logged after it. */
  failure: string;
  context?: unknown[];
  accepted?: number[];
  subject?: string;
};

/** Drops "/v1" from the path if the axios instance's `baseURL` already ends with it. */
export const getV1Endpoint = ({ defaults: { baseURL = '' } }: Pick<AxiosInstance, 'defaults'>, path: string) =>
  baseURL.endsWith('/v1') ? path.replace('/v1', '') : path;

const pathOf = (ehrId: string) => `/v1/wearables/${encodeURIComponent(ehrId)}`;

/** Reads and changes the user's integrations at the wearables service. Caches nothing. */
export class WearablesSyncConfig {
  readonly client: AxiosInstance;
  readonly logger: WearablesLogger;

  constructor({ client, logger }: { client: AxiosInstance; logger: WearablesLogger }) {
    this.client = client;
    this.logger = logger;
  }

  async getWearableIntegrations({
    include = [],
    appId,
    appVersionNumber,
  }: {
    include?: EHRType[];
    appId?: string;
    appVersionNumber?: string;
  } = {}): Promise<WearableIntegrationList> {
    const data = await this.request<Partial<WearableIntegrationList> | undefined>(
      { url: '/v1/wearables', params: { include: include.join(), appId, appVersionNumber } },
      { failure: 'Error occurred retrieving wearables' },
    );
    const items = (data?.items ?? []).map(
      ({ ehrId, ehrType, name, enabled, status, lastSync, meta, supportedSyncTypes, syncTypes }) => ({
        ehrId,
        ehrType,
        name,
        enabled,
        status,
        lastSync,
        meta,
        supportedSyncTypes,
        syncTypes,
      }),
    );
    return { items };
  }

  getWearableIntegration(ehrId: string) {
    return this.request<WearableIntegration>(
      { url: pathOf(ehrId) },
      { failure: 'Error occurred retrieving wearables' },
    );
  }

  /** The response can contain the URL of a page where the user signs in to the source. */
  toggleWearableIntegration(ehrId: string, enabled: boolean, meta?: WearableMeta) {
    const beginning = {
      syncBeginTimestamp: new Date().toISOString(),
      // The service expects minutes east of UTC, but `getTimezoneOffset` returns minutes west.
      timezoneOffset: -new Date().getTimezoneOffset(),
    };
    return this.request<{ authorizationUrl?: string } | undefined>(
      { method: 'PATCH', url: pathOf(ehrId), data: { enabled, meta: enabled ? { ...beginning, ...meta } : meta } },
      {
        failure: 'Error occurred toggling wearable',
        context: [ehrId],
        accepted: [200, 204],
        subject: 'toggling wearable',
      },
    );
  }

  setLastSync(ehrId: string, lastSync: string, failureCode?: WearableIntegrationFailureCode) {
    const status = failureCode ? WearableStateStatus.Failure : WearableStateStatus.Syncing;
    return this.request<unknown>(
      { method: 'PATCH', url: pathOf(ehrId), data: { lastSync, status, failureCode } },
      { failure: 'Error occurred setting lastSync for wearable', context: [ehrId, lastSync] },
    );
  }

  setSyncTypes(selections: SyncTypeSelections) {
    return this.request<unknown>(
      { method: 'PUT', url: '/v1/wearables/sync-types', data: selections },
      { failure: 'Error occurred setting wearable syncTypes', context: [selections] },
    );
  }

  private async request<Data>(
    { url, ...request }: AxiosRequestConfig & { url: string },
    { failure, context = [], accepted = [200], subject = 'wearables fetch' }: Report,
  ) {
    try {
      const { status, data } = await this.client.request<Data>({ ...request, url: getV1Endpoint(this.client, url) });
      if (!accepted.includes(status)) throw new Error(`Unexpected status code from ${subject}: ${status}`);
      return data;
    } catch (error) {
      this.logger.error(failure, error, ...context);
      throw error;
    }
  }
}
