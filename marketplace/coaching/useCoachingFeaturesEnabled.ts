import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { useAccountFeaturesQuery } from '../learning.generated';
import { coachingOfAccounts } from './coachingRules';

const storageKey = 'force-enable-coaching-features';

const overrideState = makeVar<'loading' | 'forced' | 'unset'>('loading');
resetBeforeTest(() => void overrideState('loading'));

async function readOverride() {
  const before = overrideState();
  const stored = await storage.getItem(storageKey).catch(errorClient.notify);
  // The user may have changed the override while storage was being read: keep that newer state.
  if (overrideState() === before) overrideState(typeof stored === 'string' ? 'forced' : 'unset');
}

async function override() {
  await setItemAsyncStorage(storageKey, 'forced');
  overrideState('forced');
}

async function resetOverride() {
  await storage.removeItem(storageKey);
  overrideState('unset');
}

/** Whether coaching may be offered. Organisations can turn it off, and the user can force it back on. */
export function useCoachingFeaturesEnabled() {
  const state = useReactiveVar(overrideState);
  useEffect(() => void readOverride(), []);
  const query = useAccountFeaturesQuery();

  const loading = state === 'loading' || query.loading;
  // If the accounts can't be read, coaching stays on.
  const { isEnabled, hasAccountWithFeature } = coachingOfAccounts(query.data?.accounts ?? []);
  return {
    isEnabled: !loading && (isEnabled || state === 'forced'),
    hasAccountWithFeature: !loading && hasAccountWithFeature,
    override,
    resetOverride,
    loading,
  };
}
