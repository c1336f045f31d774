/*
 * Runs the survey screen and the consent screen together against a test cloud, with fakes for the
 * back button, photo permissions, sign-in, dialogs and web page. Before the first test the cloud
 * starts, a user signs in and one element tree is built, which openSurvey renders for each test.
 * The tests then act as the user or as the web page, and check the current route, the stored
 * directive, the dialogs or the recorded service calls. These are shared by the whole file, so
 * beforeEach has to reset them.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { pressBackButton } from '@/platform/device/backButton.fake';
import { photoPermissions } from '@/platform/media/photoPermissions.fake';
import { authManager } from '@/platform/services/authentication.fake';
import { callsTo, serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { shownPages } from '@/platform/views/webPage.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

let cloud: AppCloud;
let app: ReactElement;
/**
 * Lives outside the tree, so that tests can navigate and read the route without a component of
 * their own.
 */
const navigation = createNavigationContainerRef<ParamListBase>();
const onDidCompleteSurvey = jest.fn();

beforeAll(async () => {
  cloud = await startAppCloud({ seed: 'surveyWithConsent' });
  const { accessToken, refreshToken, idToken, userId } = cloud.openSession();
  await authManager.signInWithTokenServiceCredentials(userId, accessToken, refreshToken, idToken);

  // Imported only now, so that any code these modules run on load finds the cloud started and the
  // user signed in.
  const { Authorizer } = await import('@/auth');
  const { RequireConsentRouteMap } = await import('@/auth/routeMaps');
  const { AuthorizerProvider } = await import('@/core/shared');
  const { default: SurveyScreen } = await import('./SurveyScreen');
  const { surveyNavigationOptions } = await import('./surveyOptions');

  const Stack = createStackNavigator();
  // The consent screen and its options come from the app's own route map, so the test doesn't keep
  // a second copy that could drift from it.
  const consent = RequireConsentRouteMap['consent/RequireUserConsent'];
  app = (
    <AuthorizerProvider authorizer={new Authorizer()}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="home" component={Home} />
          <Stack.Screen name="survey" component={SurveyScreen} options={surveyNavigationOptions} />
          <Stack.Screen
            name="consent/RequireUserConsent"
            component={consent.screen}
            options={consent.navigationOptions}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </AuthorizerProvider>
  );
});
afterAll(() => cloud.close());

/**
 * Declared below the hook that uses it, which works because beforeAll runs only after the whole
 * module has been evaluated.
 */
const Home = () => <Text>Home</Text>;

beforeEach(() => {
  // Undoes the failure mode that a test may have set, which would otherwise carry over to the next
  // one.
  cloud.mode('normal');
  cloud.clear();
  // Emptied in place, because an imported binding can't be reassigned and the test has to keep
  // looking at the fake's own array.
  shownDialogs.length = 0;
  serviceCalls.length = 0;
  onDidCompleteSurvey.mockClear();
});

/**
 * Looked up on each call, so that a check made after a press finds the status that the app has
 * stored by then.
 */
const directive = () => cloud.data.directives.where({ accountId: 'lakeside' })[0];
const screenName = () => navigation.getCurrentRoute()?.name;

/**
 * The stored status decides whether a consent is still open: "active" counts as agreed, "proposed"
 * as not yet answered. It has to be in place before the survey opens, since the screen reads it
 * then.
 */
async function openSurvey({ hasAgreed = true } = {}) {
  const study = directive();
  if (!study) throw new Error('There is no study to agree to');
  cloud.data.directives.put({ ...study, status: hasAgreed ? 'active' : 'proposed' });
  render(app);
  // The navigation ref works only once the navigator is mounted. Starting from home also gives the
  // survey a screen to return to when it closes.
  await screen.findByText('Home');
  const params = {
    questionnaire: 'response-weekly',
    surveyName: 'Weekly Check-in',
    account: 'lakeside',
    projectId: study.projectId,
    onDidCompleteSurvey,
  };
  act(() => navigation.navigate('survey', params));
}

/**
 * The page appears only after the consent check, so this has to wait. Throwing makes waitFor try
 * again until there is a page or its time runs out.
 */
const findPage = () =>
  waitFor(() => {
    const [page] = shownPages;
    if (!page) throw new Error('The page is not there yet');
    return page;
  });

test('a survey waits for a consent, and closes when that is declined', async () => {
  await openSurvey({ hasAgreed: false });
  fireEvent.click(await screen.findByTestId('header-decline-button'));
  // Declining takes two presses: the header button only brings up a dialog, and its own button
  // confirms.
  await act(async () => shownDialogs.at(-1)?.press('Decline Agreement'));
  await waitFor(() => expect(screenName()).toBe('home'));
  expect(directive()?.status).toBe('rejected');
});

test('dismissing the consent closes the survey', async () => {
  await openSurvey({ hasAgreed: false });
  await screen.findByTestId('header-decline-button');
  await act(async () => void pressBackButton());
  expect(screenName()).toBe('home');
  // Going back is no answer, so the directive must stay as it was and not be stored as rejected.
  expect(directive()?.status).toBe('proposed');
});

test('nobody gets past a consent that can not be read', async () => {
  // The directive is active in this test, so no consent is open. Only the failing read can send
  // the user home.
  cloud.mode('500', { match: '/consent' });
  await openSurvey();
  await waitFor(() => expect(screenName()).toBe('home'));
  // One failure must give one dialog, even though the survey closes as well.
  expect(shownDialogs).toHaveLength(1);
});

test('the page can forbid to leave it, and ends the survey once', async () => {
  await openSurvey();
  const page = await findPage();
  // The questionnaire from the route's params has to reach the page as its responseId.
  expect(new URL(page.source.uri).searchParams.get('responseId')).toBe('response-weekly');

  act(() => page.post('disable-closing-survey'));
  // Both ways out are checked while the page forbids closing: the button has to be gone, and the
  // back press has to report true, meaning that it was dealt with.
  expect(screen.queryByLabelText('Dismiss Survey')).toBeNull();
  expect(pressBackButton()).toBe(true);
  act(() => page.post('enable-closing-survey'));
  // Serves as a check too, since getByLabelText throws when the button hasn't come back.
  screen.getByLabelText('Dismiss Survey');

  const done = { url: 'https://apps.example/surveys/done?pending-zq-action=completed', canGoBack: true };
  // The same final address arrives twice before React can render in between. The survey must still
  // end once, with one callback and one "Completed Survey" event.
  act(() => {
    page.navigate(done);
    page.navigate(done);
  });
  expect(screenName()).toBe('home');
  expect(onDidCompleteSurvey).toHaveBeenCalledTimes(1);
  const events = () => callsTo('productAnalytics', 'track').map(([name]) => name);
  await waitFor(() => expect(events()).toEqual(['Opened Survey', 'Completed Survey']));
});

test('a photo question in a group asks for the camera', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The permission is neither granted beforehand nor given when asked for, which leads to the
  // dialog.
  Object.assign(photoPermissions, { areAllowed: false, answer: false });
  await openSurvey();
  const page = await findPage();
  act(() => page.load());
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Missing Permissions']));
});
