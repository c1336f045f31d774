/*
 * Checks a circle's screens against a test cloud whose data the tests change directly. The first
 * test measures how the header, the tabs' lists and a covering post move together. The next two
 * change posts or points while a list is out of sight, then reopen it and check both what it shows
 * and how often the cloud was asked. The last joins, leaves and deletes circles, reaching each
 * through a notification. Where `cloud.clear()` is called, it must come before the step whose
 * requests are counted.
 */
import { settled, signIn } from './app';
import { expect, test } from './test';

test("a circle's header collapses with every tab, and its feed pages and survives a covering screen", async ({
  page,
  cloud,
}) => {
  const discussions = page.getByTestId('circle-details-list');
  const announcements = page.getByTestId('circle-annoucements-list');
  /** Waits until the header has moved up by `distance`, and the list has scrolled at least as far. */
  const collapsedBy = (distance: number, list: string) =>
    page.waitForFunction(
      ([distance, list]) => {
        const [screen, header, scroller] = ['circle-details', 'circle-header', list].map((id) =>
          document.querySelector(`[data-testid="${id}"]`),
        );
        if (!screen || !header || !scroller) return false;
        // Positive once the header has moved up. Rounded, because layout positions can be
        // fractions of a pixel.
        const moved = Math.round(screen.getBoundingClientRect().top - header.getBoundingClientRect().top);
        // The header is 256 high here. For a distance of 100, `Math.min(scrollTop, 256)` is 100
        // only if the list stands at exactly 100. For 256, a list at 600 passes too, since the
        // header can't collapse further. For 0, the list must be at its very top.
        return moved === distance && Math.min(scroller.scrollTop, header.clientHeight) === distance;
      },
      [distance, list] as const,
    );

  await signIn(page, cloud);
  await page.getByText('Everyday Habits').click();
  await expect(discussions.getByText(/Eleven floors/)).toBeVisible();

  // The wheel works over the header too.
  await page.mouse.move(200, 200);
  await page.mouse.wheel(0, 100);
  await collapsedBy(100, 'circle-details-list');

  // A swipe opens the next tab at the same height, and doesn't open the post under it.
  await page.mouse.move(340, 400);
  await page.mouse.down();
  // Six moves of 50 pixels each, so the page sees a drag and not a single jump.
  await page.mouse.move(40, 400, { steps: 6 });
  await page.mouse.up();
  await expect(page.getByRole('tab', { name: 'Announcements', selected: true })).toBeVisible();
  await expect(announcements.getByText(/Every floor counts/)).toBeVisible();
  await collapsedBy(100, 'circle-annoucements-list');

  await announcements.evaluate((list) => {
    list.scrollTop = 600;
  });
  await collapsedBy(256, 'circle-annoucements-list');
  await page.getByRole('tab', { name: 'Discussions' }).click();
  // This list was left at 100. It must have been moved on to at least 256 to match the header that
  // the other tab collapsed.
  await collapsedBy(256, 'circle-details-list');

  const oldest = discussions.getByTestId('post-readyhabit-13');
  // Rows further down exist only once their page has loaded, so it scrolls until the post is
  // there. The loop has no limit of its own and ends with the test's timeout if the post never
  // comes.
  while (!(await oldest.count())) await discussions.evaluate((list) => list.scrollBy(0, 600));
  expect(cloud.requests('CircleDetailsDiscussionsPostsV2')).toHaveLength(3);

  // The post opens while the list is still moving.
  await oldest.evaluate((post: HTMLElement) => {
    const list = post.closest('[data-testid="circle-details-list"]');
    // Moves the list up by a pixel about every 16 ms, and stops itself once the list has no
    // height, as when it is hidden.
    const glide = setInterval(() => {
      if (list?.clientHeight) list.scrollTop -= 1;
      else clearInterval(glide);
    }, 16);
    post.click();
  });
  await expect(page.getByTestId('content-composer')).toBeVisible();
  // Leaves time for a late scroll step to do its harm while the post covers the list. The check
  // after going back would show it.
  await page.waitForTimeout(200);
  await page.goBack();
  await expect(discussions).toBeVisible();
  await collapsedBy(256, 'circle-details-list');

  // The keyboard brings the header's buttons back into view.
  await page.getByRole('tab', { name: 'Discussions' }).press('Shift+Tab');
  await collapsedBy(0, 'circle-details-list');
});

test('a circle that is opened again shows new posts, and a list keeps its place', async ({ page, cloud }) => {
  const feed = page.getByTestId('circle-details-list');
  const oldest = feed.getByTestId('post-readyhabit-13');
  // The patterns passed here are anchored only at the start, so a tab whose name goes on after the
  // word still matches.
  const openTab = (name: RegExp) => page.getByRole('tab', { name }).click();
  const { posts, notifications } = cloud.data;
  const addPost = (message: string) => {
    // Copies an existing post. The message doubles as the id, so each call needs a different one.
    const [post] = posts.where({ id: 'habit-1' });
    if (post) posts.put({ ...post, id: message, message, createdAt: new Date().toISOString() });
  };

  await signIn(page, cloud);
  await page.getByText('Everyday Habits').click();
  await expect(feed.getByText(/Eleven floors/)).toBeVisible();
  while (!(await oldest.count())) await feed.evaluate((list) => list.scrollBy(0, 600));
  await oldest.scrollIntoViewIfNeeded();
  const place = await oldest.boundingBox();

  await openTab(/^Notifications/);
  addPost('Twelve floors');
  cloud.clear();
  await openTab(/^Home/);
  // One request, although the list had been paged down to its oldest post before.
  await expect.poll(() => cloud.requests('CircleDetailsDiscussionsPostsV2').length).toBe(1);
  await settled(page);
  // The new post belongs above this one, yet the row that the user was looking at must not shift.
  expect(await oldest.boundingBox()).toEqual(place);
  await feed.evaluate((list) => list.scrollTo(0, 0));
  await feed.getByText('Twelve floors').click();
  await expect(page.getByTestId('content-composer')).toBeVisible();
  await page.goBack();

  // A notification opens the same screen.
  await openTab(/^Settings/);
  addPost('Thirteen floors');
  const [reply] = notifications.where({ id: 'notification-7' });
  // The id `news` becomes part of the row's test id, which is how the click below finds this copy.
  if (reply) notifications.put({ ...reply, id: 'news', postId: 'habit-1', time: new Date().toISOString() });
  await openTab(/^Notifications/);
  await page.getByTestId('notification-item-row-touchable-news').click();
  await page.getByText('post in Everyday Habits').click();
  await expect(feed.getByText('Thirteen floors')).toBeVisible();
  // Counted since `cloud.clear()`: one request for the return to Home, and one for opening the
  // circle from the notification.
  expect(cloud.requests('CircleDetailsDiscussionsPostsV2')).toHaveLength(2);
});

test('a leaderboard that is opened again lists every member, though ranks have changed', async ({ page, cloud }) => {
  const members = page.getByTestId('circle-members-list').getByTestId(/^circle-details.member-avatar/);
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  // Scrolling to the last row makes the list load more, so both steps are retried together. The
  // count must be exactly 25: a missing member and a repeated one both fail.
  const scrollToLast = () =>
    expect(async () => {
      await members.last().scrollIntoViewIfNeeded();
      expect(await members.count()).toBe(25);
    }).toPass({ timeout: 30_000 });
  const { notifications, patients } = cloud.data;
  const [reply] = notifications.where({ id: 'notification-7' });
  if (reply) notifications.put({ ...reply, postId: 'habit-1' });

  await signIn(page, cloud);
  await openTab('Notifications');
  await page.getByTestId('notification-item-row-touchable-notification-7').click();
  await page.getByText('post in Everyday Habits').click();
  await openTab('Members');
  await page.getByText('All Time').click();
  await scrollToLast();

  // Without their health data, the tenth and the eleventh have no points any more.
  const [tenth, eleventh] = await members.evaluateAll((rows) =>
    rows.slice(9, 11).map((row) => row.dataset.testid?.split('.').at(-1)),
  );
  // Everyone below the two moves up, the twelfth to the tenth place. A list joined from pages of
  // the old and the new ranking would skip or repeat members.
  for (const { id } of patients.all().filter(({ userId }) => userId === tenth || userId === eleventh))
    patients.remove(id);
  await openTab('Discussions');
  cloud.clear();
  await openTab('Members');
  // Waits for the answer to the new request. Counting earlier could pass on the rows from the
  // first visit.
  await expect.poll(() => cloud.requests('TotalOvraPointsCircleQuery')[0]?.status).toBe(200);
  await settled(page);
  await scrollToLast();
});

test('the circles of the project stay, and any other can be joined, left and deleted', async ({ page, cloud }) => {
  // Exact names keep `Leave` apart from `Leave Circle`, and `Delete` from `Delete this Circle`.
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  async function openPostOf(circle: string) {
    await page.getByRole('tab', { name: /^Notifications/ }).click();
    await page.getByText(`replied to you in ${circle}`).last().click();
    await page.getByText(`post in ${circle}`).click();
    await expect(page.getByRole('heading', { name: circle, level: 2 })).toBeVisible();
  }
  const maya = cloud.data.people.get('demo');
  // Without a bio, joining leads through the profile first, hence the steps `Update` and `Bio`
  // below. The change must precede the sign-in, so that the app starts with it.
  if (maya) cloud.data.people.put({ ...maya, summary: '' });
  await signIn(page, cloud);

  await openPostOf('Early Risers');
  await expect(button('Edit Circle Link')).toBeVisible();
  await openPostOf('Lakeside Walkers');
  await expect(button('Create Post')).toBeVisible();
  // An absence also holds on a screen that is still empty, so the visible `Create Post` has to be
  // checked first.
  await expect(page.getByRole('button', { name: /^(Edit|Leave) Circle/ })).toHaveCount(0);

  await openPostOf('Sleep Better Together');
  await button('Join Circle').click();
  await button('Update').click();
  await page.getByLabel('Bio').fill('I read before I sleep.');
  await button('Save').click();
  await expect(page.getByText('You are now a member of Sleep Better Together')).toBeVisible();
  await button('OK').click();
  await button('Leave Circle').click();
  await button('Leave').click();
  await expect(button('Leave Circle')).toHaveCount(0);

  await openPostOf('Early Risers');
  await button('Edit Circle Link').click();
  await button('Delete this Circle').click();
  await button('Delete').click();
  await expect(page.getByText('My Trackers')).toBeVisible();
});
