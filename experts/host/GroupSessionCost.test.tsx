/*
 * Compares the whole visible text for each kind of price. Separate text elements are joined
 * without spaces, hence "$30Reg: $50Details".
 */
import { render } from '@testing-library/react';
import { GroupSessionCost } from './GroupSessionCost';

const discount = (discountedCost: number) => ({ discount: { discountedCost } });

test.each([
  ['a free one', { totalCost: 0 }, 0, 'FREE'],
  ['a series', { totalCost: 4000 }, 4, '$40 for all 4 sessions'],
  ['whole dollars', { totalCost: 2550 }, 0, '$26'],
  ['a discount', { totalCost: 5000, ...discount(3000) }, 0, '$30Reg: $50Details'],
  ['an unknown one', { totalCost: null }, 4, ''],
  ['a discount on nothing', { totalCost: 0, ...discount(0) }, 0, 'FREE'],
])('the cost of a session: %s', (_, pricing, parts, text) => {
  // A count of 0 gives an empty array, which must look the same as a session that isn't part of a
  // series.
  const { container } = render(<GroupSessionCost pricing={pricing} seriesParts={Array(parts).fill({})} />);
  expect(container.textContent).toBe(text);
});
