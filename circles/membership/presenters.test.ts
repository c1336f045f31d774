/*
 * Derives one person's role and rights from a circle's owner, admin list and membership. The
 * permissions and the settings are merged into one object, and the names of those granted are
 * compared with the expected list.
 */
import { CirclePermissionsPresenter, CircleUserSettingsPresenter, circleUserType } from './presenters';

const admins = (...ids: string[]) => ({ edges: ids.map((userId) => ({ role: 'admin', node: { userId } })) });
/**
 * Owner and admin are separate facts here: olga is both, adam only an admin. One case empties the
 * admin list to show that ownership alone gives no admin rights.
 */
const circle = { isMember: true, owner: { userId: 'olga' }, managingGroups: admins('olga', 'adam') };
const adminRights = [
  'canPostAnnouncements',
  'canEdit',
  'canInviteToPublic',
  'canInviteToPrivate',
  'comment',
  'includeLinks',
];
const memberRights = ['canLeave', 'canInviteToPublic', 'comment'];

test.each([
  ['the owner', 'olga', circle, 'owner', adminRights],
  ['another admin', 'adam', circle, 'admin', adminRights],
  ['an owner who is not listed as admin', 'olga', { ...circle, managingGroups: admins() }, 'owner', memberRights],
  ['a member', 'mia', circle, 'member', memberRights],
  ['a stranger', 'sam', { ...circle, isMember: false }, 'non-member', ['comment']],
  ['anybody before the circle has loaded', undefined, undefined, 'non-member', []],
])('the role and rights of %s', (_, userId, circle, userType, rights) => {
  const { can } = CircleUserSettingsPresenter({
    userId,
    circle,
    settings: { comment: true, includeLinks: false },
    settingKeys: ['comment', 'includeLinks'],
  });
  const granted = Object.entries({ ...CirclePermissionsPresenter({ userId, circle }), ...can }).filter(
    ([, may]) => may,
  );
  // The order counts too: permissions come first, then settings in the order of `settingKeys`.
  expect(granted.map(([right]) => right)).toEqual(rights);
  expect(circleUserType({ userId, circle })).toBe(userType);
});
