/*
 * Checks the REST endpoints against a test cloud that is opened afresh before each test. The
 * table-driven part makes one call per case and compares the first request the cloud recorded:
 * method and URL, body, account, token and content type. The recording shows secrets as
 * `[hidden]`, so those cases prove that a secret field was sent, not what it held. Responses are
 * ignored there; the separate tests after the table cover a selection of them, such as the sign-up
 * flow, where each step needs the result of the one before.
 */
import { device } from '@/platform/device/device';
import { authManager } from '@/platform/services/authentication';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { restApiClient as rest } from './restApiClient';

type Expected = {
  /**
   * When absent, the recorded body must be an empty object.
   */
  body?: unknown;
  /** The consumer account when absent, no header when null. */
  account?: string | null;
  /**
   * When absent, the request must carry a bearer token.
   */
  withoutToken?: true;
  /**
   * When absent, JSON is expected if the case has a body, and no content type at all if it has
   * none.
   */
  type?: string;
};

let cloud: AppCloud;
beforeEach(async () => {
  // The cloud gets the same secret as the mocked client configuration below, so both sides of the
  // sign-in calls work from one value.
  cloud = await openCloud({ clientSecret: 'hush' });
  jest.spyOn(authManager, 'getAuthClientConfig').mockResolvedValue({ clientId: 'quorid-app', clientSecret: 'hush' });
});

/**
 * Spelled out here rather than imported from the endpoints, so that a change to the consent format
 * there fails these cases.
 */
const acceptance = (accepted: boolean) => ({ item: [{ linkId: 'acceptance', answer: [{ valueBoolean: accepted }] }] });
const version = `currentVersion=${device.version}`;
/**
 * The body as the cloud records it. The case itself sends the token `push`, which comes back as
 * `[hidden]`.
 */
const registration = { provider: 'GCM', deviceToken: '[hidden]', application: 'quorid' };
/**
 * Part of the expected body of the four calls that prove which app is asking: sign-up,
 * confirmation, login e-mail and code check.
 */
const appProof = { clientId: 'quorid-app', clientSecretHash: '[hidden]' };
const nobody = { username: 'nobody' };

/**
 * The first element is both the test's title and the exact `METHOD url` to expect, so the order of
 * query parameters matters. Arguments such as `a/b` show that an id stays a single path segment:
 * it must arrive as `a%2Fb`.
 */
const cases: [string, () => Promise<unknown>, Expected?][] = [
  ['GET /v1/accounts', () => rest.getAccounts()],
  ['GET /v1/googleapi/geocode?countryCode=US&postalCode=94103', () => rest.geocodeLookup('94103', 'US')],
  ['GET /v1/users/a%2Fb', () => rest.getUserProfile('a/b')],
  ['GET /v1/fhir/dstu3/$me', () => rest.getPatientId('lakeside'), { account: 'lakeside' }],
  ['GET /v1/ema/my-assessments', () => rest.emaClient().myAssessments()],
  [
    'POST /v1/device-endpoints',
    () => rest.updatePushToken({ ...registration, deviceToken: 'push' }),
    { body: registration },
  ],
  [
    'GET /v1/consent/directives/me?projectId=p&includeForm=true',
    () => rest.getConsentDirectives('p', 'lakeside'),
    { account: 'lakeside' },
  ],
  [
    'GET /v1/consent/projects/a%2Fb/default-form?active=true',
    () => rest.getDefaultConsent('a/b', 'lakeside'),
    { account: 'lakeside' },
  ],
  [
    'PATCH /v1/consent/directives/me/a%2Fb',
    () => rest.updateConsentDirective('a/b', 'lakeside', true),
    { account: 'lakeside', body: { status: 'active', response: acceptance(true) } },
  ],
  [
    'POST /v1/consent/directives/me',
    () => rest.updateProjectConsentDirective('p', 'lakeside', false),
    { account: 'lakeside', body: { projectId: 'p', status: 'rejected', consentForm: acceptance(false) } },
  ],
  [`GET /v1/features?project=Mobile&tag=ovra&${version}`, () => rest.getFeatureFlags('Mobile', 'ovra')],
  [
    `GET /v1/features-public?project=Mobile&tag=ovra&${version}`,
    () => rest.getPublicFeatureFlags('Mobile', 'ovra'),
    { withoutToken: true },
  ],
  [
    `GET /v1/chatbot-hosting/apps/q%2Fd/widgets/login/config?appVersion=${device.version}`,
    () => rest.getChatbotWidgetConfig('q/d', 'login', false),
    { withoutToken: true },
  ],
  [
    `GET /v1/chatbot-hosting/authenticated/apps/qd/widgets/support/config?appVersion=${device.version}`,
    () => rest.getChatbotWidgetConfig('qd', 'support', true),
  ],
  ['POST /qd/auth/v1/setup', () => rest.accountSetup(), { account: null }],
  ['GET /v1/identities', () => rest.getIdentities()],
  [
    'POST /v1/identities',
    () => rest.linkIdentity({ identityToken: 'i', norvaleClientId: 'n', oidcClientId: 'o' }),
    { body: { identityToken: '[hidden]', norvaleClientId: 'n', oidcClientId: 'o' } },
  ],
  [
    'POST /v1/client-tokens',
    () => rest.exchangeClientTokens('a', 'target'),
    { body: { accessToken: '[hidden]', targetClientId: 'target' } },
  ],
  ['GET /auth/v1/api/client-id?subDomain=a%2Fb', () => rest.getCustomAuthClient('a/b'), { withoutToken: true }],
  [
    'POST /hosted/oauth2/token',
    () =>
      rest.exchangeAuthCodeForCognitoCredentials({
        url: `${cloud.origin}/hosted/oauth2/token`,
        code: 'code',
        clientId: 'client',
        verifier: 'verifier',
        redirectURI: 'app://back',
      }),
    {
      withoutToken: true,
      type: 'application/x-www-form-urlencoded',
      body: {
        grant_type: 'authorization_code',
        redirect_uri: 'app://back',
        client_id: 'client',
        code: '[hidden]',
        code_verifier: '[hidden]',
      },
    },
  ],
  [
    'POST /auth/v1/api/signup',
    () => rest.signUp({ ...nobody, firstName: 'No', lastName: 'Body', email: 'no@example.org', password: 'weak' }),
    {
      withoutToken: true,
      body: {
        ...nobody,
        ...appProof,
        givenName: 'No',
        familyName: 'Body',
        email: 'no@example.org',
        password: '[hidden]',
        originalUrl: 'com.norvale.quorid',
      },
    },
  ],
  [
    'POST /auth/v1/api/confirm',
    () => rest.confirmSignUp({ ...nobody, code: '1' }),
    { withoutToken: true, body: { ...nobody, ...appProof, code: '[hidden]' } },
  ],
  [
    'POST /auth/v1/api/passwordless-auth',
    () => rest.sendLoginEmail({ ...nobody, routeName: 'login' }),
    {
      withoutToken: true,
      body: { ...nobody, ...appProof, loginAppBasePath: 'ovra/v1/login', appsBaseUri: expect.stringMatching(/:\d+$/) },
    },
  ],
  [
    'POST /auth/v1/api/passwordless-auth/verify',
    () => rest.verifyChallengeCode({ ...nobody, session: 's', code: '1' }),
    { withoutToken: true, body: { ...nobody, ...appProof, session: '[hidden]', code: '[hidden]' } },
  ],
  ['GET /v1/ovra-public/stats', () => rest.globalCircleStats(), { withoutToken: true }],
];

// The default account applies only when the case leaves it undefined. An explicit null passes
// through and means that no header may be sent.
test.each(cases)('%s', async (name, call, { body, account = 'norvaleovra', withoutToken, type } = {}) => {
  // Drops whatever was recorded earlier, so that the first request read below belongs to this
  // call.
  cloud.clear();
  await call().catch(() => {}); // The responses are tested below.
  const [request] = cloud.requests();
  // If the call sent nothing, this compares `undefined undefined` with the name and fails with a
  // readable difference instead of a TypeError.
  expect(`${request?.method} ${request?.url}`).toBe(name);
  expect(request?.body).toEqual(body ?? {});
  // A missing header reads as undefined, so it is turned into null to match the way the cases
  // write it.
  expect(request?.headers['norvale-account'] ?? null).toBe(account);
  expect(request?.headers.authorization).toBe(withoutToken ? undefined : 'Bearer [hidden]');
  expect(request?.headers['content-type']).toBe(type ?? (body ? 'application/json' : undefined));
});

/**
 * Returns the first six-digit run in the newest message to the address, or an empty string if
 * there is no message or no code. Taking the newest matters because the sign-up test receives two
 * codes at the same address.
 */
const codeIn = (email: string) => {
  const texts = cloud.data.messages.all().filter(({ to }) => to === email);
  return /\d{6}/.exec(texts.at(-1)?.text ?? '')?.[0] ?? '';
};
/**
 * `expect.any(String)` doesn't match undefined, so this also catches a token lost while the
 * response fields are renamed.
 */
const tokens = { accessToken: expect.any(String), refreshToken: expect.any(String), identityToken: expect.any(String) };

test('a new user signs up, confirms the e-mail address and signs in by e-mail', async () => {
  const newcomer = { firstName: 'Ada', lastName: 'Byron', email: 'ada@example.org', username: 'ada' };
  await expect(rest.signUp({ ...newcomer, password: 'Difference-1843' })).resolves.toBeUndefined();
  await expect(rest.confirmSignUp({ username: 'ada', code: codeIn(newcomer.email) })).resolves.toEqual(tokens);

  // The code must be read after this call resolves; before that, the newest message is still the
  // one from sign-up. The session ties the code to this login attempt and goes back with it.
  const { session } = await rest.sendLoginEmail({ username: 'ada', routeName: 'login' });
  const code = codeIn(newcomer.email);
  await expect(rest.verifyChallengeCode({ username: 'ada', session, code })).resolves.toEqual(tokens);
});

test("an organisation's sign-in URLs are read from its issuer, with or without a trailing slash", async () => {
  const { data } = await rest.getCustomAuthClient('lakeside');
  const issuer = data.customIdentityProvider?.oidcIssuer ?? '';
  const endpoints = { authorizationEndpoint: expect.any(String), tokenEndpoint: expect.any(String) };
  await expect(rest.getProviderConfiguration(issuer)).resolves.toEqual(endpoints);
  await expect(rest.getProviderConfiguration(`${issuer}/`)).resolves.toEqual(endpoints);
});

// These bytes aren't valid UTF-8, so treating the picture as text anywhere on the way up or down
// would change them.
test('a profile picture is uploaded unchanged', async () => {
  const { data } = await rest.uploadUserProfilePic(new Uint8Array([255, 216, 255]).buffer);
  const picture = await rest.client.get(data.downloadUrl, { responseType: 'arraybuffer' });
  expect([...new Uint8Array(picture.data)]).toEqual([255, 216, 255]);
});

test('ping reports whether the server is reachable', async () => {
  await expect(rest.ping()).resolves.toBe(true);
  // From here the server answers with errors. `ping` must turn the rejection into false rather
  // than pass it on.
  cloud.mode('500');
  await expect(rest.ping()).resolves.toBe(false);
});

test('signing out everywhere', async () => {
  await expect(rest.globalLogout()).resolves.toMatchObject({ status: 200 });
  // The filter counts only this method and path, so the test fails if the request is missing or
  // sent twice.
  expect(cloud.requests('GET /v1/user/global-logout')).toHaveLength(1);
});

test('deleting the account', async () => {
  await rest.deleteUser();
  expect(cloud.requests('DELETE /v1/user')).toHaveLength(1);
});
