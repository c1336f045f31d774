let last = 0;

/** An id for an entry that the screens show before the server has stored it. */
export function optimisticId(prefix: `optimistic${string}` = 'optimistic_id') {
  last = Math.max(Date.now(), last + 1);
  return `${prefix}${last}`;
}

/** Whether the server has yet to store an entry, so that no request can use its id. */
export const isOptimistic = ({ id }: { id: string }) => id.startsWith('optimistic');
