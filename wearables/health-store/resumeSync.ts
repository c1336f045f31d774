/*
 * Syncs the phone's health stores that the user has connected, one after the other.
 * `syncConnectedStores` loads the integrations, walks `stores` in order and passes an enabled
 * match to `resumeSync`, which checks that the store is allowed and calls its sync function. Both
 * sync functions fetch the patient ID first, then give the shared `wearablesSync` a `getData`
 * callback that does the reading. The same `user` is handed down to the `whileSignedIn` calls, so
 * a whole run is tied to the owner it started with. A store whose sync fails contributes no
 * results, and the loop goes on to the next.
 */
import type { ApolloClient } from '@apollo/client';
import { showSnackbar } from '@/common/toast';
import { currentApp } from '@/core/config';
import { errorWithInfo, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { restApiClient } from '@/core/rest';
import { type RequestOwner, requestOwner, whileSignedIn } from '@/core/session';
import { setItemAsyncStorage } from '@/core/storage';
import { ovraDataset } from '@/graphql/coding/healthCodingCatalogue';
import { GetPatientIdQuery } from '@/graphql/sharedQueries';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { isAuthorizationCanceled } from '../cancellation';
import { logger } from '../logger';
import { regularSyncStart } from '../periods';
import { DeletionForm, hasChanges, type WearableReadResult, WearablesSync } from '../WearablesSync';
import { type WearableIntegration, WearablesSyncConfig } from '../WearablesSyncConfig';
import { EHRType, type WearableStateSyncType } from '../wearableTypes';
import { defaultAnchors } from './anchors';
import { getImmunizationsRequestedKey, getSyncTypesToRequest, getSyncTypesToSync } from './immunizationFlag';
import { readSamsungHealth } from './samsungHealth';
import { appleHealthSynced } from './texts';

type SyncConfiguration = {
  graphqlClient: ApolloClient;
  integration: WearableIntegration;
  /** What to ask the user's permission for. */
  requestTypes: WearableStateSyncType[];
  /**
   * What to read. Samsung Health uses only this list, while HealthKit also asks for permission
   * with `requestTypes`.
   */
  queryTypes: WearableStateSyncType[];
};

const { client } = restApiClient;
/**
 * Created once per module, so the getters below hand out the same instances that the syncs here
 * use.
 */
const wearablesSyncConfig = new WearablesSyncConfig({ client, logger });
const wearablesSync = new WearablesSync({ client, wearablesSyncConfig, logger, deletionForm: DeletionForm.Single });

export const getWearablesSyncConfig = () => wearablesSyncConfig;
export const getWearablesSync = () => wearablesSync;

/** In the order in which they are synced. */
const stores = [
  {
    ehrType: EHRType.HealthKit,
    // The `sync` functions are declared further down. That works because function declarations are
    // hoisted; as `const` arrows they would fail while this array is being built.
    isAllowed: () => ZQWearablesSync.isHealthKitAllowed(),
    sync: resumeHealthKitSync,
    success: appleHealthSynced,
    // A function, so that the text is translated when it is shown and not when the module loads.
    failure: () => t('Error syncing Apple Health data'),
  },
  {
    ehrType: EHRType.SamsungHealth,
    isAllowed: () => ZQWearablesSync.isSamsungHealthAllowed(),
    sync: resumeSamsungHealthSync,
    success: () => t('Samsung Health data synced successfully'),
    failure: () => t('Error syncing Samsung Health data'),
  },
];

/** Syncs each health store that the user has connected, and resolves with what was posted. */
export async function syncConnectedStores(graphqlClient: ApolloClient, user: RequestOwner) {
  const integrations = await loadIntegrations(user);
  const results: WearableReadResult[] = [];
  for (const { ehrType, success } of stores) {
    // A disabled integration counts as missing, so its store is skipped without a message.
    const integration = integrations.find((item) => item.ehrType === ehrType && item.enabled);
    if (!integration) continue;
    const requestTypes = await getSyncTypesToRequest();
    // `??` keeps an empty list as it is: a user who has cleared every type doesn't fall back to
    // the defaults.
    const queryTypes = integration.syncTypes ?? (await getSyncTypesToSync());
    const posted = await resumeSync({ graphqlClient, integration, requestTypes, queryTypes }, user);
    // A failed sync resolves with an empty list, so no success message can follow its alert.
    if (posted.some(hasChanges)) showSnackbar(success());
    results.push(...posted);
  }
  return results;
}

async function loadIntegrations(user: RequestOwner) {
  const query = { include: [EHRType.SamsungHealth], appId: `ovra-${currentApp().toLowerCase()}` };
  try {
    return (await whileSignedIn(() => wearablesSyncConfig.getWearableIntegrations(query), user)).items;
  } catch (failure) {
    logger.warn('Error retrieving wearables list for resumeSyncIfNeeded', failure);
    // With an empty list the caller's loop finds nothing to sync, so a failed load is logged but
    // shows no alert.
    return [];
  }
}

/** Syncs one store in a single pass. After a failure it shows an alert and resolves with no results. */
export async function resumeSync(configuration: SyncConfiguration, user = requestOwner()) {
  const { ehrType, enabled, meta } = configuration.integration;
  const store = stores.find((each) => each.ehrType === ehrType);
  // Checked here as well, because this function is exported and can be called without the filter
  // in `syncConnectedStores`.
  if (!store || !enabled || !meta?.syncBeginTimestamp) return [];
  try {
    // The `await` before `store.sync` matters: without it a rejection would bypass the `catch`
    // below and reach the caller.
    return (await store.isAllowed()) ? await store.sync(configuration, meta.syncBeginTimestamp, user) : [];
  } catch (failure) {
    logger.warn('Error resuming syncing wearable data', failure);
    const title = t('Error syncing wearable data');
    // Cancelling is the user's choice, so it shows no alert. Storing 'false' lets a later
    // `requestImmunizations` get past its early return and ask again.
    if (isAuthorizationCanceled(failure)) await setItemAsyncStorage(getImmunizationsRequestedKey(), 'false');
    else await presentKWError(errorWithInfo(failure, { title, description: store.failure() }));
    return [];
  }
}

/**
 * Throws if there is no patient record, which ends the sync before any health data is read.
 */
async function fetchDatasetPatientId(graphqlClient: ApolloClient, user: RequestOwner) {
  const query = () => graphqlClient.query({ query: GetPatientIdQuery, variables: { dataset: ovraDataset } });
  const patientId = (await whileSignedIn(query, user)).data?.getPatientId;
  if (!patientId) throw new Error('The user has no patient record');
  return patientId;
}

async function resumeHealthKitSync(configuration: SyncConfiguration, beginsAt: string, user: RequestOwner) {
  const { graphqlClient, integration, requestTypes, queryTypes } = configuration;
  // Permission comes before the query and the read, so a cancelled prompt ends the sync with
  // nothing fetched.
  await whileSignedIn(() => ZQWearablesSync.authorizeHealthKit(requestTypes), user);
  const patientId = await fetchDatasetPatientId(graphqlClient, user);
  // The start is at most seven days back. On 20 March at 15:00 UTC, an integration turned on on 1
  // March is read from 13 March 00:00 UTC.
  const read = () => ZQWearablesSync.getNewHealthKitData(regularSyncStart(beginsAt), queryTypes, {});
  // Runs one pass, unlike `syncHealthKitChanges`, which repeats until a read is empty.
  return defaultAnchors.commitAfter(() =>
    wearablesSync.syncData({
      ehrId: integration.ehrId,
      ehrType: integration.ehrType,
      patientId,
      getData: () => whileSignedIn(read, user),
      uuidGenerator: ({ header }) => header?.id?.toLowerCase() ?? '',
    }),
  );
}

/** Samsung Health has no anchors: each sync starts at the `lastSync` of the last successful one. */
async function resumeSamsungHealthSync(configuration: SyncConfiguration, beginsAt: string, user: RequestOwner) {
  const { graphqlClient, integration, queryTypes } = configuration;
  const { ehrId, ehrType, lastSync } = integration;
  const start = lastSync ?? beginsAt;
  // The start can lie in the future if the phone's clock was set back. Such a period has no
  // samples, so the sync stops here without an alert.
  if (Date.parse(start) > Date.now()) {
    logger.warn('Not syncing - startTime was after endTime', start, new Date().toISOString());
    return [];
  }
  const patientId = await fetchDatasetPatientId(graphqlClient, user);
  // The store is read inside `getData`, so that the new `lastSync` is taken before the read.
  const getData = () => whileSignedIn(() => readSamsungHealth(start, queryTypes), user);
  return wearablesSync.syncData({ ehrId, ehrType, patientId, getData });
}
