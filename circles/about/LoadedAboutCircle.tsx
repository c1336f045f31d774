/*
 * Queries a circle by its id and hands it to the render function given as children, with a loading
 * or failure view in its place until there is one.
 */
import type { ReactNode } from 'react';
import { reloadOnOpen } from '@/graphql/client';
import { LoadingOrFailed } from '../LoadingOrFailed';
import { useAboutCircleQuery } from './aboutCircle.generated';
import type { AboutCircle } from './circleAboutPresenter';

type Props = { circleId?: string; children: (circle: AboutCircle) => ReactNode };

/** Loads the circle of an About page. */
export function LoadedAboutCircle({ circleId = '', children }: Props) {
  // Being notified of network status changes makes a retry render as loading again.
  const { data, ...query } = useAboutCircleQuery({
    ...reloadOnOpen(),
    variables: { id: circleId },
    notifyOnNetworkStatusChange: true,
  });
  // Covers an answer without a circle as well as loading and errors.
  return data?.circle ? children(data.circle) : <LoadingOrFailed {...query} />;
}
