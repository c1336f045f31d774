import { isOutcomeUnknown, isSessionEnded, type KWError, presentKWError } from '@/core/errors';
import { accepted } from '@/graphql/writes';

type List = { edges: { node: { id: string } }[]; pageInfo: { hasNextPage: boolean } };

type Deletion = {
  id: string;
  request: Promise<{ data?: object | null }>;
  /** Loads the cached list again that holds the entry. */
  reloadList: () => Promise<List | null | undefined>;
  errorFor: (failure: unknown) => KWError;
};

/** Resolves with whether the entry is deleted. If it isn't, the user has been told. */
export async function deleteEntry({ id, request, reloadList, errorFor }: Deletion) {
  try {
    await accepted(request);
    return true;
  } catch (failure) {
    if (isSessionEnded(failure)) return false;
    // If this fails too, the first failure is the one to show.
    const list = reloadList().catch(() => undefined);
    // The server can have deleted the entry although the response was lost.
    if (isOutcomeUnknown(failure) && lacks(id, await list)) return true;
    await presentKWError(errorFor(failure));
    return false;
  }
}

const lacks = (id: string, list: List | null | undefined) =>
  Boolean(list && !list.pageInfo.hasNextPage && list.edges.every(({ node }) => node.id !== id));
