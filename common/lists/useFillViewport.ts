import { useEffect, useRef, useState } from 'react';
import type { Paged } from './usePaging';

type Lengths = { viewport: number; content: number };

/**
 * Loads pages until the rows fill the list, because `onEndReached` is unreliable in a list too short to scroll. Pass
 * each measured length to the returned function.
 */
export function useFillViewport<Item>(list: Paged<Item>) {
  const ready = list.kind === 'ready' ? list : undefined;
  const lengths = useRef<Lengths>({ viewport: 0, content: Number.POSITIVE_INFINITY });
  // A row count instead of a flag, so that a new page is measured before the next one is requested.
  const [tooFewRows, setTooFewRows] = useState<number>();
  useEffect(() => {
    if (ready?.nextPage === 'available' && ready.items.length === tooFewRows) ready.fetchNextPage();
  });
  return (measured: Partial<Lengths>) => {
    const { viewport, content } = Object.assign(lengths.current, measured);
    setTooFewRows(Math.ceil(content) < Math.floor(viewport) ? ready?.items.length : undefined);
  };
}
