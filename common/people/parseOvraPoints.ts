import { isPoints } from '@/graphql/coding';

type PointsValue = {
  value?: number | null;
  target?: number | null;
  system?: string | null;
  code?: string | null;
};

/** One entry for each pillar, and one for all of them. */
type PointsEdges = readonly {
  node: { code?: string | null; values?: readonly PointsValue[] | null };
}[];

type PointsConnection = {
  edges: PointsEdges;
};

type UserWithPoints = {
  ovrapoints?: PointsConnection | null;
  weeklyOvrapoints?: PointsConnection | null;
};

export const parseOvraPointObject = (edges: PointsEdges) =>
  edges.find(({ node }) => node.code === 'All')?.node.values?.find(isPoints);

export const parseOvraPointObjectValue = (edges: PointsEdges) => Math.round(parseOvraPointObject(edges)?.value ?? 0);
export const parseOvraPointObjectTarget = (edges: PointsEdges) => Math.round(parseOvraPointObject(edges)?.target ?? 0);

export const parseOvraPoints = ({ ovrapoints }: UserWithPoints) => parseOvraPointObjectValue(ovrapoints?.edges ?? []);
export const parseWeeklyOvraPoints = ({ weeklyOvrapoints }: UserWithPoints) =>
  parseOvraPointObjectValue(weeklyOvrapoints?.edges ?? []);
export const parseOvraPointsTarget = ({ ovrapoints }: UserWithPoints) =>
  parseOvraPointObjectTarget(ovrapoints?.edges ?? []);
