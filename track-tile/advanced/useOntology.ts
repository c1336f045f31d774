import { useCallback, useMemo } from 'react';
import { useLoaded } from '@/common/helpers';
import { kindsOf, withDescendants } from '../model/ontology';
import type { TrackerRecord } from '../model/types';
import { useTrackTileService } from '../sync/serviceContext';

/** The kinds that a tracker's values can have: `kinds` right below it, `nodes` on all levels. */
export function useOntology(tracker: TrackerRecord) {
  const { fetchOntology } = useTrackTileService();
  const { code = '' } = tracker;
  const { value, ...request } = useLoaded(useCallback(() => fetchOntology(code), [fetchOntology, code]));
  const kinds = useMemo(() => kindsOf(value ?? []), [value]);
  const nodes = useMemo(() => withDescendants(kinds), [kinds]);
  return { kinds, nodes, ...request };
}
