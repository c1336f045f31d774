/*
 * Sorts the results of a sync into added and deleted records for sleep, activity and mindfulness.
 * Results are picked by read type, and their samples are then reduced to an ID and a period by the
 * mapper of the store they came from. Deletions are looked up under HealthKit's type names only.
 */
import { asString } from '@/core/validation/untrustedData';
import { intervalOf, type WearableReadResult, type WearableRecord } from '../WearablesSync';

/** A deletion has no period until `fillDataForProcedure` looks it up. */
export type PillarSyncRecord = { id: string; start?: string; end?: string };

type Pillar = 'sleep' | 'activity' | 'mindful';

export type PillarSyncChanges = Record<Pillar | `${Pillar}Deletes`, PillarSyncRecord[]>;

/**
 * A night can be recorded both as in bed and as asleep, so only the first kind counts, or it could
 * be listed twice.
 */
const isInBed = ({ body }: WearableRecord) =>
  body?.category_type === 'HKCategoryTypeIdentifierSleepAnalysis' && body.category_value === 'InBed';

const fromHealthKit = (sample: WearableRecord) => ({ id: sample.fhirId ?? '', ...intervalOf(sample) });

const fromSamsungHealth = ({ data }: WearableRecord) => ({
  id: asString(data?.datauuid) ?? '',
  start: asString(data?.start_time),
  end: asString(data?.end_time),
});

/** Picks the changes that concern a pillar from the results of both stores, whose read types have different names. */
export function pillarChangesOf(results: WearableReadResult[]): PillarSyncChanges {
  const ofType = (type: string) => results.filter(({ readType }) => readType === type);
  const samples = (type: string) => ofType(type).flatMap((result) => result.samples);
  // Lower case matches the IDs under which the cloud keeps the records: `S0` becomes `s0`.
  const deletions = (type: string) =>
    ofType(type).flatMap(({ deleted }) => deleted.map((entry) => ({ ...entry, id: entry.id.toLowerCase() })));
  return {
    sleep: [...samples('sleepAnalysis').filter(isInBed).map(fromHealthKit), ...samples('sleep').map(fromSamsungHealth)],
    sleepDeletes: deletions('sleepAnalysis'),
    activity: [...samples('workout').map(fromHealthKit), ...samples('exercise').map(fromSamsungHealth)],
    activityDeletes: deletions('workout'),
    mindful: samples('mindfulSession').map(fromHealthKit),
    mindfulDeletes: deletions('mindfulSession'),
  };
}
