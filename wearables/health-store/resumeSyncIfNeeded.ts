import type { ApolloClient } from '@apollo/client';
import { errors, presentKWError } from '@/core/errors';
import { requestOwner } from '@/core/session';
import { setItemAsyncStorage } from '@/core/storage';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { logger } from '../logger';
import { getImmunizationsRequestedKey, immunizationsRequested } from './immunizationFlag';
import { type PillarSyncChanges, pillarChangesOf } from './pillarChanges';

/** Syncs the phone's health stores from anywhere, without the provider. Resolves with nothing after an alert. */
export async function resumeSyncIfNeeded(graphqlClient: ApolloClient): Promise<PillarSyncChanges | undefined> {
  const user = requestOwner();
  try {
    const hasStore = (await ZQWearablesSync.isHealthKitAllowed()) || (await ZQWearablesSync.isSamsungHealthAllowed());
    if (!hasStore) return pillarChangesOf([]);
    const { syncConnectedStores } = await import('./resumeSync');
    return pillarChangesOf(await syncConnectedStores(graphqlClient, user));
  } catch (failure) {
    logger.warn('Error in syncing wearables data for resumeSyncIfNeeded', failure);
    await presentKWError(errors.ERROR_SYNCING_WEARABLES(failure));
    return undefined;
  }
}

/** Adds immunizations to the permissions that a sync asks for, and syncs. Does nothing if they were added before. */
export async function requestImmunizations(graphqlClient: ApolloClient) {
  if ((await immunizationsRequested()) === 'true') return;
  await setItemAsyncStorage(getImmunizationsRequestedKey(), 'true');
  await resumeSyncIfNeeded(graphqlClient);
}
