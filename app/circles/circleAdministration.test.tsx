/*
 * Plays through creating, editing and deleting circles and managing their admins, with the real
 * screens on a simulated cloud. `beforeEach` opens a new cloud; a test may change its data or make
 * requests fail, then calls `open` and acts through helpers such as `typeName`, `press` and
 * `save`. Results are read from the cloud's data, the navigation state and the fakes, which record
 * dialogs, uploads and copied text. Changes to the stored data that the form should load must come
 * before `open`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { CircleOptamisticImage_CircleFragmentDoc } from '@/circles/admin/upload/circleImageUploadOperations.generated';
import { reloadMyCircles } from '@/circles/membership/myCircles';
import { CirclesDashboardRouteMap } from '@/circles/routeMaps';
import {
  type CreateOrEditCircleParams,
  circleDetailsRoute,
  circleDetailsRouteName,
  circlesDashboardRoute,
  createOrEditCircleRoute,
  createOrEditCircleRouteName,
  dashboardRouteName,
  prepublishedCircleAdminsRouteName,
} from '@/circles/routes';
import type { Circle } from '@/cloud/rows';
import { pushAction, type RouteMap } from '@/common/navigation';
import { overrideFeature } from '@/core/features';
import { copiedTexts } from '@/platform/device/clipboard.fake';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { pickedFiles } from '@/platform/media/pickers.fake';
import { sentFiles, uploadResponses } from '@/platform/media/upload.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, navigation, openCloud, openScreens, passTapGuard } from '@/testing';
import { CreateOrEditCircleStackMap } from './circleStackMaps';

/**
 * Takes the place of the circle's details, since the tests check that its route is reached and not
 * what it shows.
 */
const Empty = () => null;
const routeMaps = [
  CirclesDashboardRouteMap,
  CreateOrEditCircleStackMap,
  { [circleDetailsRouteName]: { screen: Empty } } satisfies RouteMap,
];

let cloud: AppCloud;
// The feature is switched on for each test, before any screen is rendered.
beforeEach(async () => {
  cloud = await openCloud({ seed: 'managedCircles' });
  await overrideFeature('circleAdmins', true);
});

/**
 * Returns once the save button exists, which means that the form has replaced its loading state.
 * Tests can then use the fields without waiting.
 */
async function open(params: CreateOrEditCircleParams) {
  const opened = await openScreens(routeMaps, createOrEditCircleRoute(params), { cloud });
  await screen.findByTestId('saveCircle');
  return opened;
}

/**
 * Passed by the tests in which a new circle should lead on to its details. Without it, the form
 * just closes.
 */
const onCircleCreated = ({ id, name }: { id: string; name: string }) =>
  navigation.navigate(...circleDetailsRoute({ circleId: id, circleName: name }));

/**
 * Clicks go through here so that `passTapGuard` runs before each of them; a bare `fireEvent.click`
 * would leave it out.
 */
function tap(element: HTMLElement) {
  passTapGuard();
  fireEvent.click(element);
}
/**
 * Prefers the accessibility label and falls back to the visible text. If neither is found,
 * `getByText` throws and names what was missing.
 */
const press = (label: string | RegExp) => tap(screen.queryByLabelText(label) ?? screen.getByText(label));
const isDisabled = (testId: string) => screen.getByTestId(testId).getAttribute('aria-disabled') === 'true';
/**
 * Waits for the button to be enabled, as a tap on a disabled one would do nothing. It returns
 * right after the tap, so the caller has to wait for the outcome.
 */
const save = async () => {
  await waitFor(() => expect(isDisabled('saveCircle')).toBe(false));
  tap(screen.getByTestId('saveCircle'));
};
/**
 * Looks at the newest dialog alone and retries until its title matches. A dialog from an earlier
 * step with the same title would match at once, so tests that expect it twice must clear
 * `shownDialogs` in between.
 */
const findDialog = (title: string) =>
  waitFor(() => {
    const dialog = shownDialogs.at(-1);
    // Names the dialog that did appear, which makes a timeout easier to understand.
    if (dialog?.title !== title) throw new Error(`The last dialog is "${dialog?.title}"`);
    return dialog;
  });
const routeNames = () => navigation.getRootState()?.routes.map(({ name }) => name);
const trackedEvents = () => callsTo('productAnalytics', 'track').map(([event]) => event);
const circleNamed = (name: string) => cloud.data.circles.where({ name })[0];
/**
 * Gives `{}` for a missing circle, so a check inside `waitFor` can read its fields without
 * throwing a type error.
 */
const circleById = (id: string): Partial<Circle> => cloud.data.circles.get(id) ?? {};

/**
 * Goes through focus, change and blur like a real edit, so a handler on any of the three gets its
 * turn.
 */
function typeName(name: string) {
  const input = screen.getByTestId('circle-name-input');
  fireEvent.focus(input);
  fireEvent.change(input, { target: { value: name } });
  fireEvent.blur(input);
}

/**
 * The description has a screen of its own. The last line waits for the way back, because the next
 * steps need the form.
 */
async function describeCircle(text: string) {
  tap(screen.getByTestId('circleDescriptionPreview'));
  fireEvent.change(await screen.findByTestId('circle-description-input'), { target: { value: text } });
  tap(await screen.findByTestId('header-save-button'));
  await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));
}

/**
 * The file must be queued before the tap, so that the fake picker has something to return. Waiting
 * for the picture ensures that a following save includes it.
 */
async function pickPhoto(url: string) {
  pickedFiles.push({ url, mimeType: 'image/png' });
  tap(screen.getByLabelText('Choose a picture'));
  await waitFor(() => expect(shownPicture()).toBe(url));
}
/**
 * Takes the last image, in case a screen further down the stack shows one too.
 */
const shownPicture = () => screen.getAllByTestId('circle-image').at(-1)?.getAttribute('src');

describe('creating', () => {
  test('a public circle with a photo leads to its own screen, with an invitation to copy', async () => {
    await open({ onCircleCreated });
    // A new form has no name yet, so there is nothing to save.
    expect(isDisabled('saveCircle')).toBe(true);
    // The spaces around the name, and the one after the description below, must not reach the
    // stored circle.
    typeName('  Night Walkers ');
    await describeCircle('After ten ');
    await pickPhoto('file:///moon.png');
    await save();

    const dialog = await findDialog('Congrats!\nYour Circle has been created.');
    // The form is no longer in the stack, so going back from the details leads to the dashboard.
    expect(routeNames()).toEqual(['app', dashboardRouteName, circleDetailsRouteName]);
    const circle = circleNamed('Night Walkers');
    expect(circle).toMatchObject({ type: 'public', description: 'After ten', ownerId: 'demo' });
    dialog.press('Copy Link');
    await waitFor(() => expect(copiedTexts[0]).toMatch(/Intermittent Fasting\. http.*invitationID=/));
    // The picture is uploaded apart from the circle itself, so it can arrive later than the
    // dialog.
    await waitFor(() => expect(circleById(circle?.id ?? '').image).toBeDefined());
    expect(sentFiles).toMatchObject([{ source: 'file:///moon.png', method: 'PUT' }]);
  });

  test('after a refusal the form stays as it was, and can be sent again', async () => {
    await open({});
    typeName('Night Walkers');
    await describeCircle('After ten');
    // One refusal by the server and one without a connection; both must leave the form usable.
    for (const mode of ['500', 'offline'] as const) {
      // `times: 1` uses the failure up in this round, so the save after the loop succeeds.
      cloud.mode(mode, { match: 'CreateCircleMutation', times: 1 });
      await save();
      const { message } = await findDialog('Error Creating Circle');
      // The final dot demands some text on the second line, in other words a reason after the
      // general message.
      expect(message).toMatch(/^There was a problem creating a circle. Please try again.\n./);
      // Otherwise the second round would find the dialog of the first and pass without waiting.
      shownDialogs.length = 0;
    }
    expect(circleNamed('Night Walkers')).toBeUndefined();
    await save();
    await waitFor(() => expect(routeNames()).toEqual(['app', dashboardRouteName]));
    expect(circleNamed('Night Walkers')?.description).toBe('After ten');
    // The form has no `onCircleCreated` here, so it doesn't offer to invite people either.
    expect(shownDialogs).toEqual([]);
  });

  test('a circle is created only once if the response was lost, even if the next request fails too', async () => {
    const { client } = await open({ onCircleCreated });
    typeName('Night Walkers');
    await describeCircle('After ten');
    // With a lost response the server does create the circle, but the form sees an error.
    cloud.mode('lost', { match: 'CreateCircleMutation', times: 1 });
    // The user's circles load before the new one is sent, but not afterwards.
    cloud.mode('offline', { match: 'MyCirclesQuery', times: 1 });
    // With no delay this changes nothing except that it uses up one query, which leaves the
    // offline rule for the load after it.
    cloud.mode('slow', { match: 'MyCirclesQuery', times: 1, delay: 0 });
    await save();
    await findDialog('Error Creating Circle');
    // Loads the user's circles again, which by now include the one from the first try.
    await reloadMyCircles(client, 'demo');
    await save();
    await findDialog('Congrats!\nYour Circle has been created.');
    // The second save must end in success without adding another circle of that name.
    expect(cloud.data.circles.where({ name: 'Night Walkers' })).toHaveLength(1);
  });

  test('a public circle needs a complete profile, a private one does not', async () => {
    const maya = cloud.data.people.get('demo');
    // An empty summary makes the profile incomplete. It has to be stored before the form opens and
    // loads it.
    if (maya) cloud.data.people.put({ ...maya, summary: '' });
    await open({ onCircleCreated });
    typeName('Night Walkers');
    await describeCircle('After ten');
    await save();
    (await findDialog('Almost there')).press('Not now');
    // Declining leaves the form filled in and ready for another try.
    expect(isDisabled('saveCircle')).toBe(false);

    tap(screen.getByTestId('circle_privacy_toggle'));
    screen.getByText('Only members can view this Circle');
    press(/Are there any requirements/);
    await findDialog('Please Note');
    // Back to public, so that the next save meets the profile check again.
    tap(screen.getByTestId('circle_privacy_toggle'));

    await save();
    (await findDialog('Almost there')).press('Update');
    fireEvent.change(await screen.findByTestId('bio-input'), { target: { value: 'Slow runner' } });
    // This button has a real `disabled` attribute, so `isDisabled`, which reads `aria-disabled`,
    // doesn't fit.
    await waitFor(() => expect(screen.getByTestId('header-edit-profile-save').hasAttribute('disabled')).toBe(false));
    tap(screen.getByTestId('header-edit-profile-save'));
    // Saving the profile also finishes the creation: there is no further tap on the circle's save
    // button.
    await findDialog('Congrats!\nYour Circle has been created.');
    expect(circleNamed('Night Walkers')?.type).toBe('public');
  });

  test('a circle that was created behind another screen cannot be created again', async () => {
    await open({ onCircleCreated });
    typeName('Night Walkers');
    await describeCircle('After ten');
    // The 300 ms leave time to open another screen before the response arrives.
    cloud.mode('slow', { match: 'CreateCircleMutation', delay: 300 });
    await save();
    await act(async () => navigation.navigate(prepublishedCircleAdminsRouteName));
    // No dialog marks the success here, so the tracked event is the sign that the response has
    // been handled.
    await waitFor(() => expect(trackedEvents()).toContain('Public Circle Created'));
    press('OK');
    await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));
    // The form is still in the stack, and a second tap would create a duplicate if the button were
    // enabled.
    expect(isDisabled('saveCircle')).toBe(true);
    expect(shownDialogs).toEqual([]);
  });
});

describe('editing', () => {
  test('a rename keeps everything else as stored, sends no picture and takes one request', async () => {
    // The circle is compared in full below, so a field that the form filled in from the device's
    // language would show up as a difference.
    setDeviceLocale({ tags: ['de-DE'] });
    await open({ circleId: 'circle-swimmers' });
    expect(isDisabled('saveCircle')).toBe(true);
    const [circle] = cloud.data.circles.where({ id: 'circle-swimmers' });
    // Changes the description after the form has loaded the old one. A form that sent all its
    // fields back would overwrite this.
    const changedElsewhere = circle && cloud.data.circles.put({ ...circle, description: 'Warm soup' });
    // Counted after loading, so that the difference covers the save alone.
    const before = cloud.requests().length;
    typeName('Ice Swimmers');
    await save();
    await waitFor(() => expect(currentRouteName()).toBe('app'));
    expect(cloud.requests().length - before).toBe(1);
    expect(circleById('circle-swimmers')).toEqual({ ...changedElsewhere, name: 'Ice Swimmers' });
    expect(sentFiles).toEqual([]);
  });

  test('a refused photo is reported and not shown, and an accepted one is sent only once', async () => {
    const { client } = await open({ circleId: 'circle-gardeners' });
    // Reads the image from the client's cache, so it can be checked after the form has closed.
    const cachedPicture = () =>
      client.cache.readFragment({
        id: 'Circle:circle-gardeners',
        fragment: CircleOptamisticImage_CircleFragmentDoc,
      })?.image;
    // A save closes the form, so each further edit has to open it again.
    const reopen = () =>
      act(async () => navigation.navigate(...createOrEditCircleRoute({ circleId: 'circle-gardeners' })));

    // Answers the next upload with a refusal; the one after it gets no prepared response.
    uploadResponses.push({ status: 403, text: 'Forbidden' });
    await pickPhoto('file:///refused.jpg');
    await save();
    await findDialog('Error Uploading Circle Image');
    // The local file must not stay in the cache as if it had been stored.
    expect(cachedPicture()).toBeNull();

    await reopen();
    await screen.findByTestId('saveCircle');
    await pickPhoto('file:///tomatoes.jpg');
    await save();
    // After a successful upload, the cache shows the local file for the circle.
    await waitFor(() => expect(cachedPicture()).toBe('file:///tomatoes.jpg'));

    await reopen();
    await screen.findByTestId('saveCircle');
    typeName('Tomato Friends');
    await save();
    await waitFor(() => expect(currentRouteName()).toBe('app'));
    // The refused and the accepted photo make two; the rename afterwards must not send the picture
    // again.
    expect(sentFiles).toHaveLength(2);
  });

  test('changes whose response was lost are saved, and a cleared location is gone', async () => {
    await open({ circleId: 'circle-swimmers' });
    // The cloud applies the edit, but the form never gets the answer to this request.
    cloud.mode('lost', { match: 'EditCircle', times: 1 });
    typeName('Ice Swimmers');
    await describeCircle('Warm soup');
    press('Location');
    tap(await screen.findByText('Clear'));
    await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));
    await save();
    await waitFor(() => expect(currentRouteName()).toBe('app'));
    // No dialog at all: the user isn't told of an error for changes that were saved.
    expect(shownDialogs).toEqual([]);
    // `undefined` is part of the check: the stored location must be gone and not merely left out
    // of the comparison.
    const changes = { name: 'Ice Swimmers', description: 'Warm soup', geographicalArea: undefined };
    expect(circleById('circle-swimmers')).toMatchObject(changes);
  });

  test('a deleted circle is gone from the lists without another request', async () => {
    // Remove the other circles, so that this one is on the first page.
    for (const { id } of cloud.data.circles.all()) if (id !== 'circle-choir') cloud.data.circles.remove(id);
    const onDeleteCircle = jest.fn();
    const { client } = await open({ circleId: 'circle-choir', onDeleteCircle });
    // Opening the dashboard above the form fills the cache with the lists from which the circle
    // must later vanish.
    await act(async () => navigation.dispatch(pushAction(...circlesDashboardRoute())));
    // Counts the cached lists that refer to the circle. `JSON.stringify` gives undefined for an
    // entry without such a list, hence the `?.`.
    const listed = () =>
      Object.values<{ publicCircles?: object; circlesConnection?: object }>(Object(client.cache.extract()))
        .flatMap((entry) => [entry.publicCircles, entry.circlesConnection])
        .filter((list) => JSON.stringify(list)?.includes('Circle:circle-choir')).length;
    await waitFor(() => expect(listed()).toBe(2));
    await act(async () => navigation.goBack());
    press('Delete this Circle');
    (await findDialog('Delete Confirmation')).press('Delete');
    await waitFor(() => expect(onDeleteCircle).toHaveBeenCalledWith('circle-choir'));
    expect(currentRouteName()).toBe('app');
    // Checked right after the form has closed, so the lists must have been updated in the cache
    // itself.
    expect(listed()).toBe(0);
    expect(cloud.data.circles.get('circle-choir')).toBeUndefined();
  });

  test('a circle that was deleted is not offered again if the response was lost', async () => {
    await open({ circleId: 'circle-choir' });
    cloud.mode('lost', { match: 'DeleteCircle', times: 1 });
    press('Delete this Circle');
    (await findDialog('Delete Confirmation')).press('Delete');
    await waitFor(() => expect(currentRouteName()).toBe('app'));
    // The confirmation is the one dialog; an error would have made it two.
    expect(shownDialogs).toHaveLength(1);
  });

  test('an unknown circle has nothing to edit', async () => {
    // Not through `open`, which waits for a save button, whereas here a message is expected in
    // place of the form.
    await openScreens(routeMaps, createOrEditCircleRoute({ circleId: 'unknown' }), { cloud });
    await screen.findByText('No info to display.');
    await findDialog('Something is not right.');
  });
});

describe('admins', () => {
  const invite = async (email: string) => {
    fireEvent.change(screen.getByLabelText('Email Address'), { target: { value: email } });
    press('Send Invitation');
  };

  test('an admin is invited by e-mail, and an invitation can be taken back', async () => {
    await open({ circleId: 'circle-gardeners' });
    press('Invite Circle Admins');
    await screen.findByLabelText('Email Address');

    // The domain is misspelt on purpose: the form asks before it sends, and "Go Back" returns to
    // the field.
    await invite('elena@gmial.com');
    (await findDialog('Hmmm... something seems off to us')).press('Go Back');
    await invite('robin.hale@example.org');
    await findDialog('An Admin invite has already been sent to this address');
    // After a refusal the address stays in the field, so it can be corrected.
    expect(screen.getByLabelText<HTMLInputElement>('Email Address').value).toBe('robin.hale@example.org');
    await invite('elena@example.org');
    await screen.findByText(/An email invite has been sent/);
    press('OK');
    await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));

    press('Delete pending invitation for elena@example.org');
    (await findDialog('Are you sure you want to remove this invite?')).press('Remove');
    await waitFor(() => expect(screen.queryByText('elena@example.org')).toBeNull());
    // `getByText` throws if nothing matches, so this line checks that the other invitation is
    // still listed.
    screen.getByText('robin.hale@example.org');
  });

  // Removals of admins and of invitations both ask first, with a question of their own.
  const remove = async (label: string, question: string) => {
    press(label);
    (await findDialog(question)).press('Remove');
  };

  test('an invitation and its withdrawal, like the removal of an admin, show although their responses were lost', async () => {
    await open({ circleId: 'circle-gardeners' });
    // Loses one response for each of the three operations, so each must show its effect without an
    // answer.
    for (const match of ['InviteCircleAdmin', 'DeletePendingCircleAdminInvitation', 'RemoveCircleAdmin'])
      cloud.mode('lost', { match, times: 1 });
    press('Invite Circle Admins');
    await screen.findByLabelText('Email Address');
    await invite('elena@example.org');
    await screen.findByText(/An email invite has been sent/);
    press('OK');
    await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));

    await remove('Delete pending invitation for elena@example.org', 'Are you sure you want to remove this invite?');
    await waitFor(() => expect(screen.queryByText('elena@example.org')).toBeNull());
    await remove('Remove Jonas Okafor as a Circle Admin', 'Are you sure you want to remove this Administrator?');
    await waitFor(() => expect(screen.queryByText('Jonas Okafor')).toBeNull());
    // These are the two confirmations, so none of the lost responses led to an error message.
    expect(shownDialogs).toHaveLength(2);
  });

  test('the last admin stays', async () => {
    // The removal is confirmed here but must be refused, and the name stays on the screen.
    await open({ circleId: 'circle-skaters' });
    press('Remove Maya Lindqvist as a Circle Admin');
    (await findDialog('Are you sure you want to remove this Administrator?')).press('Remove');
    await findDialog('Problem Removing Circle Admin');
    screen.getByText('Maya Lindqvist');
  });

  test('an admin is removed, and an invitation that the server keeps stays listed', async () => {
    await open({ circleId: 'circle-gardeners' });
    // Unlike a lost response, this is a real refusal: the invitation still exists and has to
    // remain visible.
    cloud.mode('500', { match: 'DeletePendingCircleAdminInvitation', times: 1 });
    press(/Delete pending invitation/);
    (await findDialog('Are you sure you want to remove this invite?')).press('Remove');
    expect((await findDialog('Something is not right')).message).toMatch('There was an issue deleting the invitation');
    screen.getByText('robin.hale@example.org');

    // This constant hides the `remove` helper above, so the steps of the removal are written out
    // below.
    const remove = screen.getByLabelText('Remove Jonas Okafor as a Circle Admin');
    // The alert can come before the render that enables the buttons again.
    await waitFor(() => expect(remove.getAttribute('aria-disabled')).not.toBe('true'));
    tap(remove);
    (await findDialog('Are you sure you want to remove this Administrator?')).press('Remove');
    await waitFor(() => expect(screen.queryByText('Jonas Okafor')).toBeNull());
    expect(currentRouteName()).toBe(createOrEditCircleRouteName);
  });

  test('the form closes for admins who remove themselves', async () => {
    // Hands the circle to another owner before the form opens, so that the demo user takes part as
    // an admin and not as its owner.
    for (const circle of cloud.data.circles.where({ id: 'circle-gardeners' }))
      cloud.data.circles.put({ ...circle, ownerId: 'jonas' });
    await open({ circleId: 'circle-gardeners' });
    await remove('Remove Maya Lindqvist as a Circle Admin', 'Are you sure you want to remove this Administrator?');
    // Someone who is no longer an admin has nothing left to edit, so the form must go away by
    // itself.
    await waitFor(() => expect(currentRouteName()).toBe('app'));
  });
});
