/*
 * Shows an applet in a fake web view and plays the page's part: it loads, navigates and posts
 * messages, and the tests check what the app does in return. Outcomes are read from the navigation
 * state, the opened links, the scripts run in the page and the recorded service calls. A fresh
 * applet is opened before each test, next to placeholder screens that messages can lead to.
 */
import { act, screen, waitFor } from '@testing-library/react';
import type { AxiosResponse } from 'axios';
import { Text } from 'react-native';
import { type RequireConsentParams, requireConsentRouteName } from '@/auth/routes';
import { restApiClient } from '@/core/rest';
import { sleepPillarRouteName } from '@/pillars/routes';
import { returnToForeground } from '@/platform/device/appState.fake';
import { pressBackButton } from '@/platform/device/backButton.fake';
import { device } from '@/platform/device/device';
import { taps } from '@/platform/device/haptics.fake';
import { ZQWearablesSync } from '@/platform/device/healthStore.fake';
import { openedLinks } from '@/platform/device/links.fake';
import { callsTo, serviceCalls } from '@/platform/services/serviceCalls';
import { shownPages } from '@/platform/views/webPage.fake';
import { navigation, openComponent } from '@/testing';
import { appletUrl } from './appletPage';
import { WebAppletViewInternal } from './WebAppletView';

const messages: string[] = [];

/**
 * Renders the inner view with a fixed token, so no test has to wait for a token request.
 */
const Applet = () => (
  <WebAppletViewInternal
    appUrl="https://apps.example/today/"
    title="Today"
    accessToken="token"
    shouldRefreshOnResume
    onMessage={(text) => messages.push(text)}
  />
);
const Other = () => <Text>Other</Text>;

beforeEach(async () => {
  // Emptied in place, because `Applet` pushes to this same array.
  messages.length = 0;
  const other = { screen: Other };
  // The deep link and consent tests need these names registered, as they check which route becomes
  // current.
  const others = {
    'social/PostDetails': other,
    'tiles/Today/Survey': other,
    [sleepPillarRouteName]: other,
    [requireConsentRouteName]: other,
  };
  await openComponent(<Applet />, { routeMaps: [others] });
});

function page() {
  const [shown] = shownPages;
  if (!shown) throw new Error('No page is shown');
  return shown;
}
/**
 * The async `act` also lets promises started by the message handler proceed before the test goes
 * on.
 */
const post = (type: string, data: object) => act(async () => page().post(JSON.stringify({ type, data })));
const reports = () => callsTo('crashReporter', 'notify').length;

test("the page is requested with the app's parameters, and gets the session only after it has loaded", () => {
  // The app's parameters win over those in the URL: `fromOvraApp=no` and `b=1` are replaced where
  // they stand, while `c=1` and the hash stay. The ampersand in the value is encoded, so it can't
  // start a new parameter.
  expect(appletUrl('https://apps.example/a/?fromOvraApp=no&b=1&c=1#d', { b: 'ä&2' })).toBe(
    'https://apps.example/a/?fromOvraApp=true&b=%C3%A4%262&c=1#d',
  );
  // The token travels in session storage and must not show up in the URL.
  expect(page().source.uri).not.toContain('token');
  expect(page().sessionItems).toEqual({
    'norvale-ovra-accessToken': 'token',
    'norvale-ovra-appVersion': device.version,
  });
});

test('the page is notified of the focus as soon as it can listen', async () => {
  expect(page().scripts).toHaveLength(0);
  act(() => page().load());
  expect(page().scripts).toHaveLength(1);
  // A second load changes no state, so the focus effect doesn't run again and the count stays at
  // 1.
  act(() => page().load());
  expect(page().scripts).toHaveLength(1);
  // This notification depends on `shouldRefreshOnResume`; the one after going back comes from the
  // focus effect.
  act(returnToForeground);
  expect(page().scripts).toHaveLength(2);
  act(() => navigation.navigate('social/PostDetails', { postId: '1' }));
  act(() => navigation.goBack());
  expect(page().scripts).toHaveLength(3);
});

test('while the web view can go back, the back button navigates within it', () => {
  const go = (url: string, canGoBack: boolean) => act(() => page().navigate({ url, canGoBack }));
  const params = () => navigation.getCurrentRoute()?.params;
  expect(pressBackButton()).toBe(false);
  go('https://apps.example/today/2', true);
  expect(params()).toMatchObject({ blockBackNavigation: true, webViewRefGoBack: expect.any(Function) });
  // A URL with this marker only signals an action, so its `canGoBack: false` is ignored. The value
  // from the previous navigation still holds, and Back is handled within the page.
  go('https://apps.example/today/?pending-zq-action', false);
  expect(pressBackButton()).toBe(true);
  expect(page().wentBack).toBe(1);
  // An ordinary URL does update the state, so Back is left to the app again.
  go('https://apps.example/today/', false);
  expect(params()).toMatchObject({ blockBackNavigation: false });
  expect(pressBackButton()).toBe(false);
});

test('a page opens screens that it knows by name', async () => {
  // The name differs from the registered one only in case. It opens nothing, so the applet's own
  // route, 'app', stays current.
  await post('deepLink', { routeName: 'social/postdetails', params: { postId: '1' } });
  expect(navigation.getCurrentRoute()?.name).toBe('app');
  await post('deepLink', {
    routeName: sleepPillarRouteName,
    params: { referenceDate: '2026-05-01T10:00:00Z' },
  });
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: sleepPillarRouteName,
    params: { referenceDate: new Date('2026-05-01T10:00:00Z') },
  });
  expect(reports()).toBe(0);
});

test("a link's params of a wrong type don't reach the screen", async () => {
  // Three of the four have a wrong type: an object, null, and text in place of a callback. Only
  // `projectId` remains.
  const params = { surveyName: { a: 1 }, account: null, projectId: 'p', onDidCompleteSurvey: 'x' };
  await post('deepLink', { routeName: 'tiles/Today/Survey', params });
  expect(navigation.getCurrentRoute()?.params).toEqual({ projectId: 'p' });
});

// A missing scheme is completed with https, and `intent:` is replaced by it. The last case leaves
// `appendUtm` undefined, which counts as true, so the campaign parameters are added, with the
// message's title as `utm_content`.
test.each([
  ['https://a.example/b?c', false, 'https://a.example/b?c'],
  ['a.example:8080/b', false, 'https://a.example:8080/b'],
  ['intent://a.example/b', false, 'https://a.example/b'],
  [
    'http://a.example',
    undefined,
    'http://a.example?utm_source=app&utm_medium=referral&utm_campaign=solvane&utm_content=More',
  ],
])('a page opens %s', async (url, appendUtm, opened) => {
  await post('openUrl', { url, title: 'More', appendUtm });
  expect(openedLinks).toEqual([opened]);
});

test.each(['', 'javascript:alert(1)', 'https://%'])('the invalid URL "%s" is reported, not opened', async (url) => {
  await post('openUrl', { url });
  expect(openedLinks).toEqual([]);
  expect(reports()).toBe(1);
});

test.each(['onAccept', 'onDecline'] as const)(
  'a page that requests consent is notified once the answer is stored, even if the user has gone back: %s',
  async (answer) => {
    // Storing the answer succeeds at once, without a request.
    jest.spyOn(restApiClient, 'updateConsentDirective').mockResolvedValue({} as AxiosResponse);
    act(() => page().load());
    await post('openConsent', { directive: { id: '1', status: 'proposed', form: { title: 'Share' } }, account: 'a' });
    await screen.findByText('Other');
    // `Object` turns undefined params into an empty object, so a missing route fails in the
    // expectations and not in the destructuring.
    const { forms, cancellable }: Partial<RequireConsentParams> = Object(navigation.getCurrentRoute()?.params);
    expect(forms).toMatchObject([{ form: { title: 'Share' } }]);
    expect(cancellable).toBe(true);
    act(() => navigation.goBack());
    // Counted after going back, because regaining focus notifies the page too. The one further
    // script must then come from the stored answer.
    const heard = page().scripts.length;
    await act(async () => void (await forms?.[0]?.[answer]?.()));
    expect(page().scripts).toHaveLength(heard + 1);
  },
);

test.each([
  ['Agreement', 'openConsent', { directive: { id: '1', status: 'proposed', form: { title: 'Share' } }, account: 'a' }],
  ['Survey', 'deepLink', { routeName: 'tiles/Today/Survey', params: { questionnaire: '1' } }],
  ['Article', 'openUrl', { url: 'https://a.example' }],
])('a double tap on "%s" opens it once', async (_, type, data) => {
  // Both messages are posted within one `act`, without waiting in between, so the second arrives
  // before the first has been fully dealt with.
  await act(async () => {
    for (const text of Array(2).fill(JSON.stringify({ type, data }))) page().post(text);
  });
  const { length } = navigation.getRootState()?.routes ?? [];
  // Leaves out the applet's own route and adds the opened links, so the same sum covers a message
  // that opens a screen and one that opens a link.
  expect(length - 1 + openedLinks.length).toBe(1);
});

test('an unknown message is passed to the screen and reported without its content', async () => {
  await act(async () => page().post('my secret'));
  await post('selfDestruct', {});
  await post('hapticFeedback', { method: 'selection' });
  // The screen gets the raw text of each message, including the one that isn't JSON.
  expect(messages).toHaveLength(3);
  expect(taps).toEqual(['selection']);
  await waitFor(() => expect(reports()).toBe(1));
  // Searches the calls to all recorded services, not just the crash reporter, for the posted text.
  expect(JSON.stringify(serviceCalls)).not.toContain('secret');
});

test('a page that asks for immunizations starts a sync, but only the first time', async () => {
  // The spy still calls the real method of the fake; its call count shows whether a sync has
  // begun.
  const checkStore = jest.spyOn(ZQWearablesSync, 'isSamsungHealthAllowed');
  await post('localPermissions', { requestedPermissions: 'camera' });
  // Asking for another permission must not touch the health store.
  expect(checkStore).not.toHaveBeenCalled();
  await post('localPermissions', { requestedPermissions: 'immunizations' });
  await post('localPermissions', { requestedPermissions: 'immunizations' });
  expect(checkStore).toHaveBeenCalledTimes(1);
});
