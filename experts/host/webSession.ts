import { APIConfig } from '@/core/config';
import { getRefreshedAccessToken } from '@/core/session';
import { tokenClaims } from '@/platform/device/crypto';

/** Where our web apps keep the signed-in session in their local storage. */
export const ZRT_SESSION_STORAGE_KEY = '@@norvale/store/auth';

/** The name of a URL parameter and of a storage item. Both hold the nonce of the last sign-in. */
const marker = 'knock-knock';

type Session = Parameters<typeof getRefreshedAccessToken>[0];

/** The session as our web apps store it. Rejects if nobody is signed in. */
export async function authData(authorizer: Session) {
  const { accessToken, refreshToken, idToken } = await getRefreshedAccessToken(authorizer);
  const { exp, client_id } = tokenClaims(accessToken);
  return {
    isAuthenticated: true,
    isProcessing: false,
    expiresAt: Number(exp) * 1000,
    accessToken,
    refreshToken,
    idToken,
    jwtPayload: null,
    email: null,
    oauthClientId: client_id,
    error: null,
    errorDescription: null,
  };
}

/** A page of the signed-in user in our web app. */
export const buildUrl = (path: string, params: Record<string, string>, nonce: string) =>
  `${APIConfig.appsBaseUrl}/me/${path}?${new URLSearchParams({ ...params, [marker]: nonce })}`;

/**
 * A script that signs the page in once for each nonce. Later loads keep what the web app has stored since, such as
 * tokens that it refreshed or a sign-out.
 */
export async function sessionInjectionScript(nonce: string, authorizer: Session) {
  const session = JSON.stringify(await authData(authorizer));
  const [key, value, mark, id] = [ZRT_SESSION_STORAGE_KEY, session, marker, nonce].map((text) => JSON.stringify(text));
  return `
    if (window.localStorage.getItem(${mark}) !== ${id}) {
      window.localStorage.clear();
      window.localStorage.setItem(${key}, ${value});
      window.localStorage.setItem(${mark}, ${id});
    }`;
}
