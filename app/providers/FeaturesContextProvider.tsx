/*
 * Requests the feature flags of one project and tag once authentication has finished loading, and
 * provides the outcome as a record that is loading, loaded or failed.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useAuth } from '@/common/contexts';
import { ProjectFeaturesContext, type ProjectFeaturesRecord } from '@/common/contexts/projectFeatures';
import { reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';

const FEATURES_PROJECT = 'ZRT';
const FEATURES_TAG = 'outcomes';

export function FeaturesContextProvider({ children }: { children: ReactNode }) {
  const { loading } = useAuth();
  const [features, setFeatures] = useState<ProjectFeaturesRecord>({ loading: true });
  useEffect(() => {
    // The effect runs again when `loading` turns false, and only then sends the request. If
    // authentication loads again later, the flags are requested anew, while the former record
    // stays in place until the response.
    if (loading) return;
    restApiClient.getFeatureFlags(FEATURES_PROJECT, FEATURES_TAG).then(
      ({ data }) => setFeatures({ loading: false, data }),
      (failure) => {
        console.warn('The toggles of the project could not be loaded', reducedFailure(failure));
        setFeatures({ loading: false, error: failure });
      },
    );
  }, [loading]);
  return <ProjectFeaturesContext value={features}>{children}</ProjectFeaturesContext>;
}
