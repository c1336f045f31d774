/*
 * Generates health records day by day, going back from now: sleep, activity and mindfulness as
 * procedures, food as observations. Nothing is random. The day's number and zeal together decide
 * lengths, amounts and gaps, so the same arguments give the same records.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import { childrenOf, roots, sleepCode } from '../ontology';
import type { Rows } from '../rows';
import { daysBetween, minute } from '../times';

/** Records that earn points over the past days: exercise, mindfulness, sleep and servings. */
export function pillarRecords(patientId: string, now: Date, firstStart: Date, days: number, zeal: number) {
  const observations: Rows['observations'][] = [];
  const procedures: Rows['procedures'][] = [];
  // One record per kind and place, so the id is unique for a patient. A negative place shows as a
  // double hyphen, as in "demo-sleep--7".
  const common = (kind: string, place: number) => ({
    id: `${patientId}-${kind}-${place}`,
    accountId: CONSUMER_ACCOUNT_ID,
    patientId,
    meta: { tag: [{ system: codeSystems.dataset, code: consumerDatasetId }] },
  });
  // Wraps around the end of the list. An empty list gives undefined, which coded turns into no
  // codings.
  const nth = <Item>(list: Item[], index: number) => list[index % list.length];

  for (let ago = 0; ago < days; ago += 1) {
    // Numbers the day from firstStart instead of from today, so that a calendar day can keep its
    // number and ids as time passes. If firstStart is 10 days back, 3 days ago is 3 - 10 = -7;
    // tomorrow the same day is 4 - 11 = -7.
    const place = ago - daysBetween(firstStart, now);
    // Without the absolute value, a negative remainder would index outside the lists and shorten
    // the durations.
    const turn = Math.abs(place);
    // Local time. Date carries a day of zero or less over into the month before.
    const at = (hour: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() - ago, hour).getTime();
    const took = (kind: string, end: number, length: number, codings: object[]) => {
      // Today's records appear only once their end has passed, so before seven there is no sleep
      // for today.
      if (end > now.getTime()) return;
      const performedPeriod = {
        start: new Date(end - length * minute).toISOString(),
        end: new Date(end).toISOString(),
      };
      procedures.push({
        ...common(kind, place),
        resourceType: 'Procedure',
        status: 'completed',
        performedPeriod,
        code: { coding: codings },
      });
    };
    const coded = (concept: { system: string; code: string; display: string } | undefined) =>
      concept ? [{ system: concept.system, code: concept.code, display: concept.display }] : [];

    // Six to seven and a half hours in half-hour steps. With turn 5 and zeal 2, 7 % 4 is 3, so 7.5
    // hours or 450 minutes, from 23:30 to 7:00.
    took('sleep', at(7), Math.round(60 * (6 + ((turn + zeal) % 4) / 2)), [
      { system: codeSystems.snomed, code: sleepCode, display: 'Sleep' },
    ]);
    // Skips the days whose sum divides by three. A zeal of 2 gives 25 minutes.
    if ((turn + zeal) % 3) took('activity', at(8), 15 + 5 * zeal, coded(nth(childrenOf(roots.activity), turn + zeal)));
    if ((turn + zeal) % 2) took('mindful', at(9), 5 + 2 * zeal, coded(nth(childrenOf(roots.mindfulness), turn)));
    // Food does not pass through took, so it needs its own check against the future. Its amount
    // runs from 1 to 5.
    if (at(10) <= now.getTime()) {
      observations.push({
        ...common('food', place),
        resourceType: 'Observation',
        status: 'final',
        effectiveDateTime: new Date(at(10)).toISOString(),
        valueQuantity: {
          value: 1 + ((turn + zeal) % 5),
          unit: 'arbitrary unit',
          system: codeSystems.ucum,
          code: "[arb'U]",
        },
        code: {
          coding: [
            ...coded(nth(childrenOf(roots.food), turn)),
            { system: codeSystems.nutrition, code: roots.food, display: 'Healthy Plants' },
          ],
        },
      });
    }
  }
  return { observations, procedures };
}
