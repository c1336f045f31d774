import { fireEvent, render, screen } from '@testing-library/react';
import type { TextProps } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { CharacterCounter, ReadMoreText, ValidatedTextInput } from '.';

test('a field complains only once it was changed', () => {
  const validate = (text: string) => (text ? undefined : { title: 'Please enter a name' });
  const onChangeText = jest.fn();
  render(<ValidatedTextInput label="Name" validate={validate} onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Name');
  expect(screen.queryByText('Please enter a name')).toBeNull();
  fireEvent.change(field, { target: { value: 'M' } });
  fireEvent.change(field, { target: { value: '' } });
  expect(screen.getByText('Please enter a name')).toBeTruthy();
  fireEvent.change(field, { target: { value: 'Ma' } });
  expect(screen.queryByText('Please enter a name')).toBeNull();
  expect(onChangeText.mock.calls.flat()).toEqual(['M', '', 'Ma']);
});

describe('character counter', () => {
  afterEach(() => {
    document.documentElement.dir = '';
  });

  test.each<[string, { length: number; isEditing: boolean; countDown?: boolean; hint?: string; dir?: string }, string]>(
    [
      ['while editing', { length: 200, isEditing: true }, '80/280'],
      ['otherwise', { length: 200, isEditing: false }, ''],
      ['too long', { length: 290, isEditing: false }, '-10/280'],
      [
        'counting up, with a hint',
        { length: 290, isEditing: true, countDown: false, hint: 'letters' },
        '290/280 letters',
      ],
      ['right to left', { length: 200, isEditing: true, dir: 'rtl' }, '80\\280'],
    ],
  )('%s', (_, { length, dir = 'ltr', ...props }, shown) => {
    document.documentElement.dir = dir;
    const { container } = render(
      <Provider store={store}>
        <CharacterCounter stringValue={'a'.repeat(length)} characterLimit={280} {...props} />
      </Provider>,
    );
    expect(container.textContent).toBe(shown);
  });
});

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
