import { isSessionEnded } from '@/core/errors';

/**
 * Sends an edit or a deletion. After a failure it asks the server, through `isDone`, whether the change is stored. The
 * response can have been lost, and the server refuses to delete what an earlier attempt has deleted. Resolves with
 * undefined if the change was stored without a response.
 */
export async function changeOnce<Result>(send: () => Promise<Result>, isDone: () => Promise<boolean>) {
  try {
    return await send();
  } catch (failure) {
    // If the check fails too, the first failure is the one to show.
    if (isSessionEnded(failure) || !(await isDone().catch(() => false))) throw failure;
    return undefined;
  }
}
