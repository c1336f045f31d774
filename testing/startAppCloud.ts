import { startCloud } from '@/cloud/testing';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration.fake';

/** A fresh server that the app talks to. Modules read its address while they load, so a test imports them after this. */
export async function startAppCloud(options?: Parameters<typeof startCloud>[0]) {
  const cloud = await startCloud(options);
  nativeConfiguration.apiOrigin = cloud.address;
  const { restApiClient } = await import('@/core/rest');
  const { authSignIn, authSignOut, store } = await import('@/core/store');
  return {
    ...cloud,
    /** Somebody uses the app, without having asked the server for it. */
    openSession(name?: string) {
      const session = cloud.signIn(name);
      store.dispatch(authSignIn({ userId: session.userId }));
      restApiClient._setAuthToken(session.accessToken);
      return session;
    },
    closeSession() {
      restApiClient._setAuthToken();
      store.dispatch(authSignOut());
    },
  };
}

export type AppCloud = Awaited<ReturnType<typeof startAppCloud>>;
