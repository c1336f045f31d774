/*
 * Opens the header with variations of one sample circle and checks what a user finds there: the
 * buttons in their order and the member count. The last test runs an invitation that fails and
 * then one that succeeds, against the simulated cloud and share sheet.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { CommonImages } from '@/common/images';
import { errorClient } from '@/core/monitoring';
import { sharedContents } from '@/platform/device/share.fake';
import { openComponent, passTapGuard } from '@/testing';
import { circleBackgroundImages } from '../model/circleBackgroundImages';
import { CircleDetailsHeader } from './CircleDetailsHeader';
import { sampleCircle } from './sampleCircle';

type Circle = ComponentProps<typeof CircleDetailsHeader>['circle'];

/**
 * The changes replace whole top-level fields of the sample, and a field given as undefined hides
 * the sample's value.
 */
const open = (changes: Circle) =>
  openComponent(<CircleDetailsHeader circle={{ ...sampleCircle, ...changes }} headerHeight={256} />);

/**
 * Added to a private circle, this turns the expected buttons from "About" alone into both.
 */
const runByUser: Circle = {
  managingGroups: {
    __typename: 'CircleManagingGroupsConnection',
    edges: [{ __typename: 'CircleManagingGroupsEdge', role: 'admin', node: { __typename: 'User', userId: 'demo' } }],
  },
};

test("the owner's id picks the background", () => {
  const { blueBackground, redBackground, yellowBackground } = CommonImages.circles;
  // Undefined is what the header passes while a circle's owner is null or not loaded.
  expect(['anna', 'ben', undefined].map(circleBackgroundImages)).toEqual([
    redBackground,
    yellowBackground,
    blueBackground,
  ]);
});

/**
 * The coaching button needs the account, the expert's id and the expert together, plus an owner,
 * which the sample supplies.
 */
const coached: Circle = {
  tovrikConfig: {
    __typename: 'TovrikConfig',
    account: 'nutrition',
    expertId: 'jonas',
    expert: { __typename: 'TovrikExpert', online: true },
  },
};

const both = ['Invite to circle', 'About'];
// Each row gives the changes, the button labels and the count's text. A challenge team counts its
// challenge's participants, so without a challenge it shows 0 and not the sample's 1,204. In the
// last row the circle doesn't count as fully loaded, so neither buttons nor a count appear.
test.each<[string, Circle, string[], string?]>([
  ['a member of a public circle', {}, both, '1,204 Members'],
  ['a member of a coached circle', coached, ['Get Coaching', ...both], '1,204 Members'],
  ['a non-member', { isMember: false }, ['About'], '1,204 Members'],
  ['a member of a private circle', { type: 'private' }, ['About'], '1,204 Members'],
  ['an admin of a private circle', { type: 'private', ...runByUser }, both, '1,204 Members'],
  [
    'an admin of a paid circle',
    { subscription: { __typename: 'CircleSubscription', fee: 999 }, ...runByUser },
    ['About'],
    '1,204 Members',
  ],
  ["a team's circle without its challenge", { purpose: 'CHALLENGE_TEAM' }, both, '0 Members'],
  ['a circle that a list has cached in part', { restrictions: undefined }, [], undefined],
])('the buttons and the count for %s', async (_, changes, buttons, count) => {
  await open(changes);
  screen.getByRole('heading', { name: 'Everyday Habits' });
  // Comparing the complete list also catches an extra button or a changed order.
  expect(screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual(buttons);
  expect(screen.queryByTestId('memberCount')?.textContent).toBe(count);
});

test('a failed invitation is reported, and the next one is shared', async () => {
  const notify = jest.spyOn(errorClient, 'notify');
  const { cloud } = await open({});
  // Only the first request fails, so the second tap can succeed with no further setup.
  cloud.mode('offline', { match: 'CreateCircleInvitation', times: 1 });
  fireEvent.click(screen.getByLabelText('Invite to circle'));
  await waitFor(() => expect(notify).toHaveBeenCalled());

  passTapGuard();
  fireEvent.click(screen.getByLabelText('Invite to circle'));
  // A length of one also shows that the failed attempt shared nothing.
  await waitFor(() => expect(sharedContents).toHaveLength(1));
  const invitation = cloud.data.circleInvitations.where({ circleId: 'circle-habits' }).at(-1);
  expect(sharedContents[0]?.url).toContain(invitation?.id);
});
