/*
 * Checks the price components by the whole text they render, then the behaviour of the details
 * drawer and of the slide-in animation. The tables build their pricing with `priced`, whose
 * arguments also decide whether there is a description. The last two tests wait for state to
 * settle, since the drawer and the animation take time.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { i18nInstance } from '@/core/i18n';
import { pressBackButton } from '@/platform/device/backButton.fake';
import type { ExpertPricing } from '../../widget/state';
import {
  ExpertDiscountedRate,
  ExpertRate,
  ExpertRateWithDetails,
  isExpertWithDiscount,
  useSlideInFromTopAnimation,
} from '.';

// The expected texts contain dollar amounts and English words, so the language must be set before
// the first render.
beforeAll(() => i18nInstance.changeLanguage('en-US'));

/**
 * Leaving out the discounted cost gives no discount at all. More than 15 discounted minutes give
 * an empty description, which is how a row asks for a discount without a details link.
 */
const priced = (
  costPerMinute: number,
  discountedCostPerMinute?: number | null,
  discountedMinutes = 15,
): ExpertPricing => ({
  costPerMinute,
  discount:
    discountedCostPerMinute === undefined
      ? null
      : { discountedCostPerMinute, discountedMinutes, description: discountedMinutes > 15 ? '' : 'Half price' },
});

// The handler is passed in each row, so whether "Details" appears depends on the pricing alone:
// the third row has a description, the fourth has none.
test.each([
  [priced(250), '$2.50/minute'],
  [priced(0), '$0.00/minute'],
  [priced(250, 100), '$1.00/minuteReg: $2.50/minuteDetails'],
  [priced(250, 0, 30), 'FREE!Reg: $2.50/minute'],
])('the rate for %j reads "%s"', (pricing, text) => {
  const { container } = render(<ExpertRate expert={{ pricing }} onDetailsPress={() => {}} />);
  expect(container.textContent).toBe(text);
});

// The rows cover a discount on part of the block, one that is longer than the block, and a free
// one. In the third, 45 minutes are capped to 30, so 30 * 100 = 3000 reads $30.00. No handler is
// passed, so "Details" is missing throughout.
test.each([
  [1, priced(200, 100), 'You: $1.00/minuteReg: $2.00/minute'],
  [30, priced(200, 100), 'You: A 30 minute session for $45.00Reg: $60.00'],
  [30, priced(200, 100, 45), 'You: A 30 minute session for $30.00Reg: $60.00'],
  [30, priced(200, 0, 60), 'You: A 30 minute session for FREE!Reg: $60.00'],
])('booked in blocks of %i minutes, %j reads "%s"', (schedulingBlockSize, pricing, text) => {
  const expert = { pricing, account: { id: 'a', schedulingBlockSize } };
  // Narrows the type for the component, and fails the row if its pricing has no discount.
  if (!isExpertWithDiscount(expert)) throw new Error('There is no discount');
  expect(render(<ExpertDiscountedRate expert={expert} />).container.textContent).toBe(text);
});

test("on a host's screen, Back closes the details of a discount", async () => {
  render(<ExpertRateWithDetails expert={{ pricing: priced(200, 100) }} />);
  fireEvent.click(screen.getByText('Details'));
  await screen.findByText('Half price');
  act(() => void pressBackButton());
  await waitFor(() => expect(screen.queryByText('Half price')).toBeNull());
  // With the drawer closed, nothing handles Back any more, so the press reports false.
  expect(pressBackButton()).toBe(false);
});

test('a view that slides in is mounted until it has slid out', async () => {
  const { result } = renderHook(() => {
    const [isShown, setShouldShow] = useState(false);
    return { isShown, animations: useSlideInFromTopAnimation({ setShouldShow }) };
  });
  // The animations of the first render are kept and started later, after the state has changed.
  const [show, hide] = result.current.animations;
  act(() => show.start());
  await waitFor(() => expect(result.current.isShown).toBe(true));
  // Hiding must end with the flag at false, because callers unmount the view by it.
  act(() => hide.start());
  await waitFor(() => expect(result.current.isShown).toBe(false));
});
