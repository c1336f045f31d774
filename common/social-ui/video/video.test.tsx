/*
 * Checks the playback time helpers, the switch between thumbnail, player and placeholder, and the
 * behaviour of the player's controls. The controls tests play no real video: the fake exposes the
 * current props and the seek requests through `shownVideo`, and the tests call those props as a
 * video would. Fake timers step through the 300 ms fades and the 3000 ms idle delay, so the waits
 * below are chosen to land just before or after those limits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { shownVideo } from '@/platform/media/video.fake';
import { LoadingVideo } from './LoadingVideo';
import { VideoPlayer } from './VideoPlayer';
import { backwardTime, forwardTime, getTimeFromSeconds } from './videoTimes';

// Under Jest, react-native-web mocks `Animated` so that animations end at once. These tests need the real timing.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

const source = { uri: 'https://a.example/v' };

test('playback times are shown as minutes and seconds', () => {
  // 3725.9 seconds is 62 whole minutes with 5.9 seconds left, and both parts are rounded down.
  expect(getTimeFromSeconds(3725.9)).toEqual({ minutes: 62, seconds: 5 });
  // In turn: 10 - 15 is raised to the lower bound 0, 100 - 30 uses an explicit step, 35 + 15 is
  // cut to 40, and an empty clip stays at 0.
  expect([backwardTime(10, 0), backwardTime(100, 0, 30), forwardTime(35, 40), forwardTime(0, 0)]).toEqual([
    0, 70, 40, 0,
  ]);
});

test('the host changes from thumbnail to player', async () => {
  const onThumbnailPressed = jest.fn();
  const { rerender } = render(<LoadingVideo source={source} videoThumbnail={{ onThumbnailPressed }} />);
  fireEvent.click(screen.getByTestId('thumbnail-image'));
  expect(onThumbnailPressed).toHaveBeenCalledWith(false);
  // Rerendering the same instance tests the change of state, not just a first render. The player
  // is awaited because it need not appear in the same render.
  rerender(<LoadingVideo source={source} videoThumbnail={{ showThumbnail: false }} />);
  expect(await screen.findByTestId('video-player')).toBeTruthy();
  rerender(<LoadingVideo loading source={source} />);
  expect(screen.getByTestId('loading-video-place-holder')).toBeTruthy();
});

describe('controls', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  // Timers that fire here set React state, so they run inside `act` to have the result rendered
  // before the next assertion.
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const tap = () => fireEvent.click(screen.getByTestId('video-player'));
  const press = (name: string) => fireEvent.click(screen.getByLabelText(name));
  const areShown = () => screen.queryByTestId('Controls') !== null;
  const event = (fire: (props: NonNullable<typeof shownVideo.props>) => void) =>
    act(() => shownVideo.props && fire(shownVideo.props));
  // Also false when no video has props, so a false result alone doesn't prove that a paused video
  // is on screen.
  const isPlaying = () => shownVideo.props?.paused === false;

  // The clip is 40 seconds long unless a test fires `onLoad` again.
  function play(props: Partial<Parameters<typeof VideoPlayer>[0]> = {}) {
    render(<VideoPlayer source={source} controls {...props} />);
    event(({ onLoad }) => onLoad?.({ duration: 40, currentTime: 0 }));
  }

  test('hide three seconds after the last use, and stay visible while paused', () => {
    play();
    tap();
    pass(3000);
    press('Skip forward');
    // 3100 ms after the skip, the fade-out has begun but ends only at 3300. The hide planned by
    // the tap would have ended at 3600, long past by now, so this also proves that the skip
    // restarted the delay.
    pass(3100);
    expect(areShown()).toBe(true);
    pass(400);
    expect(areShown()).toBe(false);
    tap();
    pass(400);
    press('Pause');
    pass(10_000);
    expect(areShown()).toBe(true);
    expect(isPlaying()).toBe(false);
  });

  test('a tap while they fade in hides them at once; a stopped fade hides nothing', () => {
    play();
    tap();
    // 100 ms is inside the 300 ms fade-in, so the opacity isn't 0 and the second tap hides.
    pass(100);
    tap();
    pass(400);
    expect(areShown()).toBe(false);
    tap();
    // The fade-in ends at 300 and the fade-out runs from 3300 to 3600, so the press at 3500
    // interrupts it. The interrupted fade must not remove the controls.
    pass(3500);
    press('Skip backward');
    pass(1000);
    expect(areShown()).toBe(true);
  });

  test('skips stay within the clip', () => {
    play();
    event(({ onProgress }) => onProgress?.({ currentTime: 35 }));
    tap();
    press('Skip forward');
    press('Skip backward');
    press('Skip backward');
    press('Skip backward');
    // From 35, one skip forward is cut from 50 to 40. Three skips back give 25, 10 and then 0
    // instead of -5.
    expect(shownVideo.sought).toEqual([40, 25, 10, 0]);
  });

  test('a recording of unknown length has no total time, and can still be skipped forward', () => {
    play();
    event(({ onLoad }) => onLoad?.({ duration: Number.POSITIVE_INFINITY, currentTime: 0 }));
    tap();
    press('Skip forward');
    expect(screen.getByText('00:15').nextSibling?.textContent).toBe('00:00');
  });

  test('stay visible after the video ends, ready to play again', () => {
    play();
    event(({ onEnd }) => onEnd?.());
    pass(10_000);
    expect(shownVideo.sought).toEqual([0]);
    expect(isPlaying()).toBe(false);
    press('Play');
    expect(isPlaying()).toBe(true);
  });

  test('a video that fails shows an error, and "Play" requests it again', () => {
    play();
    event(({ onError }) => onError());
    pass(10_000);
    expect(screen.getByRole('alert').textContent).toBe('The video could not be loaded.');
    expect(screen.queryByTestId('video')).toBeNull();
    press('Play');
    expect(screen.queryByRole('alert')).toBeNull();
    expect(screen.getByTestId('video')).toBeTruthy();
    expect(isPlaying()).toBe(true);
  });

  test('the slider seeks, and releasing it always resumes playback', () => {
    play({ paused: true });
    tap();
    const slider = screen.getByRole('slider');
    fireEvent.pointerDown(slider);
    fireEvent.input(slider, { target: { value: '20' } });
    fireEvent.input(slider, { target: { value: '30' } });
    expect(isPlaying()).toBe(false);
    // The player started paused, so playback after the release comes from the slider and not from
    // restoring the earlier state.
    fireEvent.pointerUp(slider);
    expect(shownVideo.sought).toEqual([20, 30]);
    expect(isPlaying()).toBe(true);
    expect(screen.getByText('00:30')).toBeTruthy();
  });

  test('with controls turned off, a tap does nothing', () => {
    play({ controls: false });
    tap();
    pass(1000);
    expect(areShown()).toBe(false);
    expect(isPlaying()).toBe(true);
  });
});
