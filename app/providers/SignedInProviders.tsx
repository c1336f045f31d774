/*
 * Runs the hooks and nests the providers that belong to a signed-in user. The user's id ties them
 * together: it goes to the consent hook, to the profile's provider and into the key of the list.
 * The hooks run above that keyed list, so a change of user re-renders them with the new id, while
 * the providers and the children are mounted afresh.
 */
import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useMemo } from 'react';
import { startSocial } from '@/app/social/startSocial';
import { TrackTileServiceProvider } from '@/app/trackers';
import { InvitationsContextProvider, useAppConsent } from '@/auth';
import { useAuth } from '@/common/contexts';
import { useLocalCache } from '@/health/local-cache/useLocalCache';
import { MutationResponseCacheContainer } from '@/health/pending/MutationResponseCacheContainer';
import { TodayContainer, useInstalledTilesRefresh } from '@/marketplace';
import {
  initializeActivityScreenCache,
  initializeMindfulScreenCache,
  initializeNutritionScreenCache,
} from '@/pillars/catalogues';
import { WearablesContextProvider } from '@/wearables';
import { ActiveAccountContextProvider } from './ActiveAccountContextProvider';
import { AppConfigProvider } from './AppConfigProvider';
import { FeaturesContextProvider } from './FeaturesContextProvider';
import { buildProviderPropsMap, ProvidersList } from './ProvidersList';
import { RequiredWearablesProvider } from './RequiredWearablesProvider';
import { UserProfileContextProvider } from './UserProfileContextProvider';

// Called here rather than in `startApp`, to keep this code out of the signed-out bundle.
startSocial();

/**
 * Outside the component, so that `useLocalCache` gets the same array at every render.
 */
const cacheInitializers = [initializeActivityScreenCache, initializeNutritionScreenCache, initializeMindfulScreenCache];

export function SignedInProviders({ children }: { children: ReactNode }) {
  // When the id changes from ana to ben, the memo builds a list with ben's id for the profile, and
  // the new key unmounts everything below that was ana's.
  const { userId } = useAuth();
  useAppConsent(userId);
  useInstalledTilesRefresh();
  // Reading the client from the context creates it if nothing has asked for it before. This
  // component therefore has to be rendered inside `GraphQLClientProvider`.
  useLocalCache(useApolloClient(), cacheInitializers);
  /** Outermost first. Each can use the contexts listed before it. */
  const providers = useMemo(
    () => [
      buildProviderPropsMap(MutationResponseCacheContainer, {}),
      buildProviderPropsMap(UserProfileContextProvider, { userId }),
      buildProviderPropsMap(InvitationsContextProvider, {}),
      buildProviderPropsMap(ActiveAccountContextProvider, {}),
      buildProviderPropsMap(AppConfigProvider, {}),
      buildProviderPropsMap(FeaturesContextProvider, {}),
      buildProviderPropsMap(WearablesContextProvider, {}),
      buildProviderPropsMap(RequiredWearablesProvider, {}),
      buildProviderPropsMap(TodayContainer, {}),
      buildProviderPropsMap(TrackTileServiceProvider, {}),
    ],
    [userId],
  );
  // A new user starts with new providers: these hold the former user's data.
  return (
    <ProvidersList key={userId} providers={providers}>
      {children}
    </ProvidersList>
  );
}
