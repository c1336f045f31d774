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

  // Ten letters to a line of 20 points, unless a limit cuts them.
  beforeEach(() => {
    jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: HTMLElement) {
      const words = this.querySelector('p');
      const lines = Math.ceil((words?.textContent ?? '').length / 10);
      return 20 * Math.min(lines, Number(words?.dataset.limit ?? lines));
    });
  });
  afterEach(() => jest.restoreAllMocks());

  test('a text that fits has nothing to open', () => {
    const onReady = jest.fn();
    render(<ReadMoreText text="short" numberOfLines={3} textComponent={Words} onReady={onReady} />);
    expect(onReady).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test("a caller's footer takes the place of the button, also one that is nothing", () => {
    render(
      <ReadMoreText text={'a'.repeat(80)} numberOfLines={3} textComponent={Words} renderTruncatedFooter={() => null} />,
    );
    expect(limit()).toBe('3');
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('a longer one opens and folds, and another text starts folded', () => {
    const long = 'a'.repeat(80);
    const view = render(<ReadMoreText text={long} numberOfLines={3} textComponent={Words} />);
    fireEvent.click(screen.getByText('See More'));
    expect(limit()).toBeUndefined();
    expect(screen.getByText('See Less')).toBeTruthy();
    view.rerender(<ReadMoreText text={`${long}b`} numberOfLines={3} textComponent={Words} />);
    expect(limit()).toBe('3');
    expect(screen.getByText('See More')).toBeTruthy();
  });
});
