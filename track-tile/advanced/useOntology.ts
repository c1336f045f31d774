import { useCallback } from 'react';
import { type Loadable, useLoaded } from '@/common/helpers';
import { kindsOf, type OntologyNode, withDescendants } from '../model/ontology';
import type { TrackerRecord } from '../model/types';
import { useTrackTileService } from '../sync/serviceContext';

/** The kinds that a tracker's values can have: `kinds` is the top level, and `nodes` is all levels flattened. */
export type Ontology = Loadable<{ value: { kinds: OntologyNode[]; nodes: OntologyNode[] } }>;

export function useOntology({ code = '' }: TrackerRecord): Ontology {
  const { fetchOntology } = useTrackTileService();
  const load = useCallback(async () => {
    const kinds = kindsOf(await fetchOntology(code));
    return { kinds, nodes: withDescendants(kinds) };
  }, [fetchOntology, code]);
  return useLoaded(load);
}
