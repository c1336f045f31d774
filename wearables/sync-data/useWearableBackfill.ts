import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useActiveAccount } from '@/common/contexts';
import { useFeatures } from '@/common/contexts/projectFeatures';
import { useNewest } from '@/common/helpers';
import { codeSystems } from '@/core/config/codeSystems';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { asRecord } from '@/core/validation/untrustedData';
import { isResearchApp } from '../appIdentity';
import { GetEhrRecordsDocument } from '../healthRecords.generated';
import { backfillStart } from '../periods';
import type { WearableIntegration, WearableIntegrationList } from '../WearablesSyncConfig';
import type { EHRType } from '../wearableTypes';

/** The kinds that can be backfilled, with the name that their health records are tagged with. */
const deviceNames: Partial<Record<EHRType, string>> = {
  fitbit: 'Fitbit',
  healthKit: 'Apple Health',
  googleFit: 'GoogleFit',
  garmin: 'Garmin',
};

const noOffers: string[] = [];

type Scope = { patientId?: string; accountId?: string };

async function canBackfill(client: ApolloClient, { ehrType }: WearableIntegration, { patientId, accountId }: Scope) {
  const deviceName = deviceNames[ehrType];
  if (!deviceName) return false;
  const { data } = await client.query({
    query: GetEhrRecordsDocument,
    variables: { patientId, tag: `${codeSystems.deviceSource}|${deviceName}` },
    context: { owningAccountId: accountId },
    // The cache knows neither the owning account nor the records that a backfill has added.
    fetchPolicy: 'no-cache',
  });
  const { observationsConnection, proceduresConnection } = data?.patient ?? {};
  return observationsConnection?.edges.length === 0 && proceduresConnection?.edges.length === 0;
}

/** Offers a backfill for each integration whose device has no health records yet. */
export function useWearableBackfill(data: WearableIntegrationList | undefined) {
  const client = useApolloClient();
  const isEnabled = Boolean(useFeatures().data?.ehrBackfill);
  const account = useActiveAccount().data;
  // The research app keeps wearable data in the user's own account, which is the default.
  const { patientId, accountId, projectId } = (isResearchApp ? undefined : account) ?? {};
  const [enabledBackfillWearables, follow] = useNewest(noOffers, patientId);
  const items = data?.items;

  useEffect(() => {
    if (!isEnabled || !items?.length) return;
    const probes = Promise.all(items.map((item) => canBackfill(client, item, { patientId, accountId })));
    follow(probes.then((results) => items.filter((_, index) => results[index]).map(({ ehrId }) => ehrId))).catch(
      errorClient.notify,
    );
  }, [client, isEnabled, items, patientId, accountId, follow]);

  /** Resolves with whether the server has accepted the request. */
  async function backfillEHR(ehrId: string) {
    const end = new Date();
    const response = await restApiClient.client.post<unknown>(`/ehrs/${encodeURIComponent(ehrId)}/backfill`, {
      project: projectId,
      end: end.toISOString(),
      start: backfillStart(end).toISOString(),
    });
    return Boolean(asRecord(response.data)?.ingestionId);
  }

  return { enabledBackfillWearables, backfillEHR };
}
