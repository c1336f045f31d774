import { isSessionEnded } from '@/core/errors';

/**
 * Handles the failure of a check before or after a write: only the write's own result counts. But once the user has signed
 * out, the write must end too, because the next user may neither send it nor see its failure.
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
