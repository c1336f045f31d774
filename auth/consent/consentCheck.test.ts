/*
 * Runs the consent check on fake timers against a small imitation of the server. The map of due
 * agreements decides which directives are returned as proposed, and recording a consent removes
 * its entry, so later checks see the effect of earlier ones. Tests start the check, let time pass,
 * press the button of the shown dialog and then look at the calls made. The check is ended after
 * each test, so that no timer outlives it.
 */
import type { AxiosResponse } from 'axios';
import { featuresActions } from '@/core/features/featuresSlice';
import { restApiClient } from '@/core/rest';
import { store } from '@/core/store';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { getEULAConsentProject, getPrivacyConsentProject } from './agreements';
import { consentCheck } from './consentCheck';
import { ConsentResult } from './consentForm';
import { markEULAAcceptedForUser } from './eulaAcceptance';

const interval = 60_000;
const licence = getEULAConsentProject();
const privacy = getPrivacyConsentProject();

/** Projects whose agreement is due, with the version that the server proposes. */
let due: Map<string, string>;
const fetchDirectives = jest.spyOn(restApiClient, 'getConsentDirectives');
const record = jest.spyOn(restApiClient, 'updateConsentDirective');

const preSignUp = {
  hasPreSignUpConsentDirectives: false,
  recordPreSignUpDirective: jest.fn(),
  hasPreSignUpConsentDirective: jest.fn(),
  resetPreSignInConsentCache: jest.fn(),
};
const requireConsent = jest.fn();
const logOut = jest.fn();
/**
 * Does nothing until start replaces it, so the cleanup can call it in any case.
 */
let end = () => {};

const start = () => {
  end = consentCheck({ userId: 'ana', preSignUp, requireConsent, logOut, interval });
};
/** Lets the checks that are in progress finish. */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  due = new Map();
  // Each project gets one directive whose id is the project id. That is why the recording mock
  // below can delete from the map by directive id.
  fetchDirectives.mockImplementation(async (id) => {
    const { form } = id === licence.projectId ? licence : privacy;
    const items = [{ id, status: due.has(id) ? 'proposed' : 'active', form: { ...form, id, version: due.get(id) } }];
    return { data: { items } } as AxiosResponse;
  });
  record.mockImplementation(async (id) => {
    due.delete(id);
    return {} as AxiosResponse;
  });
  preSignUp.hasPreSignUpConsentDirective.mockReturnValue(false);
  // A promise that never settles stands for a user who hasn't decided yet. Tests about the outcome
  // override it.
  requireConsent.mockReturnValue(new Promise(() => {}));
  logOut.mockResolvedValue(undefined);
  // With the flag on, a check goes ahead without looking at what is stored on the device.
  store.dispatch(featuresActions.setRemoteFeatures({ gdprConsent: true }));
});
afterEach(() => {
  end();
  jest.useRealTimers();
});

test('with nothing due, it checks only once', async () => {
  start();
  await jest.advanceTimersByTimeAsync(3 * interval);
  // A check sends one request per project, so two requests mean a single check.
  expect(fetchDirectives).toHaveBeenCalledTimes(2);
  expect(shownDialogs).toEqual([]);
});

test('both agreements are announced once and reviewed in order of title', async () => {
  due = new Map([
    [privacy.projectId, '3'],
    [licence.projectId, '3'],
  ]);
  start();
  // Checks run at 0, 60, 120 and 180 seconds. All four find both agreements due, yet only the
  // first may open a dialog.
  await jest.advanceTimersByTimeAsync(3 * interval);
  expect(shownDialogs).toHaveLength(1);
  shownDialogs[0]?.press('Review');
  // The press reaches requireConsent before its first await, so the call can be read without
  // settling.
  const [entries] = requireConsent.mock.calls[0];
  expect(entries.map(({ form }: { form: { title: string } }) => form.title)).toEqual([
    'End User License Agreement',
    'Privacy Policy Agreement',
  ]);

  for (const { onAccept } of entries) await onAccept();
  fetchDirectives.mockClear();
  await jest.advanceTimersByTimeAsync(5 * interval);
  // The first check after the acceptances finds nothing due and stops the timer, so five intervals
  // bring two requests instead of ten.
  expect(fetchDirectives).toHaveBeenCalledTimes(2);
  expect(shownDialogs).toHaveLength(1);
});

test('declining signs the user out and sends nothing to the server', async () => {
  due.set(licence.projectId, '3');
  requireConsent.mockResolvedValue(ConsentResult.Declined);
  start();
  await settle();
  shownDialogs[0]?.press('Review');
  await settle();
  expect(logOut).toHaveBeenCalledTimes(1);
  expect(record).not.toHaveBeenCalled();
});

test('what was accepted before the sign-up is recorded without asking', async () => {
  due.set(licence.projectId, '3').set(privacy.projectId, '4');
  // Only version 3 counts as accepted earlier. The licence is therefore recorded silently, while
  // the privacy policy at version 4 is left for the dialog.
  preSignUp.hasPreSignUpConsentDirective.mockImplementation(({ form }) => form.version === '3');
  start();
  await settle();
  expect(record.mock.calls).toEqual([[licence.projectId, 'norvaleovra', true]]);
  expect(preSignUp.resetPreSignInConsentCache).toHaveBeenCalled();
  shownDialogs[0]?.press('Review');
  expect(requireConsent.mock.calls[0][0]).toHaveLength(1);
});

test('a failed check is retried', async () => {
  due.set(licence.projectId, '3');
  // Only the first of the two requests fails, which is enough to fail the whole check.
  fetchDirectives.mockRejectedValueOnce(new Error('offline'));
  start();
  await settle();
  expect(shownDialogs).toEqual([]);
  await jest.advanceTimersByTimeAsync(interval);
  expect(shownDialogs).toHaveLength(1);
});

test('a user who accepted on this device is not prompted until the flag is on', async () => {
  store.dispatch(featuresActions.setRemoteFeatures({}));
  await markEULAAcceptedForUser('ana');
  start();
  await settle();
  expect(fetchDirectives).not.toHaveBeenCalled();
  // The skipped check left its timer running, so the flag takes effect at the next interval
  // without a restart.
  store.dispatch(featuresActions.setRemoteFeatures({ gdprConsent: true }));
  await jest.advanceTimersByTimeAsync(interval);
  expect(fetchDirectives).toHaveBeenCalled();
});

test('nothing is shown to a user who signed out during the check', async () => {
  due.set(licence.projectId, '3');
  start();
  // Ends the check while its first run is still waiting, so the result arrives too late to be
  // shown.
  end();
  await settle();
  expect(shownDialogs).toEqual([]);
});
