/*
 * Drives the survey screen and the consent screen together against a fake cloud. Each test sets
 * the status of the study's directive or a failure mode, opens the survey, and then watches the
 * route, the dialogs, the directive or the fake web page. A closed survey shows as a return to the
 * route "app".
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { RequireConsentRouteMap } from '@/auth/routeMaps';
import type { Directive } from '@/cloud/rows';
import { pressBackButton } from '@/platform/device/backButton.fake';
import { photoPermissions } from '@/platform/media/photoPermissions.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { shownPages } from '@/platform/views/webPage.fake';
import { type AppCloud, currentRouteName, openCloud, openScreens } from '@/testing';
import { SurveyScreenRouteMap } from '../routeMaps';
import { surveyRouteName } from '../routes';

const onDidCompleteSurvey = jest.fn();
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'surveyWithConsent' });
});

const directive = () => cloud.data.directives.where({ accountId: 'lakeside' })[0];

/**
 * The status chooses the path: "active" goes straight to the survey, "proposed" asks for the
 * consent first, and "rejected" turns the user away. The row is stored before the screens open,
 * because the consents are fetched when the survey mounts.
 */
async function openSurvey({ status = 'active' }: { status?: Directive['status'] } = {}) {
  const study = directive();
  if (!study) throw new Error('There is no study to agree to');
  cloud.data.directives.put({ ...study, status });
  const params = {
    questionnaire: 'response-weekly',
    surveyName: 'Weekly Check-in',
    account: 'lakeside',
    projectId: study.projectId,
    onDidCompleteSurvey,
  };
  await openScreens([SurveyScreenRouteMap, RequireConsentRouteMap], [surveyRouteName, params], { cloud });
}

const findPage = () =>
  waitFor(() => {
    const [page] = shownPages;
    // Throwing makes waitFor try again until the web view has rendered.
    if (!page) throw new Error('The page is not there yet');
    return page;
  });

test('a survey waits for a consent, and closes when that is declined', async () => {
  await openSurvey({ status: 'proposed' });
  fireEvent.click(await screen.findByTestId('header-decline-button'));
  // The header's button only opens a dialog. The decline is recorded after this second press.
  await act(async () => shownDialogs.at(-1)?.press('Decline Agreement'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  expect(directive()?.status).toBe('rejected');
});

test('who has declined the consent gets no survey, but an explanation', async () => {
  await openSurvey({ status: 'rejected' });
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  expect(shownDialogs.map(({ title }) => title)).toEqual(['Agreement Declined']);
  expect(onDidCompleteSurvey).not.toHaveBeenCalled();
});

test('dismissing the consent closes the survey', async () => {
  await openSurvey({ status: 'proposed' });
  await screen.findByTestId('header-decline-button');
  await act(async () => void pressBackButton());
  expect(currentRouteName()).toBe('app');
  // Dismissing is no answer, so the directive stays open and isn't recorded as declined.
  expect(directive()?.status).toBe('proposed');
});

test('the survey closes with an alert when its consents fail to load', async () => {
  // The directive is active here, so only the failed request can close the survey.
  cloud.mode('500', { match: '/consent' });
  await openSurvey();
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  expect(shownDialogs).toHaveLength(1);
});

test('the page can prevent closing, and completes the survey once', async () => {
  await openSurvey();
  const page = await findPage();
  expect(new URL(page.source.uri).searchParams.get('responseId')).toBe('response-weekly');

  act(() => page.post('disable-closing-survey'));
  expect(screen.queryByLabelText('Dismiss Survey')).toBeNull();
  // True means that the press was handled, so the screen stays open.
  expect(pressBackButton()).toBe(true);
  // The query after this line throws if the button is missing, so it needs no expect.
  act(() => page.post('enable-closing-survey'));
  screen.getByLabelText('Dismiss Survey');

  // The URL carries the marker that the screen looks for. It is reported twice below, as a WebView
  // may do, yet the callback and the analytics event must come once.
  const done = { url: 'https://apps.example/surveys/done?pending-zq-action=completed', canGoBack: true };
  act(() => {
    page.navigate(done);
    page.navigate(done);
  });
  expect(currentRouteName()).toBe('app');
  expect(onDidCompleteSurvey).toHaveBeenCalledTimes(1);
  const events = () =>
    callsTo('productAnalytics', 'track')
      .map(([name]) => name)
      .filter((name) => String(name).includes('Survey'));
  await waitFor(() => expect(events()).toEqual(['Opened Survey', 'Completed Survey']));
});

test('a photo question in a group requests the camera permission', async () => {
  // Silences the warning that allowPhotos writes when the permission is refused.
  jest.spyOn(console, 'warn').mockImplementation();
  // Nothing is allowed yet and the prompt will be refused. The alert can then appear only if the
  // photo question inside the group was found.
  Object.assign(photoPermissions, { areAllowed: false, answer: false });
  await openSurvey();
  const page = await findPage();
  act(() => page.load());
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Missing Permissions']));
});
