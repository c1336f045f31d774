/*
 * Checks the duration and badge helpers directly, then the partner videos through the real library
 * and details screens. `openWithFile` prepares the data and opens the library, and the tests tap
 * through from there. Which videos have a file decides whether the user can open them or only sees
 * them listed.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { Feature, overrideFeature } from '@/core/features';
import { shownVideo } from '@/platform/media/video.fake';
import { emptyScreens, navigation, openCloud, openScreens } from '@/testing';
import { LearningRouteMap, LesMillsVideoDetailsScreenRouteMap } from '../routeMaps';
import { learnRoute } from '../routes';
import { durationText, intensityBadge } from './partnerVideo';

// The cases sit on both sides of the change of format at 3600 seconds, and on 0, which has no
// text.
test.each([
  [0, undefined],
  [3599, '59:59'],
  [3600, '01:00:00'],
])('a duration of %d seconds', (seconds, text) => expect(durationText(seconds)).toBe(text));

// These cover an empty list, a leading '0' that hides the later 'High', a shared text, and a name
// that a plain object would have inherited.
test.each([
  [[], undefined],
  [['0', 'High'], undefined],
  [['Med-High'], 'Medium Intensity'],
  [['constructor'], 'constructor Intensity'],
])('the badge for %j', (intensities, text) => expect(intensityBadge(intensities)?.text).toBe(text));

/** Opens the library, with a file for the named video only. */
async function openWithFile(id?: string) {
  const cloud = await openCloud();
  await overrideFeature(Feature.lesMillsVideos, true);
  await overrideFeature(Feature.lesMillsVideosV2, true);
  const { partnerVideos } = cloud.data;
  // Without an id no video matches, so they all lose their file. This has to happen before the
  // screens open and load the list.
  for (const video of partnerVideos.all()) if (video.id !== id) partnerVideos.put({ ...video, file: undefined });
  // The `lesMillsContent` screen is an empty one here. The tests only need it as a route to land
  // on or to cover the player with.
  const routeMaps = [LearningRouteMap, LesMillsVideoDetailsScreenRouteMap, emptyScreens('lesMillsContent')];
  await openScreens(routeMaps, learnRoute({ disableGroupCoaching: true }), { cloud });
}
/**
 * The colon ends the number, so position 1 doesn't also match 10.
 */
const tapVideo = async (position: number) =>
  fireEvent.click(await screen.findByLabelText(new RegExp(`^Les Mills ${position}:`)));

test("one playable video opens them all, and plays with the user's headers while its screen shows", async () => {
  await openWithFile('workout-2');
  // The first video has no file, yet its screen opens and shows the placeholder, because access
  // depends on the library and not on the tapped video.
  await tapVideo(1);
  await screen.findByTestId('loading-video-place-holder');
  act(() => navigation.goBack());
  await tapVideo(2);
  fireEvent.click(await screen.findByLabelText('Play'));
  const video = await screen.findByTestId('video');
  expect(shownVideo.props?.source.headers).toHaveProperty('Authorization');
  // A push covers the details screen without unmounting it, so the player should pause and then
  // continue.
  act(() => navigation.dispatch(StackActions.push('lesMillsContent')));
  expect(shownVideo.props?.paused).toBe(true);
  act(() => navigation.goBack());
  expect(shownVideo.props?.paused).toBe(false);
  // A new player would start from the beginning.
  expect(screen.getByTestId('video')).toBe(video);
});

test('without access the videos are only listed, and a tag opens the list with that tag first', async () => {
  await openWithFile();
  fireEvent.click(await screen.findByLabelText('Yoga'));
  expect(screen.queryByLabelText(/^Les Mills 1:/)).toBeNull();
  // `Object` turns missing params into an empty object, so a failed navigation shows up in the
  // expectations below and not as a destructuring error.
  const { availableTags, ...params } = Object(navigation.getCurrentRoute()?.params);
  expect(params).toEqual({ selectedTag: 'Yoga', userHasAccess: false });
  // Still 13 tags: 'Yoga' has moved to the front and isn't repeated in its old place.
  expect([availableTags.length, ...availableTags.slice(0, 2)]).toEqual([13, 'Yoga', 'Breathwork']);
});
