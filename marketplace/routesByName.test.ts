/*
 * Checks which route a link's screen name and params lead to, including which params are dropped
 * on the way.
 */
import { authSignIn, store } from '@/core/store';
import { getRouteByName } from './routesByName';

// The marketplace ignores params, while the applet passes them on unchanged. The circle's invalid
// purpose and non-boolean flag are dropped but its valid fields stay, and `comesFromCircleDetails`
// is refused even as a proper boolean.
test.each([
  ['marketplace/marketplace/MarketplaceScreen', { a: 1 }, ['Marketplace', {}]],
  ['marketplace/applet/AppletScreen', { a: 1 }, ['Applet', { a: 1 }]],
  ['pillars/SleepPillar', undefined, ['pillars/SleepPillar', {}]],
  ['user/profile', { profileUserId: 'me' }, ['user/profile', { profileUserId: 'me', readOnly: false }]],
  ['user/profile', { profileUserId: 'ana' }, ['user/profile', { profileUserId: 'ana', readOnly: true }]],
  [
    'social/CircleDetails',
    { circleId: '7', circleDetailTab: 'members', circlePurpose: 'none', disableCircleMembersTab: 'yes' },
    ['social/CircleDetails', { circleId: '7', circleDetailTab: 'members' }],
  ],
  ['social/PostDetails', { postId: '7', comesFromCircleDetails: true }, ['social/PostDetails', { postId: '7' }]],
  ['constructor', undefined, undefined],
])('the screen called %s with %o', (name, params, route) => {
  // The profile cases need a signed-in user: 'me' is then the user's own, editable profile and
  // 'ana' a read-only one.
  store.dispatch(authSignIn({ userId: 'me' }));
  // An unknown name has no route maker, so the optional call yields undefined. `toEqual` also
  // ignores keys whose value is undefined.
  expect(getRouteByName(name)?.(params)).toEqual(route);
});
