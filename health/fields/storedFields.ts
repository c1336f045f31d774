import type { ApolloClient } from '@apollo/client';
import { codeWithSystemForObservationType, type ObservationType } from '@/graphql/coding';
import { cachedQuery } from '@/graphql/writes';
import { PatientFieldsDocument, ProfileAnswersDocument } from './fields.generated';

// Single fields of the health profile, for writes that must know what the server has. The whole profile has some thirty
// lists.

const patientFields = cachedQuery(PatientFieldsDocument, (id: string) => ({ id }));
const profileAnswers = cachedQuery(ProfileAnswersDocument, (question: ObservationType) => ({
  code: codeWithSystemForObservationType(question),
}));

export const loadPatient = async (client: ApolloClient, id: string) =>
  (await patientFields.reload(client, id))?.patient;

export const loadAnswers = async (client: ApolloClient, question: ObservationType) =>
  (await profileAnswers.reload(client, question))?.patient?.observationsConnection;
