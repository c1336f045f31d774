/*
 * Tests the consent flow from the user's side: open forms through the hooks, press what is on the
 * screen, then check the result, the current route and the dialogs. Start hands the functions of
 * the hooks to module variables, because hooks can only be called while rendering but the tests
 * need the functions afterwards. A flow stays open until it is answered, so ask returns a mock
 * that receives the result later, and agreeTo and decline give the answers in between.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Animated } from 'react-native';
import { pressBackButton } from '@/platform/device/backButton.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, navigation, openComponent, passTapGuard, settled } from '@/testing';
import { createConsentProject, reviewEULARoute } from '../consent/agreements';
import { type ConsentFormEntry, ConsentResult } from '../consent/consentForm';
import { usePreSignUpConsent } from '../consent/preSignUpConsent';
import { useRequireConsent } from '../consent/useRequireConsent';
import { LoginRouteMap, RequireConsentRouteMap, ReviewEULARouteMap } from '../routeMaps';
import { loginRoute, loginRouteName, requireConsentRouteName } from '../routes';

/**
 * Both are assigned whenever Start renders, so they can be used only after openComponent has run
 * in beforeEach.
 */
let requireConsent: ReturnType<typeof useRequireConsent>['requireConsent'];
let requirePreSignUpConsent: ReturnType<typeof usePreSignUpConsent>['requirePreSignUpConsent'];

/**
 * The parentheses around the assignments are needed: a statement that begins with a brace would be
 * read as a block.
 */
function Start() {
  ({ requireConsent } = useRequireConsent());
  ({ requirePreSignUpConsent } = usePreSignUpConsent());
  return null;
}

let reopenStart = () => {};

/**
 * A higher visit changes the key of Start, say from 1 to 2. React then discards the old instance
 * with the state of its hooks and mounts a new one, as if the user had left and come back.
 * reopenStart is replaced on each render, because its closure holds the visit of that render.
 */
function Home() {
  const [visit, setVisit] = useState(1);
  reopenStart = () => setVisit(visit + 1);
  return <Start key={visit} />;
}

let cloud: AppCloud;
beforeEach(async () => {
  const routeMaps = [RequireConsentRouteMap, ReviewEULARouteMap, LoginRouteMap];
  ({ cloud } = await openComponent(<Home />, { as: null, seed: 'agreementsDue', routeMaps }));
});

/**
 * The default is evaluated on each call, so every entry gets its own mock. Answers that are passed
 * in replace the default as a whole: an entry given only onDecline would have no onAccept.
 */
const entry = (title: string, answers: Partial<ConsentFormEntry> = { onAccept: jest.fn() }): ConsentFormEntry => ({
  form: createConsentProject('project', '1', title, 'Text', `I agree to ${title}`).form,
  ...answers,
});

/**
 * The void operator makes the callback return undefined. Otherwise act would receive a promise
 * that settles only once the user has answered, which happens later in the test.
 */
function ask(forms: ConsentFormEntry[], cancellable?: boolean, onCancel?: () => void) {
  const onResult = jest.fn();
  act(() => void requireConsent(forms, 'Are you sure?', cancellable, onCancel).then(onResult));
  return onResult;
}

const agreeButton = () => screen.getByRole('button', { name: 'I Agree' });
const pressBack = () => {
  let isHandled = false;
  act(() => {
    isHandled = pressBackButton();
  });
  return isHandled;
};

const isOpen = () => currentRouteName() === requireConsentRouteName;

/**
 * Waits for the radio button by its title, since the form may still be on its way in. The async
 * act lets the promises that the press starts move on before the test continues.
 */
async function agreeTo(title: string) {
  fireEvent.click(await screen.findByRole('radio', { name: `I agree to ${title}` }));
  await act(async () => fireEvent.click(agreeButton()));
}

/**
 * The button in the header only asks for confirmation; the decision falls in the dialog. Dialogs
 * accumulate in shownDialogs, so the last one is the one just opened.
 */
async function decline() {
  fireEvent.click(await screen.findByTestId('header-decline-button'));
  await act(async () => shownDialogs.at(-1)?.press('Decline Agreement'));
}

test('all forms are accepted one after the other', async () => {
  const forms = ['One', 'Two', 'Three'].map((title) => entry(title));
  const onResult = ask(forms);
  for (const title of ['One', 'Two', 'Three']) {
    // Two pages can be present while one slides out, each with its own button. agreeButton would
    // throw on finding two, so wait until one is left.
    await waitFor(() => expect(screen.getAllByTestId('accept-eula')).toHaveLength(1));
    await agreeTo(title);
  }
  // The nested array checks the number of results as well as the value: one call with one
  // argument.
  await waitFor(() => expect(onResult.mock.calls).toEqual([[ConsentResult.Accepted]]));
  for (const { onAccept } of forms) expect(onAccept).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
});

test('a press on the form that is sliding out does not accept the next one', async () => {
  const next = entry('Two');
  ask([entry('One'), next]);
  // Looked up before the first form is accepted, so this stays the button of the outgoing page
  // even when the next page has one too.
  const button = await screen.findByTestId('accept-eula');
  // Freeze the slide animation at its start.
  jest.spyOn(Animated, 'timing').mockReturnValue({ start() {}, stop() {}, reset() {} });
  await agreeTo('One');
  await screen.findByText('Two');
  passTapGuard();
  await act(async () => fireEvent.click(button));
  expect(next.onAccept).not.toHaveBeenCalled();
});

test('a failed acceptance can be retried', async () => {
  // Only the first call rejects. Later calls of the mock return undefined, which counts as
  // success.
  const onAccept = jest.fn().mockRejectedValueOnce(new Error('offline'));
  const onResult = ask([entry('One', { onAccept })]);
  await agreeTo('One');
  await waitFor(() => expect(shownDialogs[0]?.title).toBe('Consent Error'));
  // The tick outlives the failure, so the retry needs only the button.
  expect(screen.getByRole('radio').getAttribute('aria-checked')).toBe('true');
  passTapGuard();
  await act(async () => fireEvent.click(agreeButton()));
  await waitFor(() => expect(onResult).toHaveBeenCalledWith(ConsentResult.Accepted));
});

test('declining ends the flow, even while an acceptance is pending and another screen has opened', async () => {
  let finish = () => {};
  const onAccept = () => new Promise<void>((resolve) => (finish = resolve));
  const onDecline = jest.fn().mockRejectedValue(new Error('offline'));
  const onResult = ask([entry('One', { onAccept, onDecline }), entry('Two')]);
  await agreeTo('One');
  await decline();
  act(() => navigation.navigate(...loginRoute()));
  // Declining waits for the acceptance that is still pending: onDecline may run only after
  // finish() has settled it.
  expect(onDecline).not.toHaveBeenCalled();
  await act(async () => finish());
  await waitFor(() => expect(onResult.mock.calls).toEqual([[ConsentResult.Declined]]));
  // The rejected onDecline is reported in a dialog, but the result is still Declined, and the
  // login screen opened meanwhile stays in front.
  expect(shownDialogs.at(-1)?.title).toBe('Consent Error');
  expect(currentRouteName()).toBe(loginRouteName);
});

test('dismissing gives no result, also with the back button', async () => {
  const onCancel = jest.fn();
  const onResult = ask([entry('One')], true, onCancel);
  fireEvent.click(await screen.findByRole('button', { name: 'Dismiss Consent' }));
  expect(isOpen()).toBe(false);
  ask([entry('One')], true, onCancel);
  await screen.findByText('One');
  expect(pressBack()).toBe(true);
  expect(isOpen()).toBe(false);
  expect(onCancel).toHaveBeenCalledTimes(2);
  expect(onResult).not.toHaveBeenCalled();
});

test('the back button does not leave an agreement that is due', async () => {
  ask([entry('One')]);
  await screen.findByText('One');
  // True means that the press was handled, although the screen stays: it is swallowed.
  expect(pressBack()).toBe(true);
  expect(isOpen()).toBe(true);
});

test('the licence can be reopened read-only', async () => {
  act(() => navigation.navigate(...reviewEULARoute()));
  await screen.findByText('End User License Agreement');
  expect(screen.getByRole('button', { name: 'Dismiss Consent' })).toBeTruthy();
  expect(screen.queryByTestId('header-decline-button')).toBeNull();
  expect(screen.queryByTestId('accept-eula')).toBeNull();
});

/**
 * Goes through two forms, the terms of use and then the consent, which is recognised by how its
 * label begins. The first page has to be gone before agreeButton is used again.
 */
async function agreeBeforeSignUp() {
  const onResult = jest.fn();
  act(() => void requirePreSignUpConsent().then(onResult));
  await agreeTo('the above terms of use');
  await waitFor(() => expect(screen.getAllByTestId('accept-eula')).toHaveLength(1));
  fireEvent.click(screen.getByRole('radio', { name: /^I hereby consent/ }));
  await act(async () => fireEvent.click(agreeButton()));
  expect(onResult).toHaveBeenCalledWith(ConsentResult.Accepted);
}

test('what was agreed to before the sign-up is not asked again', async () => {
  await agreeBeforeSignUp();
  // Resolves without any press, which shows that the earlier answers are reused.
  await expect(act(() => requirePreSignUpConsent())).resolves.toBe(ConsentResult.Accepted);
  expect(isOpen()).toBe(false);
});

/**
 * Opens a session in which requests matching "directives" fail, and closes it again. The normal
 * mode returns only after that, because the recording could otherwise still succeed in this first
 * session.
 */
async function failToRecord() {
  cloud.mode('500', { match: 'directives' });
  cloud.openSession();
  await settled();
  cloud.closeSession();
  cloud.mode('normal');
}

// Each row gives the end of the test's name, what happens between agreeing and the new session,
// how many directives are still proposed then, and the titles of the dialogs. If the answers are
// recorded, 0 are left and nothing is shown; if they are dropped, 2 are left and the user is
// alerted.
test.each([
  ['is recorded for the new user', () => {}, 0, []],
  ['is not recorded for the next user if the sign-up is given up', () => reopenStart(), 2, ['Updated Agreements']],
  ['is not recorded for the next user if it could not be recorded', failToRecord, 2, ['Updated Agreements']],
])('what was agreed to before a sign-up %s', async (_, interrupt, due, alerts) => {
  await agreeBeforeSignUp();
  await act(async () => interrupt());
  cloud.openSession();
  await waitFor(() => {
    expect(cloud.data.directives.where({ status: 'proposed' })).toHaveLength(due);
    expect(shownDialogs.map(({ title }) => title)).toEqual(alerts);
  });
});
