/*
 * Tests the card form through its accessibility labels, as a user would fill it in, and through
 * the ref that creates tokens. The cases cover formatting, the validity passed to `onChange`, the
 * refusal that a token carries and the check of the publishable key.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { localPublishableKey, refusalOfCardToken } from '@/platform/services/localCards';
import type { CardFieldHandle } from './cardField';
import { LocalCardField } from './localCardField';

const appearance = {
  textColor: 'black',
  placeholderColor: 'grey',
  textErrorColor: 'red',
  borderColor: 'grey',
  borderWidth: 1,
  borderRadius: 3,
  fontSize: 17,
};

function openField(publishableKey = localPublishableKey) {
  const card = createRef<CardFieldHandle>();
  const onChange = jest.fn<void, [boolean]>();
  const props = { publishableKey, onChange, appearance, accessibilityLabel: 'Credit Card' };
  render(<LocalCardField ref={card} {...props} />);
  const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });
  return { card, onChange, type };
}

test('a card is valid once all three parts are, and stops being so when one changes', () => {
  // Months count from 0, so this is 31 March 2027, the last day of a card printed 03/27.
  jest.useFakeTimers({ now: new Date(2027, 2, 31) });
  const { onChange, type } = openField();
  type('Credit Card', '4242424242424242');
  expect(screen.getByLabelText('Credit Card')).toHaveProperty('value', '4242 4242 4242 4242');
  type('CVC', '123');
  // In turn: too few digits, a month that has ended, a month 13 and the current month.
  for (const [expiry, isValid] of [
    ['022', false],
    ['0227', false],
    ['1327', false],
    ['0327', true],
  ] as const) {
    type('MM / YY', expiry);
    expect(onChange).toHaveBeenLastCalledWith(isValid);
  }
  expect(screen.getByLabelText('MM / YY')).toHaveProperty('value', '03 / 27');
  type('CVC', '12');
  expect(onChange).toHaveBeenLastCalledWith(false);
  jest.useRealTimers();
});

test('the token tells the server which refusal a card gets, but not its number', async () => {
  const { card, type } = openField();
  for (const [number, refusal] of [
    ['4242 4242 4242 4242', 0],
    ['4242 4242 4242 0007', 7],
    ['4242 4242 4242 0008', 0],
  ] as const) {
    // `createToken` reads the card of the latest render, so the change must be rendered first.
    act(() => type('Credit Card', number));
    const token = (await card.current?.createToken()) ?? '';
    expect(refusalOfCardToken(token)).toBe(refusal);
    expect(token).not.toContain('4242');
  }
});

test('the form works with the local server alone', async () => {
  // The key is checked before the card is read, so the fields can stay empty.
  await expect(openField('pk_live_1').card.current?.createToken()).rejects.toThrow('Only the local server');
});
