/*
 * Translates the codings of a question into the options of a field, and the chosen codes back into
 * the concepts that are stored.
 */
import type { FieldOption } from '@/common/fields/fieldTypes';
import { CODE_SYSTEMS } from '@/graphql/coding';
import type { CodingsFragment } from '@/graphql/healthProfileDocuments.generated';
import type { CodingIn } from '@/graphql/schemaTypes.generated';

type Options = CodingsFragment | null;

export const optionsOf = (question: keyof typeof CODE_SYSTEMS, options: Options): FieldOption[] =>
  (options?.edges ?? [])
    .filter(({ node }) => node.system === CODE_SYSTEMS[question].system)
    .map(({ node }) => ({ value: node.code ?? '', label: node.display ?? '' }));

/**
 * Leaves out what a query's node has besides, such as `relationshipConnection`, so the result fits
 * the mutation's input.
 */
export const codingOf = ({ code, system, display }: CodingIn): CodingIn => ({ code, system, display });

/** The chosen options as they are stored, in the order of the options: equivalent codings first, the option's own last. */
export const conceptsFor = (options: Options, codes: readonly string[]) =>
  (options?.edges ?? [])
    .filter(({ node }) => node.code && codes.includes(node.code))
    .map(({ node }) => {
      // An option with two equivalent codings gives three entries in `coding`, one without any
      // gives just its own.
      const equivalent = node.relationshipConnection?.edges ?? [];
      return { coding: [...equivalent.map((edge) => codingOf(edge.node)), codingOf(node)] };
    });
