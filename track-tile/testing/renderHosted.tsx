/*
 * Mounts a view on top of a working track tile service. `renderHosted` signs in at the test cloud,
 * puts the user id in the store and only then renders `Host`, so the first render already finds a
 * signed-in user. `Host` builds the service with a hook, which needs a component around it; that
 * is why the children are a function that receives the service.
 */
import { render } from '@testing-library/react';
import axios from 'axios';
import { type ReactNode, useState } from 'react';
import type { TestCloud } from '@/cloud/testing';
import { authSignIn, store } from '@/core/store';
import { useAxiosTrackTileService } from '../sync/serviceContext';
import type { TrackTileService } from '../sync/trackTileService';

type Props = {
  cloud: TestCloud;
  token: string;
  children: (service: TrackTileService) => ReactNode;
};

function Host({ cloud, token, children }: Props) {
  // The initializer runs on the first render only, so later renders keep the same axios instance.
  const [axiosInstance] = useState(() =>
    axios.create({ baseURL: `${cloud.address}/v1`, headers: { Authorization: `Bearer ${token}` } }),
  );
  const [project] = cloud.data.projects.all();
  const service = useAxiosTrackTileService({
    axiosInstance,
    accountSettings: { account: project?.accountId ?? '', project: project?.id ?? '', includePublicTrackers: false },
    datastoreSettings: { account: 'norvaleovra', project: 'everybody' },
  });
  return children(service);
}

/** Draws views for the signed-in demo person, with a service that talks to the test server. */
export function renderHosted(cloud: TestCloud, children: Props['children']) {
  const { accessToken, userId } = cloud.signIn();
  store.dispatch(authSignIn({ userId }));
  render(
    <Host cloud={cloud} token={accessToken}>
      {children}
    </Host>,
  );
}
