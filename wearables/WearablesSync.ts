import type { AxiosInstance } from 'axios';
import type { HealthKitSample, HealthStoreChanges } from '@/platform/device/healthStoreTypes';
import { getV1Endpoint, type WearablesLogger, type WearablesSyncConfig } from './WearablesSyncConfig';
import { EHRType, WearableStateSyncType } from './wearableTypes';

/** A sample as it is posted. Apple Health's have `header` and `body`, Samsung Health's `type` and `data`. */
export type WearableRecord = HealthKitSample & {
  type?: string;
  data?: Record<string, string | number | undefined>;
  /** The ID of the health record that the sample becomes. Posting it twice stores it once. */
  fhirId?: string;
};

export type WearableReadResult = HealthStoreChanges<WearableRecord>;

export type WearableSyncRequest = {
  ehrId: string;
  ehrType: EHRType;
  patientId: string;
  getData: () => Promise<WearableReadResult[]>;
  uuidGenerator?: (sample: WearableRecord) => string | undefined;
};

export const DeletionForm = { Batch: 'batch', Single: 'single' } as const;
export type DeletionForm = (typeof DeletionForm)[keyof typeof DeletionForm];

type Options = {
  client: AxiosInstance;
  wearablesSyncConfig: WearablesSyncConfig;
  logger: WearablesLogger;
  deletionForm?: DeletionForm;
};

const RECORDS_PER_REQUEST = 10;
const IDS_PER_DELETION = 100;
const SHORTEST_SLEEP = 5 * 60_000;
const LONGEST_SLEEP = 24 * 60 * 60_000;

export const hasChanges = ({ samples, deleted }: WearableReadResult) => samples.length > 0 || deleted.length > 0;

export function intervalOf({ body }: HealthKitSample) {
  const { start_date_time: start, end_date_time: end } = body?.effective_time_frame?.time_interval ?? {};
  return { start, end };
}

const chunksOf = <Item>(items: Item[], size: number) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, index) => items.slice(index * size, (index + 1) * size));

const schema = (name: string) => ({ namespace: 'norvale', name, version: '1.0' });

function recordsOf({ readType, samples, deleted }: WearableReadResult, form: DeletionForm): WearableRecord[] {
  const deletedIds = deleted.map(({ id }) => id);
  if (form === DeletionForm.Single) {
    const schema_id = schema(`deleted-${readType}`);
    return [...samples, ...deletedIds.map((id) => ({ header: { id, schema_id }, body: {} }))];
  }
  const header = { schema_id: schema(`batch-delete-${readType}`) };
  return [...chunksOf(deletedIds, IDS_PER_DELETION).map((ids) => ({ header, body: { ids } })), ...samples];
}

/** Posts the changes of a phone's health store to the health records. Committing the read is up to the caller. */
export class WearablesSync {
  private readonly options: Options;

  constructor(options: Options) {
    this.options = options;
  }

  /** Resolves with the results of `getData`, which it changes to hold the samples as they were posted. */
  async syncData({ ehrId, ehrType, patientId, getData, uuidGenerator }: WearableSyncRequest) {
    const { logger, wearablesSyncConfig } = this.options;
    logger.info({ ehrId }, 'Syncing wearable data');
    try {
      // Taken before the read, because the next Samsung Health read starts at this time. A later time would skip the
      // samples that arrive during this sync.
      const lastSync = new Date().toISOString();
      const results = await getData();
      for (const result of results) {
        if (ehrType === EHRType.HealthKit && result.readType === WearableStateSyncType.SleepAnalysis)
          result.samples = result.samples.filter(this.checkDateRange);
        if (!hasChanges(result)) continue;
        if (uuidGenerator) for (const sample of result.samples) sample.fhirId = uuidGenerator(sample);
        await this.ingestData(ehrId, patientId, result);
      }
      await wearablesSyncConfig.setLastSync(ehrId, lastSync);
      return results;
    } catch (error) {
      logger.error('Error occurred syncing wearable data', error, { ehrId, ehrType, patientId });
      throw error;
    }
  }

  async ingestData(ehrId: string, patientId: string, result: WearableReadResult) {
    const { client, logger, deletionForm = DeletionForm.Batch } = this.options;
    const { readType, samples, deleted } = result;
    const chunks = chunksOf(recordsOf(result, deletionForm), RECORDS_PER_REQUEST);
    logger.info(
      { readType, itemsCount: samples.length, deletedCount: deleted.length, chunksCount: chunks.length },
      'Ingesting wearable data',
    );
    const url = getV1Endpoint(client, `/v1/ehrs/${encodeURIComponent(ehrId)}/webhook-updates`);
    try {
      for (const chunk of chunks) {
        const records = chunk.map((content) => ({ id: patientId, type: 'PATIENT_CONTENT', content }));
        const { status } = await client.post(url, { records });
        if (status !== 200) throw new Error(`Unexpected status code from wearables fetch: ${status}`);
      }
    } catch (error) {
      logger.error('Error occurred ingesting wearable data', error, ehrId);
      throw error;
    }
  }

  /** Whether the sample has a plausible length for sleep. */
  checkDateRange(sample: WearableRecord) {
    const now = new Date().toISOString();
    const { start, end } = intervalOf(sample);
    const duration = Date.parse(end ?? now) - Date.parse(start ?? now);
    return duration > SHORTEST_SLEEP && duration < LONGEST_SLEEP;
  }
}
