import { isPillarType, isPoints, PillarTypes, UNITS, UNITS_OF_MEASURE_SYSTEM, ZQP } from '@/graphql/coding';
import type { GetWeeklyOvraPointsForUserQueryQuery as WeeklyResult } from './leaderboards.generated';

type PointsConnection = NonNullable<WeeklyResult['weeklyOvrapointsForUser']>;
type PointsEdge = PointsConnection['edges'][number];
type PointsValue = NonNullable<PointsEdge['node']['values']>[number];

/** The code of the node with the sum of all pillars. */
export const allPillars = 'All';

/** In the server's order. */
const dailyMeasures = {
  [PillarTypes.Fasting]: { code: 'h', unit: 'hours', target: 16 },
  [PillarTypes.Mindful]: { code: 'min', unit: 'minutes', target: 20 },
  [PillarTypes.Activity]: { code: 'min', unit: 'minutes', target: 30 },
  [PillarTypes.Nutrition]: { code: "[arb'U]", unit: 'arbitrary unit', target: 5 },
  [PillarTypes.Sleep]: { code: 'h', unit: 'hours', target: 7 },
};

export const pointsConnection = (edges: PointsEdge[]): PointsConnection => ({
  __typename: 'OvraPointsInfoConnection',
  edges,
  pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
});

export const buildWeeklyOvraPointsValue = (): PointsValue => ({
  __typename: 'OvraPointsValue',
  code: ZQP,
  system: UNITS,
  unit: 'Weekly OVRA Points',
  value: 0,
  target: 0,
});

/** What a pillar measures, without any entries yet. The target is for the given number of days. */
export function buildPillarValue(pillar: PillarTypes, days = 1): PointsValue {
  const { code, unit, target } = dailyMeasures[pillar];
  return {
    __typename: 'OvraPointsValue',
    code,
    system: UNITS_OF_MEASURE_SYSTEM,
    unit,
    value: 0,
    target: days * target,
  };
}

export const buildWeeklyPillarValue = (pillar: string) =>
  isPillarType(pillar) ? buildPillarValue(pillar, 7) : undefined;

/** A day or week without points: the sum and each pillar have just the given value. */
export const emptyPoints = (buildValue: () => PointsValue) =>
  pointsConnection(
    [allPillars, ...Object.keys(dailyMeasures)].map((code) => ({
      __typename: 'OvraPointsInfoEdge',
      node: { __typename: 'OvraPointsInfo', code, values: [buildValue()] },
    })),
  );

export const buildWeeklyCachedResponse = (): WeeklyResult => ({
  weeklyOvrapointsForUser: emptyPoints(buildWeeklyOvraPointsValue),
});

/** Replaces one value of one node. A `valueIndex` of -1 adds the value. */
export function updateValueInWeeklyNode(
  nodeIndex: number,
  valueIndex: number,
  value: PointsValue,
  result: WeeklyResult,
): WeeklyResult {
  const week = result.weeklyOvrapointsForUser;
  if (!week) return result;
  const withValue = (values: PointsValue[]) =>
    valueIndex < 0 ? [...values, value] : values.map((old, index) => (index === valueIndex ? value : old));
  const edges = week.edges.map((edge, index) =>
    index === nodeIndex ? { ...edge, node: { ...edge.node, values: withValue(edge.node.values ?? []) } } : edge,
  );
  return { ...result, weeklyOvrapointsForUser: { ...week, edges } };
}

/** Adds to the week's sum, which never falls below zero. */
export const incrementWeeklyOvraPoints = (points: number) => (result: WeeklyResult) => {
  const edges = result.weeklyOvrapointsForUser?.edges ?? [];
  const nodeIndex = edges.findIndex(({ node }) => node.code === allPillars);
  if (nodeIndex < 0) return result;
  const values = edges[nodeIndex]?.node.values ?? [];
  const valueIndex = values.findIndex(isPoints);
  const sum = values[valueIndex] ?? buildWeeklyOvraPointsValue();
  return updateValueInWeeklyNode(
    nodeIndex,
    valueIndex,
    { ...sum, value: Math.max(0, (sum.value ?? 0) + points) },
    result,
  );
};
