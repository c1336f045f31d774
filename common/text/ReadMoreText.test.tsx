/*
 * Tests when a text gets a button to expand it, and how it folds and unfolds. Heights are faked
 * from the text length, and `Words` exposes the line limit it receives, so both measuring passes
 * can be followed in the DOM.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { TextProps } from 'react-native';
import { ReadMoreText } from '.';

const Words = ({ numberOfLines, children }: TextProps) => (
  <p data-testid="words" data-limit={numberOfLines}>
    {children}
  </p>
);

describe('read more', () => {
  const limit = () => screen.getByTestId('words').dataset.limit;

  // jsdom has no layout, so fake it: ten characters per line of 20 points, up to the line limit.
  beforeEach(() => {
    // A `function` is needed here, because `this` is the element being measured. Eighty characters
    // make 8 lines: 160 points in full, but 60 with a limit of 3. Without a limit the full height
    // is returned.
    jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: HTMLElement) {
      const words = this.querySelector('p');
      const lines = Math.ceil((words?.textContent ?? '').length / 10);
      return 20 * Math.min(lines, Number(words?.dataset.limit ?? lines));
    });
  });
  afterEach(() => jest.restoreAllMocks());

  test('a text that fits has no button to expand it', () => {
    const onReady = jest.fn();
    render(<ReadMoreText text="short" numberOfLines={3} textComponent={Words} onReady={onReady} />);
    // Both passes measure 20 points here, so `onReady` must not depend on a change of height.
    expect(onReady).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('a custom footer replaces the button, even if it renders nothing', () => {
    render(
      <ReadMoreText text={'a'.repeat(80)} numberOfLines={3} textComponent={Words} renderTruncatedFooter={() => null} />,
    );
    expect(limit()).toBe('3');
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('a long text expands and collapses, and a new text starts collapsed', () => {
    const long = 'a'.repeat(80);
    const view = render(<ReadMoreText text={long} numberOfLines={3} textComponent={Words} />);
    fireEvent.click(screen.getByText('See More'));
    expect(limit()).toBeUndefined();
    expect(screen.getByText('See Less')).toBeTruthy();
    // The text was expanded just before, so the limit of 3 shows that the new text doesn't inherit
    // that state.
    view.rerender(<ReadMoreText text={`${long}b`} numberOfLines={3} textComponent={Words} />);
    expect(limit()).toBe('3');
    expect(screen.getByText('See More')).toBeTruthy();
  });
});
