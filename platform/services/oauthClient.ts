import axios, { isAxiosError } from 'axios';
import { AuthRequest } from 'expo-auth-session';
import { AuthenticationError } from './authRequests';
import { openSignInPage } from './signInPage';

export type OAuthConfig = {
  endpoints: { authorizationEndpoint: string; tokenEndpoint: string; revocationEndpoint: string };
  clientId: string;
  /**
   * Where the server sends the user after signing in: on a phone a URL with the app's own `scheme` (`app.json`), in a
   * browser a page of the app's own origin.
   */
  redirectUri: string;
  scopes?: string[];
  usePKCE?: boolean;
};

export type TokenResult = {
  accessToken: string;
  /** In ISO format. Missing if the server doesn't say when the token expires. */
  accessTokenExpirationDate?: string;
  refreshToken?: string;
  idToken?: string;
};

const timeout = 30_000;

export const oauthClient = {
  /** Rejects if the user closes the sign-in page. */
  async authorize({ endpoints, ...client }: OAuthConfig): Promise<TokenResult> {
    const request = new AuthRequest(client);
    const session = await openSignInPage(request.makeAuthUrlAsync(endpoints), client.redirectUri);
    if (session.type !== 'success') throw new AuthenticationError('The sign-in page was closed', session.type);
    const response = request.parseReturnUrl(session.url);
    if (response.type !== 'success') {
      const { message, code } = ('error' in response && response.error) || {};
      throw new AuthenticationError(message ?? 'The sign-in has failed', code);
    }
    return requestTokens(endpoints.tokenEndpoint, {
      grant_type: 'authorization_code',
      client_id: client.clientId,
      redirect_uri: client.redirectUri,
      code: response.params.code ?? '',
      ...(request.codeVerifier && { code_verifier: request.codeVerifier }),
    });
  },

  refresh: ({ endpoints, clientId }: OAuthConfig, refreshToken: string): Promise<TokenResult> =>
    requestTokens(endpoints.tokenEndpoint, {
      grant_type: 'refresh_token',
      client_id: clientId,
      refresh_token: refreshToken,
    }),

  async revoke({ endpoints, clientId }: OAuthConfig, token: string): Promise<void> {
    await postForm(endpoints.revocationEndpoint, { client_id: clientId, token });
  },
};

async function requestTokens(endpoint: string, fields: Record<string, string>): Promise<TokenResult> {
  // The token's lifetime begins on the server, before a slow response arrives.
  const sentAt = Date.now();
  const { access_token, refresh_token, id_token, expires_in } = (await postForm(endpoint, fields)) ?? {};
  if (typeof access_token !== 'string' || !access_token) {
    throw new AuthenticationError('The server has sent no access token');
  }
  const expiry = new Date(sentAt + Number(expires_in) * 1000);
  return {
    accessToken: access_token,
    ...(Number.isFinite(expiry.getTime()) && { accessTokenExpirationDate: expiry.toISOString() }),
    ...(typeof refresh_token === 'string' && { refreshToken: refresh_token }),
    ...(typeof id_token === 'string' && { idToken: id_token }),
  };
}

/** Not the library's own requests: those have no timeout, and treat any response to a revocation as a success. */
async function postForm(endpoint: string, fields: Record<string, string>) {
  try {
    return (await axios.post(endpoint, new URLSearchParams(fields), { timeout })).data;
  } catch (failure) {
    // An axios error contains the request, and with it the tokens.
    const refusal = isAxiosError(failure) ? failure.response?.data : undefined;
    const message = failure instanceof Error ? failure.message : String(failure);
    throw new AuthenticationError(refusal?.error_description ?? message, refusal?.error);
  }
}
