/*
 * Computes new versions of cached points answers after an entry has changed them, and builds the
 * empty values that such changes start from. A pillar's change goes to the node with that pillar's
 * code, while the sum of all pillars is a node of its own and has to be changed separately. The
 * updaters take the change first and return a function from old data to new data. They copy what
 * they change, and an answer without a connection stays without one.
 */
import {
  allPillars,
  buildPillarValue,
  type buildWeeklyCachedResponse,
  buildWeeklyOvraPointsValue,
  emptyPoints,
} from '@/circles';
import { isPoints, PillarTypes, UNITS, UNITS_OF_MEASURE_SYSTEM } from '@/graphql/coding';
import type { GetOvraPointsForUserQueryQuery as DayResult } from '@/graphql/mainApiDocuments.generated';

type WeekResult = ReturnType<typeof buildWeeklyCachedResponse>;
type PointsConnection = NonNullable<DayResult['ovrapointsForUser']>;
type PointsValue = ReturnType<typeof buildPillarValue>;

const milestoneCode = 'milestone-h';

export const isMeasure = ({ system }: PointsValue) => system === UNITS_OF_MEASURE_SYSTEM;
const isMilestone = ({ system, code }: PointsValue) => system === UNITS && code === milestoneCode;

export const buildOvraPointsValue = (): PointsValue => ({ ...buildWeeklyOvraPointsValue(), unit: 'OVRA Points' });

/**
 * The system and code must come after the spread, since they replace those of the pillar value. By
 * them `isMilestone` finds the value again at the next change.
 */
const milestonesOver = (days: number): PointsValue => ({
  ...buildPillarValue(PillarTypes.Fasting, days),
  system: UNITS,
  code: milestoneCode,
});
export const emptyFastingMilestonesValue = () => milestonesOver(1);
export const emptyWeeklyFastingMilestonesValue = () => milestonesOver(7);

/** A day without points. */
export const buildCachedResponse = (): DayResult => ({ ovrapointsForUser: emptyPoints(buildOvraPointsValue) });

/** Adds to the node's value of one kind, or to `empty` if it has none. */
function addTo(values: PointsValue[], isKind: (value: PointsValue) => boolean, change: number, empty: PointsValue) {
  const index = values.findIndex(isKind);
  // An index of -1 reads undefined here, so the change starts from `empty` and the result goes to
  // the end of the list.
  const old = values[index] ?? empty;
  const changed = { ...old, value: (old.value ?? 0) + change };
  return index < 0 ? [...values, changed] : values.map((value, place) => (place === index ? changed : value));
}

/**
 * Edges with another code are passed on as the same objects. If no node has the code, nothing is
 * added.
 */
const updateNode = (
  { edges, ...rest }: PointsConnection,
  code: string,
  update: (values: PointsValue[]) => PointsValue[],
): PointsConnection => ({
  ...rest,
  edges: edges.map((edge) =>
    edge.node.code === code ? { ...edge, node: { ...edge.node, values: update(edge.node.values ?? []) } } : edge,
  ),
});

type Change = { pillar: PillarTypes; points: number; measure: number };

const updatePillar = (connection: PointsConnection, { pillar, points, measure }: Change, days: 1 | 7) =>
  updateNode(connection, pillar, (values) => {
    const noPoints = days === 1 ? buildOvraPointsValue() : buildWeeklyOvraPointsValue();
    const measured = addTo(values, isMeasure, measure, buildPillarValue(pillar, days));
    const rewarded = addTo(measured, isPoints, points, noPoints);
    const isFasting = pillar === PillarTypes.Fasting;
    // Fasting has a third value that takes whole numbers only: a measure of 15.7 adds 15.7 to the
    // measure but 16 here.
    return isFasting ? addTo(rewarded, isMilestone, Math.round(measure), milestonesOver(days)) : rewarded;
  });

/** Unlike the day's sum, a pillar's points can fall below zero. */
export const updateDaysPillarValue =
  (points: number, pillar: PillarTypes, measure: number) =>
  ({ ovrapointsForUser: day }: DayResult): DayResult => ({
    ovrapointsForUser: day && updatePillar(day, { pillar, points, measure }, 1),
  });

/**
 * A measure of zero returns the week as it is, points included.
 */
export const updateWeeksPillarValue =
  (points: number, pillar: PillarTypes, measure: number) =>
  ({ weeklyOvrapointsForUser: week }: WeekResult): WeekResult => ({
    weeklyOvrapointsForUser: week && measure ? updatePillar(week, { pillar, points, measure }, 7) : week,
  });

/** The points of all pillars together. */
export const sumOf = (connection: PointsConnection | null) =>
  connection?.edges.find(({ node }) => node.code === allPillars)?.node.values?.find(isPoints)?.value ?? 0;

/** Adds to the sum of all pillars, which never falls below zero. */
export const incrementDaysOvraPoints =
  (points: number) =>
  ({ ovrapointsForUser: day }: DayResult): DayResult => ({
    ovrapointsForUser:
      day &&
      updateNode(day, allPillars, (values) => {
        // A sum of 2000 changed by -3000 becomes 0, not -1000. The filter below compares objects,
        // so it drops just the old sum, and drops nothing if the sum was built here.
        const sum = values.find(isPoints) ?? buildOvraPointsValue();
        const changed = { ...sum, value: Math.max(0, (sum.value ?? 0) + points) };
        return [changed, ...values.filter((value) => value !== sum)];
      }),
  });
