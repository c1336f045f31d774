/*
 * Turns a fixed table of habits into the rows of one user: an install for each habit, and thirty
 * days of entries that end today. A habit finds its tracker by name, and the tracker's resource
 * type decides whether its entries become observations with a value or procedures with a time
 * span. Nothing is stored here; the caller gets three lists.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import { concepts } from '../ontology';
import type { Install, Rows, Tracker } from '../rows';
import { daysBetween, hour, minute } from '../times';

type Habit = { name: string; unit: string; target: number; usual: number; today: number; kinds?: string[] };

/** Trackers that the demo user has used for a month. */
const habits: Habit[] = [
  { name: 'Water', unit: 'glasses', target: 8, usual: 7, today: 3 },
  { name: 'Steps', unit: 'steps', target: 8000, usual: 7400, today: 4200 },
  { name: 'Reading', unit: 'minutes', target: 30, usual: 26, today: 10 },
  { name: 'Vegetables', unit: 'servings', target: 5, usual: 4, today: 2 },
  {
    name: 'Activity',
    unit: 'minutes',
    target: 30,
    usual: 28,
    today: 20,
    kinds: ['Cardio', 'Strength Training', 'Flexibility & Balance'],
  },
  {
    name: 'Mindfulness',
    unit: 'minutes',
    target: 20,
    usual: 12,
    today: 5,
    kinds: ['Meditating', 'Mindful Yoga', 'Breathing'],
  },
  {
    name: 'Nutrition',
    unit: 'servings',
    target: 5,
    usual: 4,
    today: 3,
    kinds: ['Fruits', 'Vegetables', 'Nuts/Seeds/Oils'],
  },
  { name: 'Sleep', unit: 'hours', target: 7, usual: 7, today: 7 },
];

/** A deterministic variation, so that the data is the same at every start. */
const sway = (index: number) => 1 + 0.35 * Math.sin(index * 2.3) - 0.1 * Math.cos(index * 5.1);

export function habitRecords(
  trackers: Tracker[],
  owner: { userId: string; patientId: string; accountId: string },
  now: Date,
  firstStart: Date,
): { installs: Install[]; observations: Rows['observations'][]; procedures: Rows['procedures'][] } {
  const installs: Install[] = [];
  const observations: Rows['observations'][] = [];
  const procedures: Rows['procedures'][] = [];
  for (const [order, { name, unit, target, usual, today, kinds = [] }] of habits.entries()) {
    const tracker = trackers.find((candidate) => candidate.name === name);
    // A habit whose name matches no tracker stops the whole run, so a renamed tracker has to be
    // renamed in the table too.
    if (!tracker) throw new Error(`There is no tracker ${name}`);
    const { userId, accountId, patientId } = owner;
    installs.push({ id: `${userId}-${tracker.id}`, userId, accountId, metricId: tracker.id, unit, target, order });
    for (let ago = 0; ago < 30; ago += 1) {
      // Counts from the first start instead of from today, so that a day keeps its id and its
      // value when the date moves on. With 2 days between, three days ago is 3 - 2 = 1; a day
      // later it is 4 - 3 = 1 again.
      const place = ago - daysBetween(firstStart, now);
      // The order shifts the wave, so the habits don't rise and fall together. Water at place 0
      // gets 7 * 0.9 = 6.3, rounded to 6.
      const value = ago ? Math.max(0, Math.round(usual * sway(Math.abs(place) + order))) : today;
      const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() - ago);
      // The kinds take turns by day. Without kinds, ago % 0 is NaN and the lookup gives undefined,
      // so no concept with a display matches.
      const kind = concepts
        .filter(({ display }) => display === kinds[ago % kinds.length])
        .map(({ system, code, display }) => ({ system, code, display }));
      const common = {
        id: `${userId}-${tracker.id}-${place}`,
        accountId: CONSUMER_ACCOUNT_ID,
        patientId,
        code: { coding: [...kind, { system: tracker.system, code: tracker.id, display: tracker.name }] },
        meta: { tag: [{ system: codeSystems.dataset, code: consumerDatasetId }] },
      };
      if (tracker.resourceType === 'Observation') {
        // The code is that of the tracker's first unit, but the unit's text comes from the habit,
        // so the two have to agree.
        const code = tracker.units[0]?.code;
        observations.push({
          ...common,
          resourceType: 'Observation',
          status: 'final',
          effectiveDateTime: new Date(midnight.getTime() + 1000).toISOString(),
          valueQuantity: { value, unit, code, system: codeSystems.ucum },
        });
      } else {
        // A procedure holds its value only as the length of its period. Any unit other than hours
        // counts as minutes: 7 hours of sleep end at 07:00, and 3 servings last 3 minutes.
        const length = value * (unit === 'hours' ? hour : minute);
        procedures.push({
          ...common,
          resourceType: 'Procedure',
          status: 'completed',
          performedPeriod: { start: midnight.toISOString(), end: new Date(midnight.getTime() + length).toISOString() },
        });
      }
    }
  }
  return { installs, observations, procedures };
}
