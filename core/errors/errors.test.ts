import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { AxiosError } from 'axios';
import { settings } from '@/core/config';
import { ConnectionError } from '@/platform/device/connectionError';
import { openedLinks } from '@/platform/device/links.fake';
import { callsTo, serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { settled } from '@/testing/settled';
import { errorFromInfo, errors, facebookPermissionsError, KWError, presentCustomKWError, presentKWError } from '.';

const { helpPages } = settings;
const credentials = 'Please check your username and password and try again.';
const network = 'You have a poor network connection and should try again when it is stronger.';
const apology = 'An error occurred and we are working to address it';

test.each<[string, unknown, string, string, string | undefined, number]>([
  [
    "our API's code",
    { response: { data: { code: 'UserNotFoundException' } } },
    'Invalid Credentials',
    credentials,
    undefined,
    0,
  ],
  [
    "the native module's code",
    Object.assign(new Error('no'), { userInfo: { __type: 'UsernameExistsException' }, code: 'E1' }),
    'Username Already Taken',
    expect.any(String),
    helpPages.usernameTaken,
    0,
  ],
  ['a social sign-in', facebookPermissionsError('No e-mail'), 'Facebook Sign In Error', 'No e-mail', undefined, 0],
  ['no network', new Error('Network request failed'), 'Network Error', network, helpPages.connection.android, 1],
  ['anything else', new TypeError('x is undefined'), 'Sorry about that!', apology, undefined, 1],
  ['a code like a member of every object', { code: 'constructor' }, 'Sorry about that!', apology, undefined, 1],
  ['a thrown text', 'broken', 'Sorry about that!', apology, undefined, 1],
  ['nothing at all', undefined, 'Sorry about that!', apology, undefined, 1],
])('title and description for %s', (_, failure, title, description, helpLink, breadcrumbs) => {
  expect(new KWError(failure)).toMatchObject({ title, description, correlationId: null, headers: {} });
  expect(new KWError(failure).helpLink).toBe(helpLink);
  expect(callsTo('crashReporter', 'leaveBreadcrumb')).toHaveLength(2 * breadcrumbs);
});

test('a server error carries the ids that identify the request', () => {
  const details = { correlationId: 'c1', userId: 'ada', headers: { a: 'b' } };
  const failure = new CombinedGraphQLErrors({ errors: [{ message: 'No', ...details }] });
  expect(new KWError(failure)).toMatchObject({ message: 'No', ...details });
});

test('a catalogue error has its own texts and keeps the help link of the failure', () => {
  expect(errors.ERROR_UPDATING_FAST(new ConnectionError())).toMatchObject({
    title: 'Error Updating',
    description: 'There was a problem updating the fast. Please try again.\nNetwork Error',
    helpLink: helpPages.connection.android,
  });
  expect(errors.ERROR_INVITING_CIRCLE_ADMIN(new Error('Full')).description).toMatch(/provided\n\nFull$/);
  expect(errors.ERROR_FACEBOOK_PERMISSIONS(new Error('No e-mail')).description).toBe('No e-mail');
  expect(errors.USER_BANNED().message).toBe(errors.USER_BANNED().description);
});

describe('the alert', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();

  test('offers the help page', async () => {
    const answered = presentKWError(new ConnectionError());
    expect(shownDialogs[0]).toMatchObject({ title: 'Network Error', message: network, texts: ['Help', 'OK'] });
    shownDialogs[0]?.press('Help');
    await answered;
    await settled();
    expect(openedLinks[0]).toContain(helpPages.connection.android);
  });

  test('offers to write to support when there is no help page', async () => {
    const answered = presentKWError(errorFromInfo({ title: 'Not saved', description: 'Try again' }));
    expect(shownDialogs[0]?.texts).toEqual(['Report', 'OK']);
    shownDialogs[0]?.press('Report');
    await answered;
    await settled();
    expect(decodeURIComponent(openedLinks[0] ?? '')).toContain('Title: Not saved');
  });

  test.each<[string, (failure: unknown) => Promise<void>]>([
    ['an error', presentKWError],
    ['an error with a button', (failure) => presentCustomKWError(failure, 'Retry', () => {})],
  ])('can be dismissed, %s', async (_, present) => {
    const answered = present(undefined);
    shownDialogs[0]?.dismiss();
    await expect(answered).resolves.toBeUndefined();
  });

  test('never reports the request, which contains the token and the password', () => {
    const request = { headers: { Authorization: 'Bearer secret' }, data: '{"password":"secret"}' };
    void presentKWError(new AxiosError('Request failed', 'ERR', request as never));
    expect(callsTo('crashReporter', 'notify')).toMatchObject([[{ failure: { message: 'Request failed' } }]]);
    expect(JSON.stringify([serviceCalls, log.mock.calls])).not.toContain('secret');
  });
});
