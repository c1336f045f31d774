/*
 * Tests posts through a small feed that runs the real queries and list rows against a simulated
 * cloud. `openPost` prepares the data, keeps one top-level post in its circle and waits until that
 * post is on screen. The tests then act as the user and compare what is shown with what the cloud
 * has stored. Several of them make requests fail, wait or lose their response, to check that the
 * screen agrees with the stored data in the end. The helpers that look up rows and dialogs read
 * the current state on every call, so they can be used again after an update.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Fragment, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { startSocial } from '@/app/social/startSocial';
import { socialVariables } from '@/circles';
import type { Post, PostEvent } from '@/cloud/rows';
import { mayaId } from '@/cloud/seeds/people';
import { setSocialAvatarComponent } from '@/common/social-ui';
import { saveBeforeLogOut } from '@/core/async';
import { overrideFeature } from '@/core/features';
import { copiedTexts } from '@/platform/device/clipboard.fake';
import { openedLinks } from '@/platform/device/links.fake';
import { downloads } from '@/platform/media/download.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, navigation, openCloud, openComponent, passTapGuard, settled } from '@/testing';
import { useCircleDetailsQuery } from '../circle/circleDetails.generated';
import { useCircleDetailsDiscussionsPostsV2Query } from '../queries/feed.generated';
import { useToggleReaction } from '../reactions/useToggleReaction';
import { CreatePostRouteMap, DocumentViewRouteMap } from '../routeMaps';
import { OverlayContext, PostOverlayProvider, usePostOverlayContext } from './actions/postOverlay';
import { usePostListEntries } from './list/usePostListEntries';
import { SharedUIPost } from './SharedUIPost';

/**
 * Shared by all tests here. The tap test compares the complete list of calls, so a call left over
 * from an earlier test would make it fail.
 */
const onPressPost = jest.fn();

type FeedProps = { circleId: string; pollInterval?: number };

function Feed({ circleId, pollInterval }: FeedProps) {
  const circle = useCircleDetailsQuery({ variables: { id: circleId } }).data?.circle;
  const filter = { parentType: 'CIRCLE', parentId: circleId } as const;
  const { data } = useCircleDetailsDiscussionsPostsV2Query({ variables: { ...socialVariables(), filter } });
  // Shows no posts until the circle is known. Before that, `isReadOnly` below would be true for
  // members too.
  const posts = (circle && data?.postsV2?.edges.map(({ node }) => node)) || [];
  const { entries, renderPostEntry } = usePostListEntries({
    topLevelType: 'op',
    posts,
    circleId,
    circle,
    isReadOnly: !circle?.isMember,
    // A new function on every render, as in a careless parent, so the test that counts rendered
    // rows also covers unstable callbacks.
    onPressPost: (...ids) => onPressPost(...ids),
    onPressPostReply() {},
    loadMoreReplies() {},
  });
  // Polling is a prop of the post and not an option of the list, so this case renders the posts
  // directly. The return must stay below the hooks, which have to run in every render.
  if (pollInterval) return posts.map((post) => <SharedUIPost key={post.id} {...{ post, pollInterval }} />);
  // Renders the entries without a `FlatList`, so each row is mounted at once and none is left out
  // by windowing.
  return entries.map((item) => <Fragment key={item.key}>{renderPostEntry({ item })}</Fragment>);
}

/**
 * `prepare` changes the stored data before the screen opens, and `around` wraps the feed with
 * whatever else a test needs on the screen.
 */
type Setup = Partial<FeedProps> & { prepare?: (cloud: AppCloud) => void; around?: (feed: ReactNode) => ReactNode };

/** Opens a feed that holds only one seeded post with its comments. */
async function openPost(id: string, { prepare, around = (feed) => feed, pollInterval }: Setup = {}) {
  const cloud = await openCloud();
  prepare?.(cloud);
  // Read after `prepare`, because that may have moved the post to another circle.
  const circleId = cloud.data.posts.get(id)?.circleId ?? '';
  // Only posts directly under the circle are removed. Comments have a post as their parent and
  // stay.
  for (const other of cloud.data.posts.where({ parentId: circleId }))
    if (other.id !== id) cloud.data.posts.remove(other.id);
  await overrideFeature('documentAttachment', true);
  const opened = await openComponent(<View>{around(<Feed {...{ circleId, pollInterval }} />)}</View>, {
    cloud,
    routeMaps: [CreatePostRouteMap, DocumentViewRouteMap],
  });
  // With the header on screen, tests can go on with `getBy` queries that don't wait.
  await screen.findByTestId(`${id}-post-header`);
  return opened;
}

/**
 * Finds only posts with the ready test id. A post that failed its scan has another prefix and
 * needs its own query.
 */
const row = (id: string) => within(screen.getByTestId(`post-ready${id}`));
const events = () => callsTo('productAnalytics', 'track').map(([name]) => name);
/**
 * Returns a function of the cloud, so it can serve as `prepare` or be called in the middle of a
 * test. The change is merged at the top level only: a new `files` replaces the whole list.
 */
const changePost =
  (id: string, change: Partial<Post>) =>
  ({ data }: AppCloud) => {
    for (const post of data.posts.where({ id })) data.posts.put({ ...post, ...change });
  };

/**
 * Waits for the newest dialog to hold exactly this text as one of its entries. Part of a label
 * doesn't match.
 */
async function pressInDialog(text: string) {
  await waitFor(() => expect(shownDialogs.at(-1)?.texts).toContain(text));
  await act(async () => shownDialogs.at(-1)?.press(text));
}

function longPress(element: HTMLElement) {
  // The clock must be faked before the press begins, or the press would start a real timer that
  // advancing can't fire. Real timers return at the end, since the requests and waits that follow
  // need them.
  jest.useFakeTimers();
  fireEvent.mouseDown(element);
  act(() => jest.advanceTimersByTime(600));
  fireEvent.mouseUp(element);
  jest.useRealTimers();
}

/**
 * A second, separate user of the toggle that knows only the post's id. What it does must still
 * take effect on the reaction that the feed is sending.
 */
function OtherScreen() {
  const toggle = useToggleReaction({ id: 'post-picture' });
  return <Text onPress={() => toggle('❤️')}>Take back</Text>;
}

describe('reactions', () => {
  const hearts = () => screen.getByTestId('❤️ Reaction');
  // Reads what the cloud has stored, while `hearts` reads what the user sees. The tests compare
  // both.
  const myReactions = (cloud: AppCloud) =>
    cloud.data.reactions.where({ userId: mayaId, postId: 'post-picture' }).map(({ type }) => type);

  test('a reaction counts at once and only once, and the count returns when the server fails', async () => {
    const { cloud } = await openPost('post-picture');
    fireEvent.click(hearts());
    await waitFor(() => expect(events()).toContain('(ngs) Add Reaction to Post'));
    expect(hearts().textContent).toBe('❤️4');
    expect(myReactions(cloud)).toEqual(['❤️']);

    // Lets the first reaction finish, so that the failure below concerns taking it back and
    // nothing else.
    await settled();
    cloud.mode('500', { match: 'UndoReaction' });
    fireEvent.click(hearts());
    // The lower count lasts only until the error arrives. Checking every millisecond makes it
    // unlikely to be missed between two looks.
    await waitFor(() => expect(hearts().textContent).toBe('❤️3'), { interval: 1 });
    await waitFor(() => expect(hearts().textContent).toBe('❤️4'));
    expect(events()).not.toContain('(ngs) Remove Reaction from Post');
    // The count goes back silently: a failed reaction shows no dialog.
    expect(shownDialogs).toEqual([]);
  });

  test('a reaction that is given and taken back while the responses are lost looks as it is stored', async () => {
    const { cloud } = await openPost('post-picture');
    // The pattern covers giving and taking back a reaction, but not the `ReactionList` query,
    // whose name ends differently.
    cloud.mode('lost', { match: /Reaction$/ });
    for (const [shown, stored] of [
      ['❤️4', ['❤️']],
      ['❤️3', []],
    ] as const) {
      fireEvent.click(hearts());
      // Here the cloud has carried out the request although the app gets no answer. The count must
      // then follow the stored state and not fall back to the old one.
      await waitFor(() => expect(myReactions(cloud)).toEqual(stored));
      await settled();
      expect(hearts().textContent).toBe(shown);
    }
  });

  // Four taps mean on, off, on, off, so the result equals the start. Two requests instead of four
  // show that the taps in between were not sent one by one.
  test.each(['slow', '500'] as const)('a burst of taps leaves nothing when the first request is %s', async (mode) => {
    const { cloud } = await openPost('post-picture');
    cloud.mode(mode, { match: 'CreateReaction', delay: 300 });
    for (const _ of [1, 2, 3, 4]) fireEvent.click(hearts());
    await waitFor(() => expect(cloud.requests(/Reaction$/)).toHaveLength(2));
    await settled();
    expect(myReactions(cloud)).toEqual([]);
    expect(hearts().textContent).toBe('❤️3');
  });

  test('a reaction that is taken back on another screen while it is being sent is not stored, even if the user logs out', async () => {
    const { cloud } = await openPost('post-picture', {
      around: (feed) => (
        <>
          {feed}
          <OtherScreen />
        </>
      ),
    });
    // The request stays held until `storeFirst` is called, so the reaction is certainly still
    // under way when the other screen takes it back.
    const storeFirst = cloud.hold('CreateReaction', 'slow');
    fireEvent.click(hearts());
    await waitFor(() => expect(hearts().textContent).toBe('❤️4'));
    fireEvent.click(screen.getByText('Take back'));
    await waitFor(() => expect(hearts().textContent).toBe('❤️3'));
    const logOut = jest.fn();
    // Not awaited, because it must not finish before the reaction is dealt with, and that can't
    // happen while the request is held.
    void saveBeforeLogOut().then(logOut);
    // Lets pending promise callbacks run. Without it the next check would pass even if the log-out
    // were about to go ahead.
    await act(async () => {});
    expect(logOut).not.toHaveBeenCalled();
    // The held request can't end yet, so it is left out of this wait.
    await settled({ ignoreOpen: true });
    storeFirst();
    // The first request gives the reaction and is let through, so a second one is needed to remove
    // it from the cloud.
    await waitFor(() => expect(cloud.requests(/Reaction$/)).toHaveLength(2));
    await settled();
    expect(myReactions(cloud)).toEqual([]);
    expect(hearts().textContent).toBe('❤️3');
  });

  test('an emoji from the picker becomes a new pill, and only its own row renders again', async () => {
    // Records the user of each avatar that is drawn, which shows from outside which rows have
    // rendered.
    const Avatar = jest.fn(({ user }: { user?: { userId: string } }) => user?.userId);
    setSocialAvatarComponent(Avatar);
    await openPost('post-picture');
    // Forgets the first render, so that only renders caused by the reaction are counted.
    Avatar.mockClear();
    fireEvent.click(row('post-picture-1').getByRole('button', { name: /reaction/i }));
    const picker = within(await screen.findByTestId('post-picture-1-reaction-picker'));
    fireEvent.click(await picker.findByText('❤️'));
    await waitFor(() => expect(events()).toContain('(ngs) Add Reaction to Post'));
    // A `getBy` query throws if it finds nothing, so it is a check even without `expect`.
    row('post-picture-1').getByRole('button', { name: '❤️ 1' });
    expect(screen.queryByTestId('post-picture-1-reaction-picker')).toBeNull();
    expect(onPressPost).not.toHaveBeenCalled();
    // Compared as a set, because the row may render more than once for the optimistic and the
    // final count. What matters is that no other user's avatar was drawn.
    expect(new Set(Avatar.mock.calls.map(([{ user }]) => user?.userId))).toEqual(new Set(['ines']));
  });
  // The avatar component is set outside the React tree, so unmounting doesn't bring back the usual
  // one.
  afterEach(startSocial);

  test('a long press lists who reacted, and a failed load can be tried again', async () => {
    const { cloud } = await openPost('post-picture');
    // Only the first load fails, so the press on "Try Again" gets the list.
    cloud.mode('500', { match: 'ReactionList', times: 1 });
    longPress(hearts());
    fireEvent.click(await screen.findByText('Try Again'));
    await screen.findByText(/Noah Bennett/);
    // The release after a long press must not count as a tap, which would have stored a reaction.
    expect(myReactions(cloud)).toEqual([]);
  });
});

describe('actions', () => {
  // The wait ends once any dialog has been shown, so the returned texts are meant for the first
  // menu of a test. Later calls go on with `pressInDialog`, which looks for a text.
  async function openActions(id: string) {
    fireEvent.click(row(id).getByLabelText('Show more actions'));
    await waitFor(() => expect(shownDialogs.length).toBeGreaterThan(0));
    return shownDialogs.at(-1)?.texts;
  }

  // The lists are compared as a whole, so an option too many fails as well. A system post shows
  // the difference: its author may delete it but not edit it.
  test.each([
    ['the author', 'post-picture', { authorId: mayaId }, ['Edit Post', 'Delete Post']],
    ['the author of a comment', 'post-picture-1', { authorId: mayaId }, ['Edit Comment', 'Delete Comment']],
    ['the author of a system post', 'post-picture', { authorId: mayaId, systemGenerated: true }, ['Delete Post']],
    ['anybody else', 'post-picture', {}, ['Report Inappropriate Content']],
  ])('the options of %s', async (_, id, change, options) => {
    await openPost('post-picture', { prepare: changePost(id, change) });
    expect(await openActions(id)).toEqual(options);
  });

  test('an edited text replaces the old one at once, and the last of two quick edits stays', async () => {
    const { cloud } = await openPost('post-favourites');
    // Keeps the first save open while the second edit is made. When it is let through afterwards,
    // it must not bring back "Found one.".
    const storeFirst = cloud.hold('UpdatePostMessage', 'slow');
    // The second round looks for the text that the first one typed, so it passes only if the edit
    // is shown while its request is still held.
    for (const [old, value] of [
      [/I need new routes/, 'Found one.'],
      ['Found one.', 'Found two.'],
    ] as const) {
      await openActions('post-favourites');
      await pressInDialog('Edit Post');
      fireEvent.change(await screen.findByDisplayValue(old), { target: { value } });
      passTapGuard();
      fireEvent.click(screen.getByText('Done'));
      await row('post-favourites').findByText(value);
    }
    await settled({ ignoreOpen: true });
    storeFirst();
    await waitFor(() => expect(cloud.requests('UpdatePostMessage')).toHaveLength(2));
    await settled();
    expect(cloud.data.posts.get('post-favourites')?.message).toBe('Found two.');
    row('post-favourites').getByText('Found two.');
  });

  test('a deleted post shows the notice, and returns if the server fails', async () => {
    const { cloud } = await openPost('post-favourites');
    const notice = /This post no longer exists/;
    // Fails the first deletion only. The second round of the loop repeats the same steps and
    // succeeds.
    cloud.mode('500', { match: 'DeletePost', times: 1 });
    for (const fails of [true, false]) {
      await openActions('post-favourites');
      await pressInDialog('Delete Post');
      await pressInDialog('Delete');
      await screen.findByText(fails ? /I need new routes/ : notice);
      await waitFor(() => expect(cloud.requests('DeletePost')).toHaveLength(fails ? 1 : 2));
      // A deleted post has no menu button, so finding it shows that the post is back. The next
      // round also has to press it.
      if (fails) await row('post-favourites').findByLabelText('Show more actions');
    }
    // The cloud keeps a deleted post and marks it with a time, so the test looks for that mark and
    // not for a missing row.
    await waitFor(() => expect(cloud.data.posts.get('post-favourites')?.deletedAt).toBeDefined());
    expect(row('post-favourites').queryByLabelText('Show more actions')).toBeNull();
    row('post-favourites').getByLabelText('Add a comment');
  });

  // Each case is applied after the feed has loaded, so only the report meets the problem. In the
  // last one the post has disappeared from the cloud while it is still on screen.
  test.each([
    ['is sent', () => {}, []],
    ['finds no network', (cloud: AppCloud) => cloud.mode('offline'), [/^Network Error: You have a poor/]],
    ['fails', (cloud: AppCloud) => cloud.mode('500'), [/^Sorry about that!: An error occurred/]],
    ['is refused', (cloud: AppCloud) => cloud.data.posts.remove('post-picture'), [/^Sorry about that!: Your report/]],
  ])('a report that %s', async (_, prepare, alerts) => {
    const { cloud } = await openPost('post-picture');
    prepare(cloud);
    await openActions('post-picture');
    await pressInDialog('Report Inappropriate Content');
    await pressInDialog('Report content');
    // Exactly one request even in the cases with an error, so a failed report isn't sent again on
    // its own.
    await waitFor(() => expect(cloud.requests('ReportInappropriateContent')).toHaveLength(1));
    await settled();
    // Skips the first two dialogs, which are the menu of actions and the confirmation. The rest
    // tells the user about the outcome, and for a report that was sent there is nothing.
    const shown = () => shownDialogs.slice(2).map(({ title, message }) => `${title}: ${message}`);
    await waitFor(() => expect(shown()).toEqual(alerts.map((alert) => expect.stringMatching(alert))));
  });
});

describe('links in a circle that forbids them to members', () => {
  const guide = 'https://example.org/walking-guide';

  test("a member's link is plain text with a note, and an announcement's link opens at once", async () => {
    await openPost('post-links');
    await row('post-links-1').findByText('(link removed due to circle settings)');
    expect(row('post-links-1').queryByRole('link')).toBeNull();
    fireEvent.click(row('post-links').getByRole('link'));
    expect(openedLinks).toEqual([guide]);
    // The press on the link must stay with the link and not also open the post around it.
    expect(onPressPost).not.toHaveBeenCalled();
    screen.getByText('Circle Announcement');
    screen.getByText('Circle Owner');
  });

  test("an admin's link in an ordinary post asks first, and a script is no link", async () => {
    // Holds one web address and one Markdown link that would run a script. `findByRole` throws on
    // more than one match, so the test also proves that the second didn't become a link.
    const message = `${guide} [prize](javascript:alert(1))`;
    await openPost('post-links', { prepare: changePost('post-links', { priority: 'STANDARD', message }) });
    fireEvent.click(await screen.findByRole('link'));
    expect(shownDialogs.at(-1)?.message).toBe(`Links to ${guide}`);
    // Nothing may open before the user agrees, so this is checked between the question and the
    // answer.
    expect(openedLinks).toEqual([]);
    await pressInDialog('Yes');
    expect(openedLinks).toEqual([guide]);
  });
});

describe('documents', () => {
  test('can be downloaded and previewed, unless the feature is off', async () => {
    await openPost('post-document');
    fireEvent.click(screen.getByText('The Lake Loop.pdf'));
    await pressInDialog('Download');
    // The same file has two addresses, told apart by "preview": the download must use the one
    // without it, and the reader screen below the one with it.
    expect(downloads).toEqual([{ url: expect.not.stringContaining('preview'), fileName: 'The Lake Loop.pdf' }]);

    fireEvent.click(screen.getByText('The Lake Loop.pdf'));
    await pressInDialog('Preview (read only)');
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ documentURL: expect.stringContaining('preview') });

    // Switched off while the post is on screen, which must replace the document without opening
    // the feed again.
    await overrideFeature('documentAttachment', false);
    await screen.findByText(/Please update the app/);
  });

  // A scan time far in the future keeps the post in processing until a test changes it. Polling
  // every 5 ms keeps the waits short.
  const scanning = { pollInterval: 5, prepare: changePost('post-document', { scannedAt: '2999-01-01T00:00:00Z' }) };
  // Anchored at both ends, so that other requests with "Post" in their name aren't counted as
  // polls.
  const polls = (cloud: AppCloud) => cloud.requests(/^Post$/).length;

  test('a post is polled through failures until its scan has ended', async () => {
    const { cloud } = await openPost('post-document', scanning);
    screen.getByText('Scanning for viruses');
    // Two failed requests must not stop the polling. Reaching more than three polls shows that it
    // goes on after them.
    cloud.mode('500', { times: 2 });
    await waitFor(() => expect(polls(cloud)).toBeGreaterThan(3));
    // Without a scan time the post counts as ready. The toast appears only because the screen has
    // seen the post in processing before.
    changePost('post-document', { scannedAt: undefined })(cloud);
    await screen.findByText('Post is ready!');
    expect(screen.queryByText('Scanning for viruses')).toBeNull();
    // While a post is polled, the requests never end.
    await settled();
  });

  test('a post that fails its scan says so and can no longer be opened', async () => {
    const { cloud } = await openPost('post-document', scanning);
    // The file name is what makes the simulated scan fail, and the scan time in the past ends the
    // scan at once. The files are copied, so the stored ones aren't changed in place.
    const files = cloud.data.posts.get('post-document')?.files?.map((file) => ({ ...file, fileName: 'virus.pdf' }));
    changePost('post-document', { files, scannedAt: '2000-01-01T00:00:00Z' })(cloud);
    await screen.findByText('Post error!');
    // The post now has the disabled test id, so `row` wouldn't find it.
    within(screen.getByTestId('post-disabledpost-document')).getByTestId('disabled-attachment');
  });

  test('polling ends with the screen', async () => {
    const { cloud, unmount } = await openPost('post-document', scanning);
    // Waits for a second request, since the first could be the ordinary load and wouldn't prove
    // that polling had begun.
    await waitFor(() => expect(polls(cloud)).toBeGreaterThan(1));
    unmount();
    // While a post is polled, the requests never end.
    await settled();
  });
});

test('a tap passes the post, or the post and its comment', async () => {
  await openPost('post-picture');
  fireEvent.click(await screen.findByText('This is why we get up early.'));
  fireEvent.click(screen.getByText('Worth every cold finger.'));
  // Two taps give exactly two calls, so a tap on a comment doesn't also reach the post above it.
  // For the comment, its parent comes first.
  expect(onPressPost.mock.calls).toEqual([['post-picture'], ['post-picture', 'post-picture-1']]);
});

test('a reader who is not a member is offered to join', async () => {
  const circleId = 'circle-sleep';
  const { cloud } = await openPost('post-favourites', {
    prepare: changePost('post-favourites', { circleId, parentId: circleId }),
  });
  fireEvent.click(await screen.findByText(/I need new routes/));
  expect(onPressPost).not.toHaveBeenCalled();
  const post = row('post-favourites');
  // One control for each path that is closed to readers: replying, reacting and loading earlier
  // comments.
  for (const control of [
    post.getByLabelText('Add a comment'),
    post.getByTestId('👍 Reaction'),
    screen.getByText(/Read 23 earlier comments/),
  ])
    fireEvent.click(control);
  // Three dialogs for three controls, so the earlier tap on the text has not added one of its own.
  expect(shownDialogs.map(({ title }) => title)).toEqual(Array(3).fill('Want to join this circle?'));
  await pressInDialog('Yes!');
  await waitFor(() => expect(cloud.data.circleMembers.where({ circleId, userId: mayaId })).toHaveLength(1));
  // Joining doesn't make up for the tap on the reaction. The user has to tap again.
  expect(cloud.requests('CreateReaction')).toEqual([]);
});

test("a blocked author's post shows neither its text, its image nor its reactions", async () => {
  await openPost('post-picture', { prepare: changePost('post-picture', { authorId: 'victor' }) });
  const post = row('post-picture');
  // Waits for the notice first, because the checks for missing elements below would also pass on a
  // post that isn't complete yet.
  await post.findByText(/someone you've blocked/);
  post.getByTestId('generic-avatar-image');
  expect(post.queryByLabelText('Open attachment')).toBeNull();
  expect(post.queryByTestId('❤️ Reaction')).toBeNull();
});

// `textContent` joins all texts without a separator, so the patterns check the order of the parts
// and allow anything between them. The closing `$` makes sure that nothing follows the third
// place.
test.each([
  ['post-winners', /Elena Petrova.*52,340 points.*1st.*Maya.*2nd.*Jonas.*3rd$/],
  ['post-challenge-started', /Five Steady Days.*Reward: \$10\.00/],
  ['post-challenge-ended', /Here are the winners.*OVRA Points.*1st - \$50\.00.*2nd - \$25\.00.*3rd - \$10\.00$/],
])('%s shows its event', async (id, text) => {
  await openPost(id);
  expect(screen.getByTestId('post-body').textContent).toMatch(text);
});

// Without winners the sentence has to end after "at random", which the `$` checks. With one it
// goes on to the reward.
test.each([
  [['noah'], /Noah Bennett.*selected at random to win the reward/],
  [[], /selected at random$/],
])('a raffle with the winners %j lists only them', async (userIds, text) => {
  const event: PostEvent = { type: 'ChallengeRaffleWinners', challengeId: 'challenge-race', userIds };
  await openPost('post-challenge-ended', { prepare: changePost('post-challenge-ended', { event }) });
  expect(screen.getByTestId('post-body').textContent).toMatch(text);
});

// With a goal of 1 the user is among those who reached it and is addressed as "you". With 900,000
// nobody has reached it, so the congratulation is left out and the count is 0.
test.each([
  [1, /^Congratulations 🏆Five Steady Days has ended with you and 4 participants reaching the 1 OVRA/],
  [900_000, /^Five Steady Days has ended.* with 0 participants reaching the 900,000 OVRA/],
])('an ended challenge with the goal %d counts who reached it', async (threshold, text) => {
  await openPost('post-challenge-ended', {
    prepare(cloud) {
      // The check of `mode` narrows the type to the kind of challenge that has a threshold. A
      // challenge of another kind would stay as it is.
      for (const challenge of cloud.data.challenges.where({ id: 'challenge-steady' }))
        if (challenge.mode === 'Completion') cloud.data.challenges.put({ ...challenge, threshold, thresholdCount: 1 });
      changePost('post-challenge-ended', { event: { type: 'ChallengeEnded', challengeId: 'challenge-steady' } })(cloud);
    },
  });
  expect(screen.getByTestId('post-body').textContent).toMatch(text);
});

test('a started competition lists the reward of each place', async () => {
  const event = { type: 'ChallengeStarted', challengeId: 'challenge-race' } as const;
  await openPost('post-challenge-started', { prepare: changePost('post-challenge-started', { event }) });
  screen.getByText('Reward: 1st - $50.00, 2nd - $25.00, and 3rd - $10.00');
});

/**
 * Takes the place of the host's menu: it draws the actions that a long press puts into the context
 * as plain buttons, and nothing while there are none. It must be rendered inside
 * `PostOverlayProvider`.
 */
const Actions = () =>
  usePostOverlayContext().data.postOverlayActions?.map(({ title, action }) => (
    <button key={title} type="button" onClick={action}>
      {title}
    </button>
  ));

test('under an overlay host, a long press offers to copy the text', async () => {
  const setOverlay = jest.fn();
  await openPost('post-video', {
    around: (feed) => (
      <OverlayContext value={{ setOverlay }}>
        <PostOverlayProvider>
          {feed}
          <Actions />
        </PostOverlayProvider>
      </OverlayContext>
    ),
  });
  longPress(await screen.findByText(/A few seconds/));
  fireEvent.click(await screen.findByText('Copy'));
  await screen.findByText('This text has been copied 👍');
  expect(copiedTexts).toEqual([expect.stringContaining('A few seconds')]);
  // The overlay opens once and closes once, so copying the text also dismisses the menu.
  expect(setOverlay.mock.calls).toEqual([['post'], ['none']]);
});
