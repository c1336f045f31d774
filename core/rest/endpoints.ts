/*
 * Builds the app's REST calls on top of an axios client passed in by the caller. Paths are
 * relative to that client's base URL unless a call spreads in one of the small config fragments,
 * which change the host, leave out the token or name an account. Those fragments work together
 * with `authorizeRequest`, which reads `withCredentials` and the `Norvale-Account` header before
 * every attempt. Many calls return the whole axios response, while the sign-in calls and a few
 * others unwrap it and rename its fields, so check the return type before using a result.
 */
import type { AxiosInstance } from 'axios';
import { APIConfig, AppConfig, AppConfigWithQD, bundleId } from '@/core/config';
import { getAuthUserId } from '@/core/store';
import { device } from '@/platform/device/device';
import { getClientIdAndSecretHashUsingUsername } from './secretHash';
import { UPLOAD_TIME_LIMIT } from './timeLimit';

/**
 * The numbers are written out so that reordering the members can't change their values.
 */
export enum AssessmentInputMethod {
  SingleSelect = 0,
  MultiSelect = 1,
}

type ConsentQuestion = { linkId?: string; type: string; text?: string; required?: boolean };
export type ConsentForm = { id: string; title?: string; version?: string; item?: ConsentQuestion[] };
export type ConsentDirective = {
  id: string;
  /**
   * Answers sent from here are only `active` or `rejected`; `proposed` can only come from the
   * server.
   */
  status: 'proposed' | 'active' | 'rejected';
  form?: ConsentForm;
  except?: { type: string; class?: { system: string; code: string }[] }[];
};
export type FeatureFlags = Record<string, boolean>;
export type ChatbotWidgetConfig = {
  widgetLoaderURL: string;
  widgetOptions: { widgetSettings?: Record<string, unknown>; conversationMetadata?: Record<string, unknown> };
};
export type PushRegistration = { provider: string; deviceToken: string; application: string };
export type SignInTokens = { accessToken?: string; refreshToken?: string; identityToken?: string };
export type CustomAuthClient = {
  clientId: string;
  customIdentityProvider?: { type: string; clientId: string; oidcIssuer: string };
};
export type LinkedIdentity = { issuer: string; expiresAt?: string };
export type IdentityLink = { identityToken: string; norvaleClientId: string; oidcClientId: string };

/**
 * The server says `idToken` where the rest of the app says `identityToken`; `signInTokens`
 * translates.
 */
type SignInResponse = { accessToken?: string; refreshToken?: string; idToken?: string };

/**
 * `authorizeRequest` attaches a token unless this is exactly false. While nobody is signed in,
 * such a request also gets no owner, so it can outlive the sign-in it is part of.
 */
const withoutToken = { withCredentials: false };
const onAppsService = { baseURL: APIConfig.appsBaseUrl, withCredentials: false };
/**
 * For full URLs supplied by the caller. The empty base replaces the client's own, and without a
 * token the user's credentials don't go to that other host.
 */
const anywhere = { baseURL: '', withCredentials: false };

/**
 * `authorizeRequest` keeps an account set here and fills in the consumer account when there is
 * none. An empty string means that no account header is sent, which `accountSetup` relies on.
 */
const inAccount = (accountId: string) => ({ headers: { 'Norvale-Account': accountId } });
const consentStatus = (accepted: boolean) => (accepted ? 'active' : 'rejected');
/**
 * The answer is sent for a refusal too: `false` gives `valueBoolean: false` next to the status
 * `rejected`.
 */
const consentAnswer = (accepted: boolean) => ({
  item: [{ linkId: 'acceptance', answer: [{ valueBoolean: accepted }] }],
});
const signInTokens = ({ accessToken, refreshToken, idToken }: SignInResponse): SignInTokens => ({
  accessToken,
  refreshToken,
  identityToken: idToken,
});

export const createEndpoints = (client: AxiosInstance) => {
  // Returns a request config instead of sending it, so that the public variant can add
  // `withoutToken`. For `/features`, `Mobile` and `ovra` the URL becomes
  // `/features?project=Mobile&tag=ovra&currentVersion=` plus the app's version.
  const flags = (path: string, project: string, tag: string) => ({
    url: path,
    params: { project, tag, currentVersion: device.version },
  });
  // Declared outside the returned object so that `ping` can call it too.
  const globalCircleStats = () => client.get<unknown>('/ovra-public/stats', withoutToken);

  return {
    // The user
    deleteUser: () => client.delete<unknown>('/user'),
    getUserProfile: (userId: string) => client.get<unknown>(`/users/${encodeURIComponent(userId)}`),
    // The user id is read at the moment of the call, so somebody must be signed in. The upload has
    // its own time limit in place of the client's.
    uploadUserProfilePic: (image: Blob | ArrayBuffer) =>
      client.put<{ downloadUrl: string }>(`/users/${encodeURIComponent(getAuthUserId())}/picture`, image, {
        headers: { 'Content-Type': 'image/jpeg' },
        timeout: UPLOAD_TIME_LIMIT,
      }),
    getAccounts: () => client.get<{ accounts: { id: string; name: string; products?: string[] }[] }>('/accounts'),
    getPatientId: (accountId: string) => client.get<unknown>('fhir/dstu3/$me', inAccount(accountId)),
    geocodeLookup: (postalCode: string, countryCode: string) =>
      client.get<unknown>('/googleapi/geocode', { params: { countryCode, postalCode } }),
    // A POST isn't retried after a lost connection unless it is marked idempotent. Registering the
    // same token again is harmless, so this one is.
    updatePushToken: (registration: PushRegistration) =>
      client.post<unknown>('/device-endpoints', registration, { idempotent: true }),
    emaClient: () => ({
      myAssessments: async () => (await client.get<unknown>('/ema/my-assessments')).data,
    }),

    // Consent
    getConsentDirectives: (projectId: string, accountId: string) =>
      client.get<{ items: ConsentDirective[] }>('/consent/directives/me', {
        params: { projectId, includeForm: true },
        ...inAccount(accountId),
      }),
    getDefaultConsent: (projectId: string, accountId: string) =>
      client.get<ConsentForm>(
        `/consent/projects/${encodeURIComponent(projectId)}/default-form?active=true`,
        inAccount(accountId),
      ),
    // Answers an existing directive, found by its own id. The answer travels as `response` here
    // but as `consentForm` in the call below, which knows only the project.
    updateConsentDirective: (directiveId: string, accountId: string, accepted: boolean) =>
      client.patch<unknown>(
        `/consent/directives/me/${encodeURIComponent(directiveId)}`,
        { status: consentStatus(accepted), response: consentAnswer(accepted) },
        inAccount(accountId),
      ),
    updateProjectConsentDirective: (projectId: string, accountId: string, accepted: boolean) =>
      client.post<ConsentDirective>(
        '/consent/directives/me',
        { projectId, status: consentStatus(accepted), consentForm: consentAnswer(accepted) },
        inAccount(accountId),
      ),

    // Settings and public statistics
    getFeatureFlags: (project: string, tag: string) => client.request<FeatureFlags>(flags('/features', project, tag)),
    getPublicFeatureFlags: (project: string, tag: string) =>
      client.request<FeatureFlags>({ ...flags('/features-public', project, tag), ...withoutToken }),
    // `authenticated` decides two things that must agree: the path and whether a token is sent.
    // For `q/d`, `login` and false, the path is
    // `/chatbot-hosting/apps/q%2Fd/widgets/login/config`, without a token.
    getChatbotWidgetConfig: (appId: string, widgetId: string, authenticated: boolean) =>
      client.get<ChatbotWidgetConfig>(
        `/chatbot-hosting${authenticated ? '/authenticated' : ''}/apps/${encodeURIComponent(appId)}/widgets/${encodeURIComponent(widgetId)}/config`,
        { params: { appVersion: device.version }, ...(authenticated ? {} : withoutToken) },
      ),
    globalCircleStats,
    // Never rejects: an error status counts as unreachable just like a missing response.
    ping: () =>
      globalCircleStats().then(
        () => true,
        () => false,
      ),

    // Sessions and identities
    accountSetup: () =>
      client.post<unknown>(`/${AppConfigWithQD.appId}/auth/v1/setup`, undefined, {
        baseURL: APIConfig.appsBaseUrl,
        idempotent: true,
        ...inAccount(''),
      }),
    // A request cancelled through `signal` is neither reported nor retried.
    globalLogout: (signal?: AbortSignal) => client.get<unknown>('/user/global-logout', { signal }),
    exchangeClientTokens: (accessToken: string, targetClientId: string) =>
      client.post<{ code: string }>('client-tokens', { accessToken, targetClientId }),
    getIdentities: () => client.get<{ items: LinkedIdentity[] }>('/identities'),
    linkIdentity: (identity: IdentityLink) => client.post<unknown>('/identities', identity, { withCredentials: true }),
    getCustomAuthClient: (subDomain: string) =>
      client.get<CustomAuthClient>(`/auth/v1/api/client-id?subDomain=${encodeURIComponent(subDomain)}`, onAppsService),
    // One trailing slash is removed, so both spellings of an issuer lead to the same document.
    // Either endpoint may be undefined if the provider leaves it out.
    getProviderConfiguration: async (issuer: string) => {
      const { data } = await client.get<{ authorization_endpoint?: string; token_endpoint?: string }>(
        `${issuer.replace(/\/$/, '')}/.well-known/openid-configuration`,
        anywhere,
      );
      return { authorizationEndpoint: data.authorization_endpoint, tokenEndpoint: data.token_endpoint };
    },
    // Not marked idempotent, so it isn't resent after a lost connection: an authorization code can
    // be redeemed only once.
    exchangeAuthCodeForCognitoCredentials: async (grant: {
      url: string;
      code: string;
      clientId: string;
      verifier: string;
      redirectURI: string;
    }): Promise<SignInTokens> => {
      // The token endpoint expects a form, not JSON, hence the string body and the explicit
      // content type below.
      const form = new URLSearchParams({
        grant_type: 'authorization_code',
        redirect_uri: grant.redirectURI,
        client_id: grant.clientId,
        code: grant.code,
        code_verifier: grant.verifier,
      });
      const { data } = await client.post<{ access_token?: string; id_token?: string; refresh_token?: string }>(
        grant.url,
        form.toString(),
        { ...anywhere, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
      );
      return { accessToken: data.access_token, identityToken: data.id_token, refreshToken: data.refresh_token };
    },

    // Sign-up and sign-in by e-mail
    signUp: async (account: {
      firstName: string;
      lastName: string;
      email: string;
      username: string;
      password: string;
    }): Promise<void> => {
      // The secret hash depends on the username, so both must come from the same account. If
      // computing it fails, nothing is sent.
      await client.post<unknown>(
        '/auth/v1/api/signup',
        {
          givenName: account.firstName,
          familyName: account.lastName,
          email: account.email,
          username: account.username,
          password: account.password,
          ...(await getClientIdAndSecretHashUsingUsername(account.username)),
          originalUrl: bundleId,
        },
        onAppsService,
      );
    },
    // Confirming also signs the user in: the response already holds the tokens.
    confirmSignUp: async ({ username, code }: { username: string; code: string }) => {
      const { data } = await client.post<SignInResponse>(
        '/auth/v1/api/confirm',
        { username, code, ...(await getClientIdAndSecretHashUsingUsername(username)) },
        onAppsService,
      );
      return signInTokens(data);
    },
    // The returned `session` must be passed to `verifyChallengeCode` with the code from the
    // e-mail. With the app id `ovra` and the route `login`, the base path is `ovra/v1/login`.
    sendLoginEmail: async ({ username, routeName }: { username: string; routeName: string }) => {
      const { data } = await client.post<{ session: string }>(
        '/auth/v1/api/passwordless-auth',
        {
          username,
          ...(await getClientIdAndSecretHashUsingUsername(username)),
          loginAppBasePath: `${AppConfig.appId}/v1/${routeName}`,
          appsBaseUri: APIConfig.appsBaseUrl,
        },
        onAppsService,
      );
      return data;
    },
    // `session` comes from `sendLoginEmail`, and the username must be the one used there.
    verifyChallengeCode: async ({ username, session, code }: { username: string; session: string; code: string }) => {
      const { data } = await client.post<SignInResponse>(
        '/auth/v1/api/passwordless-auth/verify',
        { username, ...(await getClientIdAndSecretHashUsingUsername(username)), session, code },
        onAppsService,
      );
      return signInTokens(data);
    },
  };
};
