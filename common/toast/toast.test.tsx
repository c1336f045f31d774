/*
 * Tests toasts at three levels: the drag functions on a bare animated value, the Toast component
 * with its ref handle, and toasts added through the host. Fake timers drive the real animation
 * code, so each test moves the clock past or into a chosen phase and then checks which callbacks
 * ran.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Animated, Text } from 'react-native';
import { ToastHost, toastHost } from '@/platform/views/toastHost';
import { Toast, type ToastHandle } from './Toast';
import { handleDeltaY, handlePanRelease } from './toastAnimation';

// Under Jest, react-native-web mocks `Animated` so that animations end at once. These tests need the real timing.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Advancing inside act applies the state updates that animation callbacks trigger, such as the one
 * on arrival.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

/**
 * An Animated.Value serialises to its current number, so the round trip through JSON reads it
 * without a listener.
 */
const position = (value: Animated.Value) => JSON.parse(JSON.stringify(value));

// With the default origin 'top', up is negative and the threshold is 120. At -100 the toast
// springs back to 0, while at -130 it flies off. A release speed of 0.5 points down, against the
// edge, so handlePanRelease returns early and leaves the value at -130. The drag of 50 down never
// reaches the value at all.
test.each<[string, { dy: number; vy: number; threshold?: number }, { isGone: boolean; staysAt?: number }]>([
  ['100 points up', { dy: -100, vy: 0 }, { isGone: false, staysAt: 0 }],
  ['130 points up', { dy: -130, vy: 0 }, { isGone: true }],
  ['40 points up, where 30 are enough', { dy: -40, vy: 0, threshold: 30 }, { isGone: true }],
  ['130 points up, but on its way down', { dy: -130, vy: 0.5 }, { isGone: false, staysAt: -130 }],
  ['down', { dy: 50, vy: 0 }, { isGone: false, staysAt: 0 }],
])('a toast that was dragged %s', (_, release, { isGone, staysAt }) => {
  const onGone = jest.fn();
  const drag = new Animated.Value(0);
  handleDeltaY(drag, release.dy);
  handlePanRelease(drag, { ...release, onGone });
  // Long enough for either the spring or the decay to end. onGone runs only when the decay
  // finishes.
  wait(5000);
  expect(onGone).toHaveBeenCalledTimes(isGone ? 1 : 0);
  if (staysAt !== undefined) expect(position(drag)).toBeCloseTo(staysAt);
});

/**
 * With autoClose, a toast with these times closes 300 ms after it starts.
 */
const quick = { moveInDuration: 100, delayBeforeClose: 100, moveOutDuration: 100 };

// A sliding toast reports its end through onSwipe and a fading one through removeToast, so the
// same mock is passed as both.
test.each(['slide', 'fade'] as const)('a toast that closes itself reports it once: %s', (animationType) => {
  const onClosed = jest.fn();
  const toast = (autoClose: boolean) => (
    <Toast
      animationType={animationType}
      toastOptions={{ ...quick, autoClose }}
      onSwipe={onClosed}
      removeToast={onClosed}
    />
  );
  const view = render(toast(false));
  wait(1000);
  expect(onClosed).not.toHaveBeenCalled();
  // The changed autoClose value restarts the animation from its first phase.
  view.rerender(toast(true));
  // At 150 ms the toast is waiting to close. The rerender passes a new options object with equal
  // values, which must not restart the animation or report twice.
  wait(150);
  view.rerender(toast(true));
  wait(1000);
  // The toast has no id, so it reports an empty string.
  expect(onClosed.mock.calls).toEqual([['']]);
});

test('only a fading toast can be hidden, and a removed one reports nothing', () => {
  const [sliding, fading] = [createRef<ToastHandle>(), createRef<ToastHandle>()];
  const [onHidden, onClosed] = [jest.fn(), jest.fn()];
  const view = render(
    <>
      <Toast ref={sliding} toastOptions={{ ...quick, autoClose: true }} onSwipe={onClosed} />
      <Toast ref={fading} animationType="fade" toastOptions={quick} />
    </>,
  );
  sliding.current?.hide(() => onHidden('sliding'));
  fading.current?.hide(() => onHidden('fading'));
  // The fade-out takes 100 ms, so it is over by now, while the sliding toast would close only at
  // 300 ms. Unmounting in between stops its animation, and a stopped animation doesn't call
  // onClosed.
  wait(150);
  expect(onHidden.mock.calls).toEqual([['fading']]);
  view.unmount();
  wait(1000);
  expect(onClosed).not.toHaveBeenCalled();
});

test('a toast that is hidden before it appears never appears', () => {
  const toast = createRef<ToastHandle>();
  const onHidden = jest.fn();
  render(
    <Toast ref={toast} animationType="fade" toastOptions={{ ...quick, delayBeforeShowing: 50 }}>
      <Text>Copied</Text>
    </Toast>,
  );
  // Called during the 50 ms delay. hide has to stop the whole sequence, or the fade-in would still
  // start after it.
  toast.current?.hide(onHidden);
  wait(1000);
  expect(onHidden).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Copied').parentElement?.style.opacity).toBe('0');
});

/**
 * The host's props arrive in the rest props and must reach Toast, or the toast could neither close
 * itself nor report it.
 */
const Notice = ({ text, ...props }: { text: string }) => (
  <Toast {...props}>
    <Text>{text}</Text>
  </Toast>
);

test('the host shows toasts until they close or are removed', () => {
  render(<ToastHost />);
  act(() => {
    toastHost.add(<Notice text="Copied" />, { toastOptions: { ...quick, autoClose: true } });
    toastHost.add(<Notice text="Sign in again" />, { id: 'expired' });
    toastHost.add(<Notice text="Please sign in again" />, { id: 'expired' });
  });
  // The third toast has the id of the second and takes its place, so two remain.
  expect(screen.getAllByText(/./).map((text) => text.textContent)).toEqual(['Copied', 'Please sign in again']);
  wait(1000);
  expect(screen.queryByText('Copied')).toBeNull();
  act(() => toastHost.remove('expired'));
  expect(screen.queryByText('Please sign in again')).toBeNull();
});
