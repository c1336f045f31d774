/*
 * Reads changed samples from Samsung Health and turns them into the results that `WearablesSync`
 * posts. `readSamsungHealth` asks for the fields of each data type, checks the JSON that comes
 * back and passes each sample's text to `parseSamsungHealthData`. That function splits the text
 * into fields and writes times as ISO strings in the sample's own time zone.
 */
import { asString, listOf, recordOf } from '@/core/validation/untrustedData';
import { BackgroundSync } from '@/platform/device/healthStore';
import { samsungDataTypesOf } from '../samsungDataTypes';
import type { WearableReadResult } from '../WearablesSync';
import { EHRType, type WearableStateSyncType } from '../wearableTypes';

const fieldsByDataType = { weight: ['weight'], exercise: ['exercise_type', 'end_time'], sleep: ['end_time'] };
const timeFields = ['start_time', 'end_time', 'create_time', 'update_time'];
const MINUTE = 60_000;

/** Reads the samples that have changed since `start`. */
export async function readSamsungHealth(start: string, types: WearableStateSyncType[]): Promise<WearableReadResult[]> {
  // For example, `bodyMass` and `workout` become { weight: ['weight'], exercise: ['exercise_type',
  // 'end_time'] }. Types without a Samsung Health counterpart drop out.
  const fields = Object.fromEntries(samsungDataTypesOf(types).map((type) => [type, fieldsByDataType[type]]));
  const json = await new Promise<string>((resolve, reject) =>
    BackgroundSync.startBackgroundSync(EHRType.SamsungHealth, start, fields, resolve, reject),
  );
  const textsByType = recordOf(listOf(asString))(parseJson(json));
  // Treating this as an empty read would move `lastSync` past the samples.
  if (!textsByType) throw new Error('Samsung Health returned unreadable data');
  return Object.entries(textsByType).map(([type, texts]) => ({
    readType: type,
    samples: texts.map((text) => ({ type, data: parseSamsungHealthData(text) })),
    deleted: [],
  }));
}

function parseJson(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    // The error from `JSON.parse` quotes the text, which contains measurements.
    return undefined;
  }
}

/** Parses a sample such as "datauuid=a weight=72.5 start_time=1700000000000 time_offset=3600000". */
export function parseSamsungHealthData(text: string) {
  const sample: Record<string, string | number | undefined> = {};
  for (const piece of text.split(' ')) {
    const [key = '', value] = piece.split('=');
    // The ID stays text, because `parseFloat` would cut one such as "12ab" down to 12.
    sample[key] = value && key !== 'datauuid' ? Number.parseFloat(value) : value;
  }
  // A missing or unreadable offset counts as UTC.
  const offset = Number(sample.time_offset) || 0;
  for (const field of timeFields) {
    const time = Number(sample[field]);
    // The offset is added first, because `toISOString` prints UTC. With 1700000000000 and an
    // offset of 3600000, 22:13:20 UTC becomes "2023-11-14T23:13:20.000+01:00", which is still the
    // same instant.
    if (time) sample[field] = new Date(time + offset).toISOString().replace('Z', zoneSuffix(offset));
  }
  return sample;
}

function zoneSuffix(offset: number) {
  if (offset === 0) return 'Z';
  // The sign is handled apart, so that rounding works on a positive number: -12600000 gives 210
  // minutes and then "-03:30".
  const minutes = Math.floor(Math.abs(offset) / MINUTE);
  const parts = [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0'));
  return (offset > 0 ? '+' : '-') + parts.join(':');
}
