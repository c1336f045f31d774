/*
 * Tests the buttons as they are rendered to a web DOM. The debounce tests control time in two
 * ways: the first replaces `performance.now` to imitate a blocked app, and the burst tests use
 * Jest's fake timers. The remaining tests check loading, fill, touch area and keyboard presses
 * through roles, labels and computed styles.
 */
import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { CommonImages } from '@/common/images';
import { errorClient } from '@/core/monitoring';
import { store } from '@/core/store';
import {
  BigActionButton,
  SmallActionButton,
  SmallIconButton,
  Touchable,
  TouchableOpacityDebounced,
  ZQButton,
  ZQButtonSize,
  ZQButtonType,
} from '.';

/**
 * Runs inside `act`, so that state updates caused by the timers are applied before the next tap.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

/** Its first tap opens something whose render takes as long as `block`. */
function SlowOpener({ onPress, block }: { onPress: () => void; block: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  // Runs during render, so the clock has already moved on when the opened state reaches the
  // screen.
  if (isOpen) block();
  const open = () => {
    onPress();
    setIsOpen(true);
  };
  return <BigActionButton title="Open" onPress={open} />;
}

test('the second tap of a double tap is dropped, however long it had to wait for the app', async () => {
  let time = performance.now();
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => time);
  const onPress = jest.fn();
  // Moves the fake clock instead of really waiting. If the test starts at T, the render after the
  // first tap ends at T + 800.
  const block = () => {
    time += 800;
  };
  render(<SlowOpener onPress={onPress} block={block} />);
  // The awaited `act` finishes that slow render before the second tap is sent.
  await act(async () => fireEvent.click(screen.getByRole('button')));
  const button = screen.getByRole('button');
  fireEvent.click(button);
  // `timeStamp` is a read-only getter on events, so it has to be redefined. This tap is stamped T
  // + 800, right when the render ended.
  const lateTap = Object.defineProperty(createEvent.click(button), 'timeStamp', { value: time });
  // The tap is handled at T + 1600, 800 after it was made. It must still count as part of the
  // double tap, so the time of handling alone can't decide.
  time += 800;
  fireEvent(button, lateTap);
  expect(onPress).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});

describe('a burst of taps', () => {
  beforeEach(() => jest.useFakeTimers());
  // Puts the real clock back for the tests outside this block.
  afterEach(() => jest.useRealTimers());

  // Each number is the pause before a further tap. In the second case taps come at 0, 500, 1000
  // and so on up to 3000, and just the first counts, so a dropped tap must extend the wait. In the
  // third they come at 0, 300 and 1100, and the last counts after its pause of 800.
  test.each([
    ['a double tap', [300], 1],
    ['taps that never pause', [500, 500, 500, 500, 500, 500], 1],
    ['a tap after a pause', [300, 800], 2],
  ])('%s', (_, pauses, expected) => {
    const onPress = jest.fn();
    render(<BigActionButton title="Save" onPress={onPress} />);
    fireEvent.click(screen.getByRole('button'));
    for (const pause of pauses) {
      wait(pause);
      fireEvent.click(screen.getByRole('button'));
    }
    expect(onPress).toHaveBeenCalledTimes(expected);
  });

  test('stays debounced when the handler changes, and leaves a breadcrumb for each tap', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    const breadcrumb = jest.spyOn(errorClient, 'leaveBreadcrumb');
    const view = render(<BigActionButton title="Save" onPress={first} />);
    fireEvent.click(screen.getByRole('button'));
    // Swaps the handler within the debounce period, which must not start afresh with the new
    // function.
    view.rerender(<BigActionButton title="Save" onPress={second} />);
    fireEvent.click(screen.getByRole('button'));
    expect(second).not.toHaveBeenCalled();
    // The dropped tap was the latest one, so the pause is measured from there.
    wait(750);
    fireEvent.click(screen.getByRole('button'));
    expect(second).toHaveBeenCalledTimes(1);
    // Three taps were made and two reached a handler, so the dropped one is recorded as well.
    expect(breadcrumb.mock.calls).toEqual(Array(3).fill(['tap', { title: 'Save' }]));
  });

  test('calls the handler for every tap when debouncing is off', () => {
    const onPress = jest.fn();
    render(<TouchableOpacityDebounced shouldDebounce={false} role="button" onPress={onPress} />);
    fireEvent.click(screen.getByRole('button'));
    fireEvent.click(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledTimes(2);
  });
});

test("a loading big button can't be pressed, but a loading small one can", () => {
  const onPress = jest.fn();
  render(
    <>
      <BigActionButton title="Save" loading onPress={onPress} />
      <BigActionButton title="Save" accessibilityLabel="Save fast" loading onPress={onPress} />
      <SmallActionButton title="Follow" testID="follow" loading onPress={onPress} />
    </>,
  );
  // The three buttons share one handler, so a single call in total means that two of the taps were
  // blocked.
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  // The spinner's label is derived from the button's own label if there is one, and its test ID
  // from the button's.
  expect(screen.getByLabelText('Loading indicator')).toBeTruthy();
  expect(screen.getByLabelText('Save fast-loading')).toBeTruthy();
  expect(screen.getByTestId('follow-loading')).toBeTruthy();
});

test('only a contained button is filled', () => {
  // Goes through the entries of `ZQButtonType`, so a new type is tested too. The name doubles as
  // title, which identifies the button in the result.
  const buttons = Object.entries(ZQButtonType).map(([name, type]) => (
    <ZQButton key={name} title={name} type={type} size={ZQButtonSize.lg} onPress={jest.fn()} />
  ));
  render(<Provider store={store}>{buttons}</Provider>);
  // Accepts both spellings of a transparent colour, such as `rgba(0, 0, 0, 0)` and `transparent`.
  const isFilled = (button: HTMLElement) =>
    !/^(rgba\(.*, 0\)|transparent)$/.test(getComputedStyle(button).backgroundColor);
  expect(
    screen
      .getAllByRole('button')
      .filter(isFilled)
      .map(({ textContent }) => textContent),
  ).toEqual(['contained']);
});

test('a small icon button has the button role and a touch target larger than its icon', () => {
  render(
    <SmallIconButton
      icon={CommonImages.buttons.close}
      accessibilityLabel="Close"
      size={16}
      hitSlop={1}
      onPress={jest.fn()}
    />,
  );
  // On web the hit slop is an element inside the button with negative offsets. The `hitSlop={1}`
  // above must not shrink it, since the button sets its own after the caller's props.
  const area = screen.getByRole('button', { name: 'Close' }).firstElementChild;
  expect(area && getComputedStyle(area)).toMatchObject({ top: '-18px', left: '-18px', right: '-18px' });
});

test.each([
  ['link', 'Enter'],
  ['checkbox', ' '],
  ['radio', ' '],
  ['tab', ' '],
] as const)('a %s is pressed by its key, once however long that is held', (role, key) => {
  const onPress = jest.fn();
  // Rendered without the debounced wrapper, so the single call shows that the repeated key event
  // itself is ignored.
  render(<Touchable role={role} onPress={onPress} />);
  fireEvent.keyDown(screen.getByRole(role), { key });
  fireEvent.keyDown(screen.getByRole(role), { key, repeat: true });
  fireEvent.keyUp(screen.getByRole(role), { key });
  expect(onPress).toHaveBeenCalledTimes(1);
});
