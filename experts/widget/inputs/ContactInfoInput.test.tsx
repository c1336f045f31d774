/*
 * Checks the contact fields through what a user sees and what the component reports. Each test
 * renders them with a name and an address that are valid, changes one field, and reads the last
 * reported validity.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import '@/core/i18n';
import { ContactInfoInput } from './ContactInfoInput';

const { emailInput, nameInput, phoneInput } = ContactInfoInput.testIds;
const type = (testId: string, value: string) => fireEvent.change(screen.getByTestId(testId), { target: { value } });

/**
 * `isValid` is a function because `valid` changes after `open` has returned; a returned boolean
 * would keep its first value.
 */
function open(props: { isPhoneOptional?: boolean; isPhoneRequired?: boolean }) {
  const contactRef = { current: { name: 'Ann', email: 'ann@example.org' } };
  let valid = false;
  const keep = (now: boolean) => {
    valid = now;
  };
  render(<ContactInfoInput contactRef={contactRef} onValidChange={keep} {...props} />);
  return { contactRef, isValid: () => valid };
}

test('e-mail addresses', () => {
  const { isValid, contactRef } = open({});
  expect(isValid()).toBe(true);
  for (const [address, valid] of [
    ['', false],
    ['ann@example.uk', true],
    ['ann@example.c', false],
    ['an n@example.org', false],
    ['ann.@example.org', false],
    ['ann@example', false],
    ['a.b+c@sub.example.org', true],
    ['"an n"@[127.0.0.1]', true],
  ] as const) {
    type(emailInput, address);
    // The address stands on both sides so that a failure names it.
    expect([address, isValid()]).toEqual([address, valid]);
  }
  expect(contactRef.current).toMatchObject({ name: 'Ann', email: '"an n"@[127.0.0.1]' });
});

test('blanks are no name', () => {
  const { isValid } = open({});
  type(nameInput, ' ');
  expect(isValid()).toBe(false);
});

// The three results are for no number, for '12' and for a complete number. An optional number
// never makes the form invalid, even while its error shows.
test.each([
  [{ isPhoneOptional: true }, [true, true, true]],
  [{ isPhoneRequired: true }, [false, false, true]],
])('a phone number with %j', (props, [empty, short, complete]) => {
  const { isValid } = open(props);
  expect(isValid()).toBe(empty);
  type(phoneInput, '12');
  expect(screen.queryByText('Invalid phone number')).toBeNull();
  fireEvent.blur(screen.getByTestId(phoneInput));
  expect(screen.getByText('Invalid phone number')).toBeTruthy();
  expect(isValid()).toBe(short);
  // The field stays touched after its blur, so the error disappears through the valid text alone.
  type(phoneInput, '202-555-0143');
  expect(screen.queryByText('Invalid phone number')).toBeNull();
  expect(isValid()).toBe(complete);
});
