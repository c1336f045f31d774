import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { createSharedRequests } from '@/core/async';
import { getStartOfDate } from '@/core/format';
import type { ObservationIn } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce, lacks } from '@/graphql/writes';
import {
  addObservationToCache,
  type CachedObservation,
  type CreatedObservation,
  removeObservationFromCache,
} from './observationCache';

type Entry = {
  id: string;
  effectiveDateTime: string | null;
  valueQuantity?: { value: number | null } | null;
};

const timeOf = ({ effectiveDateTime }: Pick<ObservationIn, 'effectiveDateTime'>) => Date.parse(effectiveDateTime ?? '');

/** The options of `entryCreator` for a new observation, except those about the list that it belongs to. */
export const newObservation = <Created extends CreatedObservation>(
  client: ApolloClient,
  mutation: TypedDocumentNode<{ createObservation: Created | null }, { observation: ObservationIn }>,
  observation: ObservationIn,
) => ({
  // Keep only the day, because a retry has a later time.
  draft: { ...observation, effectiveDateTime: getStartOfDate(new Date(timeOf(observation))) },
  isSame: (entry: Entry) =>
    timeOf(entry) === timeOf(observation) && entry.valueQuantity?.value === observation.valueQuantity?.value,
  async send() {
    const request = client.mutate({ mutation, variables: { observation }, update: addObservationToCache });
    return (await accepted(request)).data.createObservation;
  },
});

export type DeleteMutation = TypedDocumentNode<{ deleteObservation: boolean | null }, { id: string }>;

const deleted = { data: { deleteObservation: true } };

/**
 * A second deletion joins the first. On its own it would count as done too, because the entry is gone, and would remove
 * another equal value from the graphs.
 */
const shareDeletion = createSharedRequests<typeof deleted>();

/**
 * Removes the observation from the cached lists at once. They get it back if the deletion fails. `reloadList` loads one
 * of those lists again.
 */
export const deleteObservation = (
  client: ApolloClient,
  mutation: DeleteMutation,
  observation: CachedObservation & { id: string },
  reloadList: () => Promise<Parameters<typeof lacks>[0]>,
) =>
  shareDeletion(observation.id, async () => {
    const { id } = observation;
    const update = removeObservationFromCache({ value: observation });
    const response = await changeOnce(
      () => accepted(client.mutate({ mutation, variables: { id }, optimisticResponse: deleted.data, update })),
      async () => lacks(await reloadList(), id),
    );
    if (!response) update(client.cache, deleted);
    return deleted;
  });
