import type { ApolloClient } from '@apollo/client';
import { localISOString } from '@/core/format';
import { GetProcedureDateRangeQueryDocument } from '../healthRecords.generated';
import { logger } from '../logger';
import type { WearableReadResult } from '../WearablesSync';

/** Adds the period of the health record that a deleted sample had become. */
export async function fillDataForProcedure<Deletion extends { id: string }>(client: ApolloClient, record: Deletion) {
  const { data } = await client.query({ query: GetProcedureDateRangeQueryDocument, variables: { id: record.id } });
  const { start, end } = data?.procedure?.performedPeriod ?? {};
  if (!start) throw new Error('Procedure missing start date');
  return { ...record, start, end: end ?? localISOString() };
}

function warnOfMissingRecord(failure: unknown) {
  logger.warn(
    'Wearables is syncing a record that does not exist. This is usually because a record was created and then deleted between syncs',
    failure,
  );
  return [];
}

/** Copies the results and gives each deletion its period. Those without a health record are left out. */
export const fillDeletedProcedures = (client: ApolloClient, results: WearableReadResult[]) =>
  Promise.all(
    results.map(async (result) => {
      const filled = result.deleted.map((entry) => fillDataForProcedure(client, entry).catch(warnOfMissingRecord));
      return { ...result, deleted: (await Promise.all(filled)).flat() };
    }),
  );
