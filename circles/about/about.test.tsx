/*
 * Tests the About page at three levels: rendered through navigation, as the presenter's plain
 * result, and as the conversion of forum settings to form values and back. The page tests work on
 * a test cloud that is prepared before the route opens. The presenter tests need only a signed-in
 * user in the store, and the settings tests at most a device locale.
 */
import { fireEvent, screen } from '@testing-library/react';
import { authSignIn, store } from '@/core/store';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { openCloud, openScreens } from '@/testing';
import { CircleAboutPreviewRouteMap } from '../routeMaps';
import { circleAboutRouteName } from '../routes';
import { type AboutCircle, circleAboutPresenter } from './circleAboutPresenter';
import { formatDisplayValue } from './forumSettings';
import { forumSettingsToValues, settingsValuesToInput } from './forumSettingsConversion';

describe('the About page', () => {
  // The constant assertion keeps this a pair of route name and params; without it the type would
  // widen to an array.
  const route = [circleAboutRouteName, { circleId: 'circle-sleep', circleName: 'Sleep Better Together' }] as const;

  test('shows the name, owner, focus and description, also after a failed load', async () => {
    const cloud = await openCloud();
    // The failure is used up by the first request, so the retry gets the circle.
    cloud.mode('500', { match: 'AboutCircle', times: 1 });
    await openScreens([CircleAboutPreviewRouteMap], route, { cloud });
    fireEvent.click(await screen.findByText('Try Again'));
    await screen.findByRole('heading', { name: 'Sleep Better Together' });
    // Reads the owner's name by its position, directly before the role label.
    expect(screen.getByText('Circle Owner').previousSibling?.textContent).toMatch(/^Mei/);
    screen.getByText('Sleep');
    screen.getByText(/^Lights out at ten/);
  });

  test('does not spin forever for a circle that is gone', async () => {
    const cloud = await openCloud();
    // Has to happen before the page opens, so that the very first answer already lacks the circle.
    cloud.data.circles.remove('circle-sleep');
    await openScreens([CircleAboutPreviewRouteMap], route, { cloud });
    await screen.findByText('Try Again');
  });
});

describe('circleAboutPresenter', () => {
  // Without a profile there is no name to show, which is why the presenter test below expects 'A
  // User'.
  const user = (userId: string) => ({ __typename: 'User', userId, profile: null, fast: null }) as const;
  // Builds one edge with the admin role for each id, in the given order.
  const admins = (...ids: string[]): AboutCircle['managingGroups'] => ({
    __typename: 'CircleManagingGroupsConnection',
    edges: ids.map((id) => ({ __typename: 'CircleManagingGroupsEdge', role: 'admin', node: user(id) })),
  });
  const subscription = { __typename: 'CircleSubscription', fee: 200, currency: 'usd' } as const;

  // Signs in 'me' and presents a circle that belongs to 'olga'. By default 'me' is thus a plain
  // member, neither owner nor admin. The given fields are spread last and so replace the defaults.
  function present(circle: Partial<AboutCircle>, flags = {}) {
    store.dispatch(authSignIn({ userId: 'me', email: undefined }));
    const rawCircleData: AboutCircle = {
      __typename: 'Circle',
      id: '1',
      name: 'Walkers',
      type: 'public',
      isMember: true,
      owner: user('olga'),
      managingGroups: admins('olga'),
      description: null,
      topicFocus: null,
      preferredLanguage: null,
      geographicalArea: null,
      image: null,
      owningAccount: null,
      forumSettings: null,
      restrictions: null,
      subscription: null,
      ...circle,
    };
    // The admins flag is on by default, so a hidden section in a test without flags has to come
    // from the circle's data.
    const defaults = { isPreview: false, circleInvitationsV2: false, circleAdmins: true };
    return circleAboutPresenter({ rawCircleData, ...defaults, ...flags });
  }

  // Each row holds a name, the expected answer, the changed circle fields and the changed flags.
  // An untyped circle doesn't count as public, a fee blocks invitations unless the newer ones are
  // on, and the preview blocks them even for a member of a public circle.
  test.each<[string, boolean, Partial<AboutCircle>, object]>([
    ['a member of a public circle', true, {}, {}],
    ['a visitor', false, { isMember: false }, {}],
    ['a member of a circle without a type', false, { type: null }, {}],
    ['an admin of a private circle', true, { type: 'private', managingGroups: admins('olga', 'me') }, {}],
    ['a member of a paid circle', false, { subscription }, {}],
    ['the same with the newer invitations', true, { subscription }, { circleInvitationsV2: true }],
    ['the creator in the preview', false, {}, { isPreview: true }],
  ])('%s may invite: %s', (_, mayInvite, circle, flags) => {
    // The presence of the data is itself the permission, so a refusal has to be undefined and not
    // null.
    expect(present(circle, flags).invitationSectionData !== undefined).toBe(mayInvite);
  });

  test('the admins section needs its flag and an admin besides the owner', () => {
    // The owner is among the admins too and has to be filtered out, which leaves 'adam' alone.
    // With only 'olga' in the list nobody remains and the section hides.
    const managingGroups = admins('olga', 'adam');
    expect(present({ managingGroups }).adminSectionData).toMatchObject({
      hideSection: false,
      managingUsers: [{ userId: 'adam', preferredName: 'A User' }],
    });
    expect(present({ managingGroups }, { circleAdmins: false }).adminSectionData.hideSection).toBe(true);
    expect(present({}).adminSectionData.hideSection).toBe(true);
  });
});

describe('forum settings', () => {
  test('a circle without settings keeps its own language and location', () => {
    // The second argument supplies what missing settings can't: the circle's own language and
    // area. The fast duration falls back to 16 to 72 hours.
    const values = forumSettingsToValues(null, { preferredLanguage: 'fi', geographicalArea: 'Oulu' });
    expect(values).toMatchObject({ preferredLanguage: 'fi', geographicalArea: 'Oulu', fastDuration: [16, 72] });
  });

  // The region is dropped where the language or script suffices, so 'en-GB' gives 'en' and
  // 'zh-Hant-HK' gives 'zh-hant'. 'zh-TW' keeps its region, and tags without a counterpart give
  // undefined instead of a guess.
  test.each([
    ['en-GB', 'en'],
    ['zh-Hant-HK', 'zh-hant'],
    ['zh-TW', 'zh-tw'],
    ['zh-CN', undefined],
    ['is-IS', undefined],
  ])('on a device in %s a new circle prefers %s', (tag, language) => {
    // Must come before the conversion, which looks up the device's language when it is called
    // without a circle.
    setDeviceLocale({ tags: [tag] });
    expect(forumSettingsToValues().preferredLanguage).toBe(language);
  });

  // The cloud counts in seconds and the form in hours: 57600 / 3600 = 16 and 259200 / 3600 = 72.
  // Likewise 5400 / 3600 = 1.5, and a maximum of null leaves the range open, shown as a plus sign.
  test.each([
    [{ minimum: 57600, maximum: 259200 }, '16 - 72 hours'],
    [{ minimum: 5400, maximum: null }, '1.5+ hours'],
    [null, null],
  ])('the fast duration %j reads as %s and is saved unchanged, and missing switches are off', (range, text) => {
    // A null range stays null here. The type name is added only on the way in, so the expectation
    // below also proves that it is removed before saving.
    const fastDuration = range && ({ __typename: 'FastDurationRange', ...range } as const);
    // Two switches are null, and saving has to turn them into false while the true one is kept.
    const switches = { moodUpdates: null, joinCircle: true, weeklyTopOvraPointUsers: null };
    const values = forumSettingsToValues({
      __typename: 'ForumSettings',
      userSettings: null,
      notificationSettings: {
        __typename: 'NotificationSettings',
        ovra: { __typename: 'OvraNotificationSettings', fastDuration, ...switches },
      },
    });
    // For a missing range the check yields null itself, without calling the formatter.
    expect(values.fastDuration && formatDisplayValue(values.fastDuration)).toBe(text);
    expect(settingsValuesToInput(values).notificationSettings.ovra).toEqual({
      fastDuration: range,
      moodUpdates: false,
      joinCircle: true,
      weeklyTopOvraPointUsers: false,
    });
  });
});
