/*
 * Checks the rules for prices, cards and series with tables of plain values, without a cloud. The
 * price table runs the same session through parseGroupSession and the rendered cost, since the two
 * word their units differently. The other tables cover when a card is needed and which part of a
 * series comes next.
 */
import { render } from '@testing-library/react';
import { widgetTextsIn } from '@/testing/widgetTexts';
import type { ConversationStatus } from '../../expertSchemaTypes.generated';
import type { GroupSessionPricing } from '../../widget/state';
import { chargeOfSession, needsCard } from '../charge';
import { parseGroupSession } from './groupSession';
import { calculateNextSeriesPart } from './nextSeriesPart';
import { WidgetGroupSessionCost } from './WidgetGroupSessionCost';

/**
 * Undefined alone means no discount, so prices(4500, 0) has one that makes the session free. The
 * extra fields are spread last and can replace the defaults, such as the key.
 */
const prices = (
  totalCost: number | null,
  discountedCost?: number,
  more: Partial<GroupSessionPricing> = {},
): GroupSessionPricing => ({
  totalCost,
  noShowFee: null,
  discount: discountedCost === undefined ? null : { discountedCost, description: 'Half price' },
  stripePublishableKey: 'key',
  ...more,
});

// Parts stay in the order of the service, here the last one first.
const parts = ['18', '04', '11'].map((day) => ({ id: day, date: `2026-05-${day}T10:30:00Z`, intendedDuration: 60 }));

test.each([
  ['en-US', prices(4500), [], '$45.00/session', '$45.00/1hr Session'],
  ['en-US', prices(4500), parts, '$45.00/3 sessions', '$45.00 for all 3 Sessions'],
  ['en-US', prices(0, 0), [], 'FREE!', 'FREE!/1hr Session'],
  ['en-US', prices(4500, 0), parts, 'FREE!Reg: $45.00Details', 'FREE!'],
  ['en-US', prices(4500, 3000), [], '$30.00/sessionReg: $45.00Details', '$30.00/1hr Session'],
  ['en-US', prices(null), [], '', ''],
  ['en-US', prices(null), parts, '', ''],
  ['es', prices(4500), [], '$45,00 USD/sesión', 'Sesión de 1h/$45,00 USD'],
])('in %s, a session with %j and the parts %j costs "%s"', async (tag, pricing, seriesParts, shown, perUnit) => {
  const session = { pricing, seriesParts, date: '2026-05-04T10:30:00Z', intendedDuration: 60 };
  const parsed = parseGroupSession(session, await widgetTextsIn(tag));
  expect(parsed.formattedPricePerUnit).toBe(perUnit);
  // The range runs from the first to the last entry of the array, 18 to 11, which shows that the
  // parts are not sorted by date.
  if (parsed.isSeries) expect(parsed.formattedDate).toBe('05/18/2026 through 05/11/2026');
  const { container } = render(<WidgetGroupSessionCost session={session} onDetailsPress={() => {}} />);
  expect(container.textContent).toBe(shown);
});

test.each([
  ['a paid session', prices(4500), true],
  ['a free one', prices(0), false],
  ['one that a coupon pays for', prices(4500, 0), false],
  ['a free one with a no-show fee', prices(0, undefined, { noShowFee: 500 }), true],
  ['a paid one without a key', prices(4500, undefined, { noShowFee: 500, stripePublishableKey: null }), false],
])('whether %s takes a card', (_, pricing, expected) => expect(needsCard(chargeOfSession(pricing))).toBe(expected));

// An undefined status stands for a part without a conversation. The expected number is an index: a
// part in progress is still the next one, while a completed first part gives way to index 1.
test.each<[(ConversationStatus | undefined)[], number]>([
  [['Completed', 'Scheduled', undefined], 1],
  [['Waiting', 'Scheduled'], 1],
  [['Completed', 'Failed'], 1],
  [['NoAnswer', undefined, 'Scheduled'], 1],
  [['InProgress', 'Scheduled'], 0],
])('of parts that are %j, number %i is next', (statuses, next) => {
  const series = statuses.map((status, index) => ({
    index,
    date: `2026-05-0${index + 1}`,
    conversation: status && { status },
  }));
  // The reversed copy makes sure that the result does not depend on the parts arriving in order.
  expect(calculateNextSeriesPart(series.toReversed()).index).toBe(next);
});
