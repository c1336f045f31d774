/*
 * Checks on a signed-in phone that nothing is lost, doubled or given to the wrong day or user when
 * something interrupts the app: Back, another tab, a busy phone, the background, a new time zone
 * or a log-out. The tests act through `phone`, change the outside world through `phone.device`,
 * and read the outcome from the screen or from the data in `cloud`. Saving goes on after a tap
 * returns, so stored data is polled. Groups at the end start with other options, such as the list
 * of sample screens.
 */
import { expect, test } from './test';

test.use({ isSignedIn: true });

test('every way out of a tracker saves what is still in its fields', async ({ phone, cloud }) => {
  await phone.tap(/^Fruit/);
  await phone.type(/^Tracker value/, '3');
  // The first Back only hides the keyboard, and the second leaves the tracker.
  phone.back();
  phone.back();
  await phone.view(/^Fruit: 3 of 2/);

  await phone.tap(/^Fruit/);
  await phone.type(/^Target Input/, '5');
  phone.back();
  phone.back();
  await phone.view(/^Fruit: 3 of 5/);

  await phone.tap(/^Fruit/);
  await phone.type(/^Tracker value/, '4');
  // Changing tabs keeps the tracker open underneath, which is why the next amount can be typed
  // without opening it again.
  await phone.tap('notificationstab-button');
  await phone.tap('hometab-button');
  await phone.see('Saved');

  await phone.type(/^Target Input/, '6');
  await phone.tap('notificationstab-button');
  // The tracker is out of sight by now, so the server's data has to show that the target was
  // saved.
  await expect.poll(() => cloud.data.installs.where({ target: 6 })).toHaveLength(1);
});

test('every tap counts, even if the phone is too busy to show the one before', async ({ phone }) => {
  await phone.tap(/^Water: 3/);
  await phone.view('Tracker value, 3');
  // Both taps come before the first is shown. Were each to add to the 3 on the screen, the result
  // would be 4 instead of 5.
  await phone.whileBusy(async () => {
    await phone.tap('Increment tracker value');
    await phone.tap('Increment tracker value');
  });
  await phone.see('Saved');
  phone.back();
  await phone.view(/^Water: 5 of 8/);

  await phone.tap(/^Activity: 20/);
  await phone.tap(/^Cardio/);
  await phone.view('Decrement tracker value');
  // Save has to include the step that was tapped just before it, though the screen doesn't show it
  // yet.
  await phone.whileBusy(async () => {
    await phone.tap('Increment tracker value');
    await phone.tap('Save');
  });
  await phone.see('25 Minutes');
});

test('a typed amount is saved when Back hides the keyboard, and plus adds to one that is still being typed', async ({
  phone,
}) => {
  await phone.tap(/^Fruit/);
  await phone.type(/^Tracker value/, '3');
  // Only one Back, so the tracker stays open and the amount has to be saved without leaving it.
  phone.back();
  await phone.see('Saved');
  await phone.type(/^Tracker value/, '5');
  // The 5 is not saved yet. Two steps from it give 7, while two steps from the saved 3 would give
  // 5.
  await phone.tap('Increment tracker value');
  await phone.tap('Increment tracker value');
  await phone.view('Tracker value, 7');
  await phone.see('Saved');
  phone.back();
  phone.back();
  await phone.view(/^Fruit: 7 of 2/);
});

test('a comment is sent and a circle joined even if the user leaves the app at once', async ({ phone, cloud }) => {
  await phone.tap('Everyday Habits');
  await phone.loaded('My Trackers');
  await phone.tap(/^Eleven floors/);
  await phone.type('Add a comment', 'Sent on the way out');
  await phone.tap('Text info');
  await phone.tap('Close');
  await phone.tapAndLeave('Post');
  const stored = () => cloud.data.posts.where({ message: 'Sent on the way out' });
  // The phone is still in the background here, so the comment can't have waited for the app to be
  // opened again.
  await expect.poll(stored).toHaveLength(1);
  phone.reopen();
  phone.back();
  await phone.loaded('Add a comment');

  phone.back();
  await phone.see('My Trackers');
  // Takes the user out of the circle on the server, so that there is something to join.
  cloud.data.circleMembers.remove('circle-habits demo');
  await phone.tap('Everyday Habits');
  await phone.tapAndLeave('Join Circle');
  await expect.poll(() => cloud.data.circleMembers.get('circle-habits demo')).toBeDefined();
});

test('a busy phone posts what has been typed last, and nothing if that was deleted', async ({ phone, cloud }) => {
  await phone.tap('Everyday Habits');
  await phone.loaded('My Trackers');
  await phone.tap(/^Eleven floors/);
  await phone.type('Add a comment', 'I take 5');
  // The field is emptied and Post tapped before the app can catch up. Posting the old text would
  // add an 'I take 5' to the list at the end.
  await phone.whileBusy(async () => {
    await phone.type('Add a comment', '');
    await phone.tap('Post');
  });
  await phone.type('Add a comment', 'I take 5');
  await phone.whileBusy(async () => {
    await phone.type('Add a comment', 'I take 50');
    await phone.tap('Post');
  });
  const posted = () => cloud.data.posts.all().filter(({ message }) => message.startsWith('I take'));
  // Covers both halves: nothing from the emptied field, and from the second try the last text
  // only.
  await expect.poll(() => posted().map(({ message }) => message)).toEqual(['I take 50']);
});

test('every alert can be read once, also after two quick presses on Back or a time in the background', async ({
  phone,
  cloud,
}) => {
  // Leaves the form open with its text unsent, so each caller decides how it ends.
  async function compose(text: string) {
    await phone.tap('Create Post');
    await phone.type('What do you want to share?', text);
  }
  await phone.tap('Everyday Habits');
  await phone.loaded('My Trackers');
  await compose('First');
  // Hides the keyboard, so that the next two presses both ask to leave the form.
  phone.back();
  await phone.whileBusy(async () => {
    phone.back();
    phone.back();
  });
  await phone.see('Cancel creating post?');
  // One answer has to be enough to get back to the form. A second question from the second press
  // would still cover Post.
  await phone.choose('No');
  // Both answers are held back before the first post is sent, so that the two posts wait at the
  // same time and fail together.
  const refusals = [cloud.hold('CreatePost', '500'), cloud.hold('CreatePost', '500')];
  await phone.tap('Post');
  await phone.see('25 Members');
  await compose('Second');
  await phone.tapAndLeave('Post');
  for (const refuse of refusals) refuse();
  // Waits until the app has received both refusals in the background. Otherwise an alert could
  // come after the return and the test would prove less.
  await expect.poll(() => phone.device.openRequests).toBe(0);

  phone.reopen();
  // One alert for each refused post: the second must not replace the first.
  await phone.choose('Dismiss');
  await phone.choose('Dismiss');
  await phone.see('Everyday Habits');
  // Both failures are also reported as problems, and taking them here shows that there were no
  // others.
  expect(phone.takeProblems()).toHaveLength(2);
});

/**
 * Without a zone, the date is that of the machine that runs the test. The zone can change the
 * result: 23:30 in UTC is already the next day in Tokyo.
 */
const dateOf = (time: Date, timeZone?: string) => time.toLocaleDateString('en', { timeZone });

test('after a flight, an open tracker follows the new time zone', async ({ phone, cloud }) => {
  // The easternmost zone: when a day starts there, all others still have the previous one.
  const timeZone = 'Pacific/Kiritimati';
  await phone.tap(/^Time outdoors/);
  await phone.loaded('My Trackers');
  // The zone changes while the app is in the background, as on a flight, so the app has to notice
  // it on its return.
  phone.leave();
  phone.changeTimeZone(timeZone);
  phone.reopen();
  await phone.loaded('My Trackers');

  const amount = await phone.type(/^Tracker value/, '30');
  amount.submit();
  await phone.see('Saved');
  await phone.view('Tracker value, 30');
  const start = cloud.data.procedures.all().at(-1)?.performedPeriod?.start ?? '';
  // The day has to start at midnight of the new zone, not of the one in which the tracker was
  // opened.
  expect(start).toMatch(/T00:00:00.000\+14:00$/);
  // The label needs the zone too: midnight at +14:00 is 10:00 of the previous day in UTC, which
  // would name the wrong weekday.
  const date = { weekday: 'long', month: 'long', day: 'numeric', timeZone } as const;
  await phone.view(new RegExp(`^${new Date(start).toLocaleDateString('en', date)}: 30 `));
});

test('after a flight, the amount of the same date can still be changed', async ({ phone }) => {
  const now = new Date();
  const timeZones = ['Pacific/Kiritimati', 'Asia/Tokyo', 'America/New_York', 'Pacific/Pago_Pago'];
  // Takes the first zone that has the machine's date at this moment. At noon in UTC, Kiritimati is
  // already at 02:00 of the next day, so a machine in UTC gets Tokyo, where it is 21:00.
  const timeZone = timeZones.find((name) => dateOf(now, name) === dateOf(now)) ?? '';
  await phone.tap(/^Fruit/);
  (await phone.type(/^Tracker value/, '3')).submit();
  await phone.see('Saved');
  phone.leave();
  phone.changeTimeZone(timeZone);
  phone.reopen();
  await phone.loaded('My Trackers');
  (await phone.type(/^Tracker value/, '0')).submit();
  await phone.see('Saved');
  await phone.view('Tracker value, 0');
  phone.back();
  // The new amount replaces the 3 of that date. A 0 counts as an amount like any other and has to
  // be saved.
  await phone.view(/^Fruit: 0 of 2/);
});

test('after a flight, an amount that was still being typed becomes that of its date', async ({ phone, cloud }) => {
  const timeZone = 'America/New_York';
  // Worked out before the flight, as the date that the user sees while typing.
  const yesterday = dateOf(new Date(Date.now() - 86_400_000));
  await phone.tap(/^Water/);
  await phone.tap('Go to previous day');
  await phone.loaded("Today's");
  // Not submitted, so the amount is still only in the field when the zone changes.
  await phone.type(/^Tracker value/, '7');
  phone.leave();
  phone.changeTimeZone(timeZone);
  phone.reopen();
  await phone.loaded('My Trackers');
  phone.back();
  phone.back();
  // Reads the stored times in the new zone. An amount left at midnight in UTC would fall on the
  // evening before in New York, and so on the wrong date.
  const stored = () =>
    cloud.data.observations
      .all()
      .filter(({ code }) => code?.coding?.some(({ display }) => display === 'Water'))
      .filter(({ effectiveDateTime }) => dateOf(new Date(effectiveDateTime ?? 0), timeZone) === yesterday)
      .map(({ valueQuantity }) => valueQuantity?.value);
  // Comparing the whole list also makes sure that the date doesn't get a second amount.
  await expect.poll(stored).toEqual([7]);
});

test('an open tracker still shows yesterday once the phone has turned dark', async ({ phone }) => {
  await phone.tap(/^Fruit/);
  await phone.tap('Go to previous day');
  await phone.loaded("Today's");
  phone.changeConfiguration();
  // Has to count for yesterday. If the change of configuration had led back to today, the list
  // would show 1 of 2 at the end.
  await phone.tap('Increment tracker value');
  await phone.see('Saved');
  phone.back();
  await phone.view(/^Fruit: 0 of 2/);
});

test("a phone whose key for secrets can't be read any more can change hands", async ({ phone, cloud }) => {
  await phone.see('My Trackers');
  // Set only once the app is signed in, so the key fails in the middle of a session and not at the
  // start.
  phone.device.isKeyBroken = true;
  await phone.tap('Settings');
  await phone.tap('Log Out');
  await phone.tap('Sign In');
  // The session of the first user has to be gone before the second one signs in on the same phone.
  expect(phone.device.secrets.has('session')).toBe(false);
  await phone.type(/^username/i, 'jonas');
  await phone.type('Password', cloud.password);
  await phone.tap('Sign In');
  await phone.see('My Trackers');
});

test('notifications that were allowed in the settings arrive until the user logs out', async ({ phone, cloud }) => {
  const { device } = phone;
  await phone.see('My Trackers');
  phone.leave();
  // Allowed outside the app, without a prompt, so the app can learn of it only when it comes back.
  device.allowsNotifications = true;
  phone.reopen();
  await expect.poll(() => cloud.requests('device-endpoints')).toHaveLength(1);
  // Keeps the token from before the log-out, to compare it with the later one.
  const { pushToken } = device;
  device.notifications = ['Robin replied to you'];

  await phone.tap('Settings');
  await phone.tap('Log Out');
  await phone.see('Invitation required');
  // Logging out has to clear what the last user could see, and the new token below separates the
  // phone from that user's registration.
  await expect.poll(() => device.notifications).toEqual([]);
  await expect.poll(() => device.pushToken).not.toBe(pushToken);
});

test('Back leaves a page that has crashed after the user has followed a link in it', async ({ phone }) => {
  await phone.tap('Today');
  const page = await phone.view('applet-webview');
  // The renderer loads no pages, so the test sends the events itself. With `canGoBack`, Back would
  // normally stay within the page, but after the crash it has to leave it.
  phone.emit(page, 'topLoadingFinish', { url: 'https://applets.example/step', canGoBack: true, loading: false });
  phone.emit(page, 'topRenderProcessGone', { didCrash: true });
  await phone.see('Try Again');
  phone.back();
  await phone.see('My Trackers');
});

test('the options of a dialog can be chosen', async ({ phone }) => {
  await phone.tap(/^Reading/);
  await phone.tap('Unit type');
  await phone.tap('hours');
  await phone.see("Today's Hours");
});

test('a paid call is booked with a card for the local server', async ({ phone, cloud }) => {
  await phone.tap('Talk to a Coach');
  // The second offer asks for a card, unlike the first, which is booked without one.
  await phone.tap('Talk Now', 1);
  await phone.type('Name', 'Maya');
  await phone.type('Email', 'maya@example.org');
  await phone.tap('Next');
  await phone.type('Credit Card', '4242 4242 4242 4242');
  await phone.type('MM / YY', '12 / 40');
  await phone.type('CVC', '123');
  await phone.tap('Connect Now');
  await expect.poll(() => cloud.data.expertBookings.all()).toHaveLength(1);
});

test.describe(() => {
  test.use({ component: 'screens' });
  test('an entry of the nutrition pillar opens with the foods to choose from', async ({ phone }) => {
    await phone.tap('/screens/pillars/nutrition');
    await phone.tap(/^Fruits \d/);
    await phone.see('Apples');
  });

  test('a video that still loads when the user leaves the app waits for another press on Play', async ({ phone }) => {
    // A function, so that each poll reads the current state.
    const plays = () => phone.device.playsVideo;
    await phone.tap('/screens/marketplace/partner-video');
    // The user leaves before the video is ready. It must not start by itself later, so the return
    // needs another press.
    await phone.tapAndLeave('Play');
    await phone.view('video-player');
    phone.reopen();
    await phone.tap('Play');
    await expect.poll(plays).toBe(true);
    // Leaving also has to stop a video that is already playing, and the return again waits for
    // Play.
    phone.leave();
    await expect.poll(plays).toBe(false);
    phone.reopen();
    await phone.tap('Play');
    await expect.poll(plays).toBe(true);
  });
});

test.describe(() => {
  test.use({ seed: 'expiredIdentity' });
  test("an identity whose confirmation arrives after a log-out isn't linked to the next user", async ({
    phone,
    cloud,
  }) => {
    const { device } = phone;
    await phone.tap(/^Sign In With/);
    await expect.poll(() => device.openedUrls).toHaveLength(1);
    // Held back before the link opens, so that the confirmation is still on its way when the user
    // changes.
    const respond = cloud.hold('oidc/lakeside/token');
    phone.openLink(await cloud.signInOnPage(device.openedUrls.join()));
    // Makes sure that the request has left before the log-out. Otherwise the log-out could prevent
    // it and the late answer would never be tested.
    await expect.poll(() => cloud.requests('oidc/lakeside/token')).toHaveLength(1);

    await phone.tap('Settings');
    await phone.tap('Log Out');
    await phone.tap('Sign In');
    await phone.type(/^username/i, 'jonas');
    await phone.type('Password', cloud.password);
    await phone.tap('Sign In');
    await phone.see('My Trackers');
    // Read once the second user is in and before the answer is released, so that a link added by
    // the late answer would show as a difference.
    const identities = cloud.data.identities.all();
    respond();
    await phone.loaded('Sign In');
    expect(cloud.data.identities.all()).toEqual(identities);
  });
});
