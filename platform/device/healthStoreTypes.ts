/** An Open mHealth data point. It has further fields, depending on the kind of data. */
export type HealthKitSample = {
  header?: { id?: string; schema_id?: { namespace: string; name: string; version: string } };
  body?: {
    effective_time_frame?: { time_interval?: { start_date_time?: string; end_date_time?: string } };
    category_type?: string;
    category_value?: string;
    [field: string]: unknown;
  };
};

/** What has changed in one kind of data. */
export type HealthStoreChanges<Sample = HealthKitSample> = {
  readType: string;
  samples: Sample[];
  deleted: { id: string }[];
};

type Query = [start: string, types: string[], options: object];

/** A read returns the changes after the committed anchors. A commit moves the anchors to the end of the last read. */
export type HealthStore = {
  isHealthKitAllowed(): Promise<boolean>;
  isSamsungHealthAllowed(): Promise<boolean>;
  /** Rejects with "The user canceled authorization." if the user closes the system's sheet. */
  authorizeHealthKit(types: string[]): Promise<void>;
  requestPermissions(ehrType: string, names: string[]): Promise<void>;
  getNewHealthKitData(...query: Query): Promise<HealthStoreChanges[]>;
  getNewLimitedHealthKitData(...query: [...Query, limit: number]): Promise<HealthStoreChanges[]>;
  /** Each key has its own anchors. */
  getNewLimitedHealthKitDataForQueryKey(
    key: string,
    ...query: [...Query, limit: number]
  ): Promise<HealthStoreChanges[]>;
  commitLastHealthKitAnchors(): Promise<void>;
  commitLastHealthKitAnchorsForQueryKey(key: string): Promise<void>;
  isObservingHealthKit(): Promise<boolean>;
  startObservingHealthKit(types: string[]): Promise<boolean>;
  stopObservingHealthKit(): Promise<void>;
};

export type SamsungHealthReader = {
  /**
   * Reads the samples that have changed since `start`, and calls one of the callbacks once. `fields` and the JSON that
   * `onData` gets are keyed by data type.
   */
  startBackgroundSync(
    ehrType: string,
    start: string,
    fields: Record<string, string[]>,
    onData: (json: string) => void,
    onError: (error: unknown) => void,
  ): void;
};

export type HealthStoreEvent = 'kw:healthkit:sample' | 'kw:healthkit:error';
