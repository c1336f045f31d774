/*
 * Types each text in turn into a field that shows 8000, then blurs it and expects exactly one
 * commit.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { i18nInstance } from '@/core/i18n';
import { AmountInput } from './AmountInput';

// In the last case, '7' no longer has the field's own comma, so the comma typed next is a decimal
// one and 7.5 is read as 8.
test.each([
  ['en', '8,000', ['8,00'], 800],
  ['de', '8.000', ['8.00'], 800],
  ['en', '8,000', ['8,0005'], 80_005],
  ['en', '8,000', ['7', '7,', '7,5'], 8],
])('in %s, %s that is edited to %j is read as %d', async (language, shown, texts, amount) => {
  await i18nInstance.changeLanguage(language);
  const onChange = jest.fn();
  render(<AmountInput value={8000} onChange={onChange} />);
  const field = screen.getByDisplayValue(shown);
  for (const value of texts) fireEvent.change(field, { target: { value } });
  fireEvent.blur(field);
  expect(onChange.mock.calls).toEqual([[amount]]);
});
