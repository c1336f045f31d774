import { render, screen } from '@testing-library/react';
import { UNITS } from '@/graphql/coding';
import { parseOvraPoints, parseOvraPointsTarget, UserAvatar } from '.';

test('an avatar shows the picture or else the initials, and never requests points in this app', () => {
  // There is no `ApolloProvider` here, so a query would throw.
  const user = { userId: 'maya', profile: { displayName: 'Maya Lind', picture: 'https://example.org/maya.png' } };
  const view = render(<UserAvatar user={user} />);
  expect(screen.getByAltText('Profile image').getAttribute('src')).toBe(user.profile.picture);
  view.rerender(<UserAvatar user={{ ...user, profile: { displayName: 'Maya Lind' } }} />);
  expect(view.container.textContent).toBe('ML');
});

const points = (code: string, values: object[]) => ({ ovrapoints: { edges: [{ node: { code, values } }] } });
const total = { value: 41.5, target: 12.5, system: UNITS, code: 'zqp' };

test.each([
  ['the total', points('All', [{ ...total, code: 'min', value: 7 }, total]), 42, 13],
  ['no points', {}, 0, 0],
  ['one pillar only', points('sleep', [total]), 0, 0],
  ['another unit', points('All', [{ ...total, system: 'other' }]), 0, 0],
])('points of a user: %s', (_, user, value, target) => {
  expect([parseOvraPoints(user), parseOvraPointsTarget(user)]).toEqual([value, target]);
});
