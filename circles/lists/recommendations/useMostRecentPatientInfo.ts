import { useMemo } from 'react';
import { ovraData } from '@/graphql/profile';
import { buildRecommendationInfo } from './recommendationInfo';

/** The facts of the health profile that recommendations are based on, with the query that loads them. */
export function useMostRecentPatientInfo(userId: string) {
  const profileQuery = ovraData.useQuery(userId, { notifyOnNetworkStatusChange: true });
  const patient = profileQuery.data?.user?.patient;
  const patientInfo = useMemo(() => (patient ? buildRecommendationInfo(patient) : undefined), [patient]);
  return { patientInfo, profileQuery };
}
