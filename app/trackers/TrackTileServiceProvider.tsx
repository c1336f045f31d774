import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { useActiveAccount, useAppConfig } from '@/common/contexts';
import { APIConfig, CONSUMER_ACCOUNT_ID } from '@/core/config';
import { restApiClient } from '@/core/rest';
import { type TrackTileService, useAxiosTrackTileService } from '@/track-tile';

/** Pillars and ordinary trackers may store their values in different datastores. */
export type ServiceKind = 'pillar' | 'tracker';

const consumerStore = { account: CONSUMER_ACCOUNT_ID, project: APIConfig.zrt.ovraDatasetIdentifier };

/**
 * The account is undefined during a refetch. Recreating the services then would lose their caches and unsaved changes.
 */
function useLastKnownAccount() {
  const { data } = useActiveAccount();
  const [known, setKnown] = useState(data);
  if (data?.accountId && data !== known) setKnown(data);
  return data?.accountId ? data : known;
}

/** Trackers always come from the active project. Their values are in its own datastore or in the consumer account. */
function useServiceOfKind(kind: ServiceKind): TrackTileService {
  const { accountId = '', projectId = '', patientId } = useLastKnownAccount() ?? {};
  const { pillarSettings, trackTileSettings } = useAppConfig();
  const project = { account: accountId, project: projectId };
  const usesOwnStore = (kind === 'pillar' ? pillarSettings : trackTileSettings)?.useAccountFhirStore;
  return useAxiosTrackTileService({
    axiosInstance: restApiClient.client,
    accountSettings: { ...project, includePublicTrackers: false },
    datastoreSettings: usesOwnStore ? project : consumerStore,
    patientId: usesOwnStore ? patientId : undefined,
  });
}

const ServicesContext = createContext<Partial<Record<ServiceKind, TrackTileService>>>({});

export function TrackTileServiceProvider({ children }: { children?: ReactNode }) {
  const pillar = useServiceOfKind('pillar');
  const tracker = useServiceOfKind('tracker');
  const services = useMemo(() => ({ pillar, tracker }), [pillar, tracker]);
  return <ServicesContext value={services}>{children}</ServicesContext>;
}

/** The app's shared service of this kind. A component outside the provider gets its own. */
export function useAppTrackTileService(kind: ServiceKind) {
  const own = useServiceOfKind(kind);
  return useContext(ServicesContext)[kind] ?? own;
}
