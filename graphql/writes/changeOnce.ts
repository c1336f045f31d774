import { isSessionEnded } from '@/core/errors';

/**
 * Handles the failure of a check before or after a write. The write's own failure is the one to show, unless the user has
 * signed out during the check: the next user must neither see it nor send the write.
 */
export function ignoreFailedCheck(failure: unknown) {
  if (isSessionEnded(failure)) throw failure;
  return undefined;
}

/**
 * Sends an edit or a deletion. After a failure it asks the server, through `isDone`, whether the change is stored. The
 * response can have been lost, and the server refuses to delete what an earlier attempt has deleted. Resolves with
 * undefined if the change was stored without a response.
 */
export async function changeOnce<Result>(send: () => Promise<Result>, isDone: () => Promise<boolean>) {
  try {
    return await send();
  } catch (failure) {
    if (isSessionEnded(failure) || !(await isDone().catch(ignoreFailedCheck))) throw failure;
    return undefined;
  }
}
