import type { ApolloClient, OperationVariables } from '@apollo/client';
import { getAuthUserId } from '@/core/store';
import { ovraData, type ProfilePatient } from '@/graphql/profile';
import { accepted, changeOnce } from '@/graphql/writes';

export const reloadPatient = async (client: ApolloClient) =>
  (await ovraData.reload(client, getAuthUserId()))?.user?.patient;

/**
 * Saves a change of the health profile. After a lost response, `isStored` checks whether the reloaded patient has it.
 */
export const changeProfile = <Data extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: ApolloClient.MutateOptions<Data, Variables>,
  isStored: (patient: ProfilePatient) => boolean,
) =>
  changeOnce(
    () => accepted(client.mutate(mutation)),
    async () => {
      const patient = await reloadPatient(client);
      return Boolean(patient && isStored(patient));
    },
  );
