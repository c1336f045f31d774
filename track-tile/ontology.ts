/*
 * Turns the nested connections of a GraphQL answer into a plain tree of codings, one level per
 * recursive call.
 */
import type { Coding } from './model';

export interface OntologyCoding extends Coding {
  educationContent?: { description: string | null; thumbnail: string | null; url: string | null } | null;
  /** The kinds below this one; empty at the deepest level. */
  specializedBy: OntologyCoding[];
}

interface OntologyConnection {
  edges: { node: Omit<OntologyCoding, 'specializedBy'> & { relationshipConnection?: OntologyConnection | null } }[];
}

/**
 * A node without a connection gets an empty list, which ends the recursion.
 */
export const readOntology = (connection: OntologyConnection | null | undefined): OntologyCoding[] =>
  (connection?.edges ?? []).map(({ node: { relationshipConnection, ...coding } }) => ({
    ...coding,
    specializedBy: readOntology(relationshipConnection),
  }));
