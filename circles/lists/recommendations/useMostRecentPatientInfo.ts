import { useMemo } from 'react';
import { useOvraDataQuery } from '@/graphql/healthProfileDocuments.generated';
import { ovraDataVariables } from '@/graphql/profile';
import { buildRecommendationInfo } from './recommendationInfo';

/** The facts of the health profile that recommendations are based on, with the query that loads them. */
export function useMostRecentPatientInfo(userId: string) {
  const profileQuery = useOvraDataQuery({ variables: ovraDataVariables(userId), notifyOnNetworkStatusChange: true });
  const patient = profileQuery.data?.user?.patient;
  const patientInfo = useMemo(() => (patient ? buildRecommendationInfo(patient) : undefined), [patient]);
  return { patientInfo, profileQuery };
}
