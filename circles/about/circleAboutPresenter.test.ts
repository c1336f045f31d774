/*
 * Checks the presenter's decisions without rendering anything. Each case starts from a complete
 * default circle, changes a few fields or flags and looks at one part of the result. The store
 * matters as well, because the presenter judges the circle from the point of view of the signed-in
 * user.
 */
import { authSignIn, store } from '@/core/store';
import { type AboutCircle, circleAboutPresenter } from './circleAboutPresenter';

/**
 * The null profile makes the presenter fall back to 'A User' as the name.
 */
const user = (userId: string) => ({ __typename: 'User', userId, profile: null, fast: null }) as const;
/**
 * Takes the owner's id as well, since an owner is also listed among a circle's admins.
 */
const admins = (...ids: string[]): AboutCircle['managingGroups'] => ({
  __typename: 'CircleManagingGroupsConnection',
  edges: ids.map((id) => ({ __typename: 'CircleManagingGroupsEdge', role: 'admin', node: user(id) })),
});
const subscription = { __typename: 'CircleSubscription', fee: 200, currency: 'usd' } as const;

/**
 * The sign-in has to precede the presenter's call, because 'me' is recognised as an admin through
 * the store. Fields in the circle argument override the defaults above them.
 */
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
  // The flags argument is spread after these, so a case names only what it changes.
  const defaults = { isPreview: false, circleInvitationsV2: false, circleAdmins: true };
  return circleAboutPresenter({ rawCircleData, ...defaults, ...flags });
}

// The two rows for a paid circle differ only in the newer invitations flag, which shows that the
// flag alone lifts the block.
test.each<[string, boolean, Partial<AboutCircle>, object]>([
  ['a member of a public circle', true, {}, {}],
  ['a visitor', false, { isMember: false }, {}],
  ['a member of a circle without a type', false, { type: null }, {}],
  ['an admin of a private circle', true, { type: 'private', managingGroups: admins('olga', 'me') }, {}],
  ['a member of a paid circle', false, { subscription }, {}],
  ['the same with the newer invitations', true, { subscription }, { circleInvitationsV2: true }],
  ['the creator in the preview', false, {}, { isPreview: true }],
])('%s may invite: %s', (_, mayInvite, circle, flags) => {
  // Only the existence of the data is compared, not its content.
  expect(present(circle, flags).invitationSectionData !== undefined).toBe(mayInvite);
});

test('the admins section needs its flag and an admin besides the owner', () => {
  // 'olga' owns the circle, so 'adam' is the only admin left to list.
  const managingGroups = admins('olga', 'adam');
  expect(present({ managingGroups }).adminSectionData).toMatchObject({
    hideSection: false,
    managingUsers: [{ userId: 'adam', preferredName: 'A User' }],
  });
  expect(present({ managingGroups }, { circleAdmins: false }).adminSectionData.hideSection).toBe(true);
  // The default circle has its owner as sole admin, so the section hides although the flag is on.
  expect(present({}).adminSectionData.hideSection).toBe(true);
});
