/*
 * Sets up what the signed-in part of the app needs. Importing the module starts the social part
 * once; rendering then wraps the children in a nested list of context providers. The user's id
 * comes from the auth context, so this has to be rendered below the provider of that context.
 */
import { type ReactNode, useMemo } from 'react';
import { InvitationsContextProvider, useAppConsent } from '@/auth';
import { useAuth } from '@/common/contexts';
import { TodayContainer, useInstalledTilesRefresh } from '@/marketplace';
import { startSocial } from '@/src/social/startSocial';
import { TrackTileServiceProvider } from '@/src/trackers';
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
 * The hooks called here run above the listed providers, so they can't read the contexts that those
 * provide. Whatever needs one of them belongs in the list or below it.
 */
export function SignedInProviders({ children }: { children: ReactNode }) {
  const { userId } = useAuth();
  useAppConsent(userId);
  useInstalledTilesRefresh();
  /** Outermost first. Each can use the contexts listed before it. */
  const providers = useMemo(
    () => [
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
  // The list is rebuilt only for another `userId`; other renders pass on the same array.
  return <ProvidersList providers={providers}>{children}</ProvidersList>;
}
