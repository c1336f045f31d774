/*
 * Drives the slice's thunks through the app's store and an Apollo client, with a test cloud
 * answering the requests. The tests look at three things: the state a list goes through, what
 * reaches the cloud, and what is left after a failure or a change of user. Cloud and client are
 * new for each test, so data and request counts don't carry over.
 */
import { waitFor } from '@testing-library/react';
import { Feature, overrideFeature } from '@/core/features';
import { authExpiredSession, store } from '@/core/store';
import { createClient, setApolloClient } from '@/graphql/client';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import {
  fetchInstalledResources,
  fetchMarketplaceAppTileResources,
  fetchMarketplaceProgramResources,
  fetchProgramById,
  fetchProgramEnrollments,
  fetchResourceById,
  fetchWebAppletById,
  installMarketplaceResource,
  selectMarketplace,
  uninstallApplet,
} from './marketplaceSlice';
import { initialState } from './marketplaceState';
import { AddMode, ResultStatus } from './marketplaceTypes';

const { dispatch } = store;
const { Replace, Append } = AddMode;
const state = () => selectMarketplace(store.getState());
/**
 * Gives the IDs in list order, so comparisons with `toEqual` check the order too.
 */
const installed = () => state().installedResources.values.ids;

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
  setApolloClient(createClient());
});

test('module pages are appended or replaced, and a failure keeps the list until the next result', async () => {
  const list = () => state().marketplaceAppTileSeeAllList;
  async function fetchPage(addMode: AddMode) {
    const done = dispatch(fetchMarketplaceAppTileResources({ listId: 'SeeAll', addMode, first: 2 }));
    // `dispatch` runs the pending reducer before it returns, so this is the status while the
    // request is under way.
    const during = list().status;
    await done;
    return [during, list().status, list().values.ids.length];
  }
  const { Loading, Success, FetchMore, Refetching, Error: Failed } = ResultStatus;
  expect(await fetchPage(Append)).toEqual([Loading, Success, 2]);
  // The cloud offers three app tiles. With two per page, the second page adds the last one: 2 + 1
  // = 3.
  expect(await fetchPage(Append)).toEqual([FetchMore, Success, 3]);
  // One request fails. The list keeps its three items, and its status stays `Error` during the
  // next attempt, which then replaces them with the first two.
  cloud.mode('500', { times: 1 });
  expect(await fetchPage(Replace)).toEqual([Refetching, Failed, 3]);
  expect(await fetchPage(Replace)).toEqual([Failed, Success, 2]);
  // Home and SeeAll are separate lists, so loading one must leave the other untouched.
  expect(state().marketplaceAppTileHomeList).toEqual(initialState.marketplaceAppTileHomeList);
});

// module-first-5k is the paid programme here, so it is missing while the feature is off.
test.each([
  [false, ['module-better-sleep']],
  [true, ['module-better-sleep', 'module-first-5k']],
])('the programmes while paid ones are shown: %s', async (isOn, ids) => {
  await overrideFeature(Feature.marketplaceViewPaidPrograms, isOn);
  await dispatch(fetchMarketplaceProgramResources({ listId: 'Home', addMode: Replace }));
  expect(state().marketplaceProgramHomeList.values.ids).toEqual(ids);
  // The body is an array of operations. `toMatchObject` ignores further fields but compares the
  // whole product list, so the app under test adds no product of its own.
  expect(cloud.requests('POST /api/v1/marketplace/graphql')[0]?.body).toMatchObject([
    { variables: { input: { products: ['OVRA_MOBILE_APPS'], includeTestModules: false } } },
  ]);
});

test('a single module comes from the cache the second time, and an unknown ID fails', async () => {
  await dispatch(fetchWebAppletById('module-recipe-box'));
  await dispatch(fetchWebAppletById('module-recipe-box'));
  expect(cloud.requests('GetModule')).toHaveLength(1);
  // `unwrap` rejects with the serialised error, a plain object, so the message is compared and not
  // an Error instance.
  await expect(dispatch(fetchResourceById('gone')).unwrap()).rejects.toMatchObject({
    message: 'Could not find application with id gone',
  });
});

test('a programme, a module and an app are each installed their own way', async () => {
  const program = await dispatch(fetchProgramById('module-first-5k')).unwrap();
  const module = await dispatch(fetchWebAppletById('module-sleep-sounds')).unwrap();
  const app = await dispatch(fetchResourceById('step-planner')).unwrap();
  // A module without a usable source resolves to undefined, so this check narrows the types for
  // the loop below.
  if (!program || !module) throw new Error('A module is missing');
  const enrollmentScheduledTime = '2030-01-01T08:00:00.000Z';
  for (const resource of [{ ...program, enrollmentScheduledTime }, module, app])
    await dispatch(installMarketplaceResource(resource)).unwrap();

  const enrollment = { programSlug: 'first-5k', status: 'active', enrollmentScheduledTime };
  expect(state().programEnrollments.values.entities).toMatchObject({ 'first-5k': enrollment });
  // step-planner comes first because looking it up already put it in the list. Installing it later
  // replaces the entry in place, after module-sleep-sounds has added its tile sleep-sounds.
  expect(installed()).toEqual(['step-planner', 'sleep-sounds']);
  expect(cloud.data.enrollments.all()).toContainEqual(expect.objectContaining(enrollment));
  // sleep-sounds was among the cloud's installed apps before, so step-planner is the one addition.
  expect(cloud.data.installedApps.all()).toHaveLength(3);

  const gone = installMarketplaceResource({ ...app, id: 'gone' });
  await expect(dispatch(gone).unwrap()).rejects.toMatchObject({ message: 'Could not install gone' });
});

test('cancelled enrolments are left out', async () => {
  // Copies an enrolment under another slug, so that the status is what keeps it out of the list.
  for (const row of cloud.data.enrollments.all())
    cloud.data.enrollments.put({ ...row, id: 'old', programSlug: 'old', status: 'cancelled' });
  await dispatch(fetchProgramEnrollments());
  expect(state().programEnrollments.values.ids).toEqual(['better-sleep-in-four-weeks']);
});

test('a tile is hidden while it is uninstalled, and returns at the end if that fails', async () => {
  const tile = await dispatch(fetchResourceById('sleep-sounds')).unwrap();
  await dispatch(fetchInstalledResources(Replace));
  expect(installed()).toEqual(['sleep-sounds', 'recipe-box']);
  cloud.mode('500');
  const done = dispatch(uninstallApplet(tile));
  // Checked before waiting, since the tile has to disappear as soon as the thunk starts.
  expect(installed()).toEqual(['recipe-box']);
  await done;
  // The restored tile goes to the end, as its old position was lost when it was removed.
  expect(installed()).toEqual(['recipe-box', 'sleep-sounds']);
});

test.each<[string, () => unknown]>([
  ['signs out', () => cloud.closeSession()],
  ['lets the session expire', () => dispatch(authExpiredSession({ userId: 'maya' }))],
])('the next user gets nothing of one who %s during requests', async (_, endSession) => {
  const tile = await dispatch(fetchResourceById('recipe-box')).unwrap();
  cloud.mode('late', { delay: 200 });
  const running = [
    dispatch(fetchInstalledResources(Replace)),
    dispatch(fetchProgramEnrollments()),
    dispatch(uninstallApplet(tile)),
  ];
  // Makes sure that a request is really on its way before the session ends.
  await waitFor(() => expect(cloud.requests('GetInstalledTiles')).toHaveLength(1));
  // Covers an answer that may come from the client's cache and so needs no delayed request.
  const cached = dispatch(fetchResourceById('recipe-box'));
  endSession();
  cloud.openSession('jonas');
  await Promise.all([...running, cached]);
  // Late results must not fill the lists, and the failed uninstall must not put the tile back for
  // the new user.
  expect(state()).toEqual(initialState);
});

test("a user's lists are not requested while nobody is signed in", async () => {
  cloud.closeSession();
  // A thunk stopped by its condition resolves to a rejected action marked with `condition`, but
  // that action isn't sent to the store.
  expect(await dispatch(fetchInstalledResources(Replace))).toMatchObject({ meta: { condition: true } });
  expect(state()).toEqual(initialState);
});
