import { useMemo } from 'react';
import type { Loadable } from '@/common/helpers';
import type { CodeDisplay } from '@/health';
import type { FullEducationContentFragment } from '../codingSearch.generated';
import { useCatalogue } from '../useCatalogue';

/** A type of entry, such as "Cardio", with more specific types below it, such as "Running". */
export type EntryType = CodeDisplay & { educationContent: FullEducationContentFragment | null; types: EntryType[] };

type Connection = { edges: { node: Node }[] };
type Node = {
  code: string | null;
  display: string | null;
  educationContent: FullEducationContentFragment | null;
  relationshipConnection?: Connection | null;
};

/** Leaves out types without a code or a title, because the user couldn't choose them. */
const typesIn = (connection: Connection | null | undefined): EntryType[] =>
  (connection?.edges ?? []).flatMap(({ node: { code, display, educationContent, relationshipConnection } }) =>
    code && display ? [{ code, display, educationContent, types: typesIn(relationshipConnection) }] : [],
  );

export function useTypes(...catalogue: Parameters<typeof useCatalogue>): Loadable<{ types: EntryType[] }> {
  const loaded = useCatalogue(...catalogue);
  const connection = loaded.kind === 'ready' ? loaded.catalogue : undefined;
  const types = useMemo(() => typesIn(connection), [connection]);
  return loaded.kind === 'ready' ? { kind: 'ready', types } : loaded;
}
