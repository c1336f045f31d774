/*
 * Tests the account and project contexts, and the reads that depend on them, against the cloud
 * that `openKit` returns. `Screen` adds what the hooks return to `shown` at every render. The
 * tests wait on the last entry through `now`, or search the whole list for a value that must not
 * appear even for one render. Tests that change the account or the user empty `shown` first, so
 * that earlier renders don't count.
 */
import { waitFor } from '@testing-library/react';
import { jonasId } from '@/cloud/seeds/people';
import { harbor, lakeside } from '@/cloud/seeds/projects';
import { storage } from '@/platform/device/storage';
import { defaultHttpInstance } from '../api/useHttpClient';
import { useAppConfig } from '../home/useAppConfig';
import { useUser } from '../settings/useUser';
import { useAuth } from '../sign-in/useAuth';
import { openKit, signInAs } from '../testing/openKit';
import { ActiveAccountContextProvider, useActiveAccount } from './useActiveAccount';
import { ActiveProjectContextProvider, useActiveProject } from './useActiveProject';
import { type SubjectProject, useMe } from './useMe';

type Shown = {
  account?: string;
  subjects?: SubjectProject[];
  projectId?: string;
  tiles?: string[];
  /**
   * Comes from `isFetched`, so it tells that the app config has been requested and answered, not
   * that there are tiles.
   */
  isConfigured: boolean;
  email?: string;
  error?: Error | null;
};

/**
 * After a change of account, the stored project id still belongs to the former account.
 * `chooseProject` warns about it before it takes the first project.
 */
const ignoreWarnings = () => jest.spyOn(console, 'warn').mockImplementation(() => {});

/** What the signed-in screens have shown, render by render. */
let shown: Shown[] = [];
/**
 * `Screen` puts the context's function here at each render, so that a test can change the account
 * from outside React. Use it only after the app has rendered.
 */
let setActiveAccountId: ReturnType<typeof useActiveAccount>['setActiveAccountId'];

beforeEach(() => {
  shown = [];
});

function Screen() {
  const active = useActiveAccount();
  const appConfig = useAppConfig();
  const user = useUser();
  setActiveAccountId = active.setActiveAccountId;
  // Done while rendering and not in an effect, so that a render which is replaced before it
  // reaches the screen is recorded as well.
  shown.push({
    account: active.account?.id,
    subjects: useMe().data,
    projectId: useActiveProject().activeProject?.id,
    tiles: appConfig.data?.homeTab?.appTiles?.map(({ title }) => title),
    isConfigured: appConfig.isFetched,
    email: user.data?.profile?.email,
    error: active.error ?? appConfig.error,
  });
  return null;
}

/**
 * Has no check of `isLoggedIn`, so the providers and their state stay mounted through a sign-out.
 * They have to drop the former user's data themselves.
 */
const MountedApp = ({ accountId }: { accountId?: string }) => (
  <ActiveAccountContextProvider accountIdToSelect={accountId}>
    <ActiveProjectContextProvider>
      <Screen />
    </ActiveProjectContextProvider>
  </ActiveAccountContextProvider>
);

/**
 * Unmounts the providers when the user signs out, which discards their state.
 */
const App = (props: { accountId?: string }) => useAuth().isLoggedIn && <MountedApp {...props} />;

const now = () => shown.at(-1);
const atLakeside = {
  account: lakeside.accountId,
  projectId: lakeside.projectId,
  tiles: ['My Study Progress', 'Clinic Visits', 'Lakeside Trails'],
};

test('the first account and its project are chosen, and each part is loaded once', async () => {
  const { start, cloud } = await openKit({ session: {} });
  await start(<App />);
  await waitFor(() => expect(now()).toMatchObject({ ...atLakeside, email: expect.any(String) }));
  // The account header is listed with the path because the accounts and the user are read without
  // one, while the other three reads must name the account. The full list is compared, so a second
  // request for the same path fails the test.
  const requests = cloud.requests().map(({ path, headers }) => [path, headers['norvale-account']]);
  expect(requests.sort()).toEqual([
    ['/v1/accounts', undefined],
    ['/v1/fhir/dstu3/$me', 'lakeside'],
    ['/v1/projects', 'lakeside'],
    [`/v1/quorid/projects/${lakeside.projectId}/app-config`, 'lakeside'],
    ['/v1/user', undefined],
  ]);
});

// Harbor is stored in all three cases. In the last one 'unknown' still takes precedence over the
// stored id, matches no account and leads to the first account, Lakeside, and not back to Harbor.
test.each([
  ['the one that the user chose last', undefined, harbor.accountId],
  ['the one that the host asks for', lakeside.accountId, lakeside.accountId],
  ['the first, if the user is not in the one that the host asks for', 'unknown', lakeside.accountId],
])('the account to begin with is %s', async (_, asked, expected) => {
  const { start } = await openKit({ session: {}, seed: 'twoProjects' });
  await storage.setItem('selectedAccountId', harbor.accountId);
  await start(<App accountId={asked} />);
  await waitFor(() => expect(now()?.account).toBe(expected));
});

test('a subject without a project leaves the user without one', async () => {
  const { start, cloud } = await openKit({ session: {} });
  for (const patient of cloud.data.patients.where(lakeside)) cloud.data.patients.put({ ...patient, projectId: '' });
  await start(<App />);
  // `toEqual` treats a missing key and an undefined one alike, so this also matches a subject
  // whose `projectId` is undefined.
  await waitFor(() => expect(now()?.subjects).toEqual([{ subjectId: 'demo-lakeside' }]));
  expect(now()?.projectId).toBeUndefined();
  // With one subject and no project id, the counts that `useSubjectProjects` compares are 0 and 1,
  // so its read stays disabled.
  expect(cloud.requests('/v1/projects')).toEqual([]);
});

test.each([
  ['/v1/accounts', { accounts: 'none' }],
  ['/app-config', { homeTab: { appTiles: 'none' } }],
])('a response of %s without its list is a failed read', async (path, data) => {
  const { start } = await openKit({ session: {} });
  // Taken before the spy replaces it. Reading `get` from the instance inside the mock would make
  // the mock call itself for the other paths.
  const { get } = defaultHttpInstance;
  jest
    .spyOn(defaultHttpInstance, 'get')
    .mockImplementation(async (url, config) => (url.endsWith(path) ? { data } : get(url, config)));
  await start(<App />);
  await waitFor(() => expect(now()?.error).toBeInstanceOf(Error));
});

test('another account shows and requests nothing of the former one, and is active again after a restart', async () => {
  const { start, cloud } = await openKit({ session: {}, seed: 'twoProjects' });
  const { stop } = await start(<App />);
  await waitFor(() => expect(now()).toMatchObject(atLakeside));
  // From here on, the recorded requests are those that the change of account causes.
  cloud.clear();
  shown = [];
  ignoreWarnings();
  await setActiveAccountId(harbor.accountId);
  await waitFor(() => expect(now()?.projectId).toBe(harbor.projectId));
  // The app config is the last read in the chain, since it needs the project. Once it has been
  // answered, the requests checked below are complete.
  await waitFor(() => expect(cloud.requests('app-config')[0]?.status).toBe(200));
  // Renders from before the change may rightly show Lakeside, so only those with Harbor as the
  // account are checked.
  expect(shown.filter(({ account }) => account === harbor.accountId)).not.toContainEqual(
    expect.objectContaining({ projectId: lakeside.projectId }),
  );
  // The three are the subjects, the projects and the app config. The accounts and the user don't
  // depend on the account and aren't read again.
  expect(cloud.requests().map(({ headers }) => headers['norvale-account'])).toEqual(Array(3).fill('harbor'));
  expect(cloud.requests().map(({ url }) => url)).not.toContainEqual(expect.stringContaining(lakeside.projectId));

  // Storage outlives the stop, so the second start has to find Harbor there and not fall back to
  // the first account.
  stop();
  shown = [];
  await start(<App />);
  await waitFor(() => expect(now()?.projectId).toBe(harbor.projectId));
});

test.each([
  ['signing out', true, App],
  ['signing in at once', false, App],
  ['signing out of an app that keeps the providers mounted', true, MountedApp],
])("the next user never sees the former one's data after %s", async (_, signsOut, Screens) => {
  const { start, cloud } = await openKit({ session: {}, seed: 'twoProjects' });
  const { kit } = await start(<Screens />);
  await waitFor(() => expect(now()).toMatchObject({ ...atLakeside, email: expect.stringContaining('maya') }));
  ignoreWarnings();
  // Moves the first user away from the default account, so that a leftover choice would show as
  // Harbor for the next user, who must begin at Lakeside.
  await setActiveAccountId(harbor.accountId);
  await waitFor(() => expect(now()).toMatchObject({ projectId: harbor.projectId, isConfigured: true }));
  if (signsOut) await kit().logout({});
  // Emptied after the sign-out and before the next sign-in, so that the last check covers every
  // render from then on, not just the final one.
  shown = [];
  signInAs(cloud, jonasId);
  await kit().login({});
  await waitFor(() => expect(now()).toMatchObject({ ...atLakeside, email: expect.stringContaining('jonas') }));
  expect(JSON.stringify(shown)).not.toMatch(/maya|harbor/i);
});
