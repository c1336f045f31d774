import type { ApolloClient } from '@apollo/client';
import { errors, isSessionEnded, presentKWError } from '@/core/errors';
import { reducedFailure } from '@/core/monitoring';
import { requestOwner, whileSignedIn } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { addCircleToMyCircles } from '../membership/myCircles';
import { GetPrivateCircleQueryDocument } from './invitations.generated';

const tries = 3;
const pauseInMilliseconds = 1000;

const delay = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The server can take a moment before it lets a new member read the circle, so this tries several times. Never rejects. */
export async function addInvitedCircleToMyCircles(client: ApolloClient, id: string) {
  const owner = requestOwner();
  const load = () =>
    client.query({ query: GetPrivateCircleQueryDocument, variables: { id }, fetchPolicy: 'network-only' });
  // Stays empty if every response lacked the circle. The alert then gives no reason.
  let lastFailure: unknown = new Error();
  for (let attempt = 1; attempt <= tries; attempt += 1) {
    if (attempt > 1) await delay(pauseInMilliseconds);
    try {
      const { data } = await whileSignedIn(load, owner);
      if (data?.circle) return addCircleToMyCircles(data.circle, getAuthUserId(), client.cache);
    } catch (failure) {
      if (isSessionEnded(failure)) return;
      console.warn('The circle of an invitation failed to load', reducedFailure(failure));
      lastFailure = failure;
    }
  }
  void presentKWError(errors.ERROR_JOINING_CIRCLE(lastFailure));
}
