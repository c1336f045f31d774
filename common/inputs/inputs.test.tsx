/*
 * Renders the text field and the character counter into a DOM and checks the text that the user
 * sees, along with what the field passes to its caller.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { CharacterCounter, ValidatedTextInput } from '.';

test('a field shows a validation error only after its first change', () => {
  const validate = (text: string) => (text ? undefined : { title: 'Please enter a name' });
  const onChangeText = jest.fn();
  render(<ValidatedTextInput label="Name" validate={validate} onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Name');
  // The field has no text yet, which `validate` would reject, but the initial value is not
  // checked.
  expect(screen.queryByText('Please enter a name')).toBeNull();
  // React reports a change only if the value differs from the present one, so the field gets a
  // letter before it is emptied.
  fireEvent.change(field, { target: { value: 'M' } });
  fireEvent.change(field, { target: { value: '' } });
  expect(screen.getByText('Please enter a name')).toBeTruthy();
  fireEvent.change(field, { target: { value: 'Ma' } });
  expect(screen.queryByText('Please enter a name')).toBeNull();
  // The caller receives rejected texts too, as validation does not hold back `onChangeText`.
  expect(onChangeText.mock.calls.flat()).toEqual(['M', '', 'Ma']);
});

describe('character counter', () => {
  // The direction is set on the document, which outlives each render, so without this reset it
  // would carry over to later tests.
  afterEach(() => {
    document.documentElement.dir = '';
  });

  // Counting down gives 280 - 200 = 80, and 280 - 290 = -10 for the text that is too long.
  // Counting up shows the 290 itself.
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
    // Has to come before the render, during which the counter picks its separator.
    document.documentElement.dir = dir;
    const { container } = render(
      <Provider store={store}>
        <CharacterCounter stringValue={'a'.repeat(length)} characterLimit={280} {...props} />
      </Provider>,
    );
    expect(container.textContent).toBe(shown);
  });
});
