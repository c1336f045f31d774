/*
 * Books calls and places in group sessions with experts. The checks come first and throw a
 * `GraphQLError` on refusal; only after them is the coupon marked as used and the booking stored,
 * so a refused request changes nothing. Calls, now or later, go through `bookCall`, and sessions
 * through `register`, which also lowers the number of open places. Scheduled calls and session
 * places are confirmed with a message, while a call that starts now just returns its details.
 * Nothing here awaits, so no other request can come between a check and the write that relies on
 * it.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { CallPricingInput, GroupSessionRegisterInput } from '@/experts/expertSchemaTypes.generated';
import { refusalOfCardToken } from '@/platform/services/localCards';
import type { Cloud } from '../cloud';
import type { Resolvers } from '../graphql';
import { send } from '../outbox';
import type { Coupon, ExpertBooking } from '../rows';
import { appointmentTime, t } from '../texts';
import { minute } from '../times';
import { activeCoupon, type ExpertContext, freeSlots, reduced, startOf } from './expertOffers';
import { urlOf } from './files';

/** A well-formed number that the service can't reach. */
export const unreachablePhone = '+12185550100';

/** By the number that `refusalOfCardToken` returns. */
const cardRefusals = [
  undefined,
  'DECLINED_INSUFFICIENT_FUNDS',
  'DECLINED_EXPIRED',
  'DECLINED_TEST_MODE',
  'DECLINED_DO_NOT_HONOR',
  'DECLINED_OTHER',
  'INCORRECT_CVC',
  'INCORRECT_CARD_NUMBER',
];

type CallArguments = {
  expert: string;
  phone?: string | null;
  name?: string | null;
  email?: string | null;
  /**
   * Needed only if there is a price or a due no-show fee and the expert isn't billed later.
   */
  stripeSourceToken?: string | null;
  expectedCostPerMinute: number;
  /**
   * Absent for a call that starts now, which is how `bookCall` tells the two kinds apart.
   */
  date?: string;
  pricing?: CallPricingInput | null;
};

/**
 * The code ends up in the error's extensions. Without one, a client has only the message to go by.
 */
const refusal = (message: string, code?: string) => new GraphQLError(message, { extensions: code ? { code } : {} });

/**
 * Compares digits only and leaves out the leading +1, so "(218) 555-0100" is refused just like
 * "+12185550100". A missing number passes.
 */
function checkPhone(phone: string | null | undefined) {
  if (phone?.replace(/\D/g, '').endsWith(unreachablePhone.slice(2))) {
    throw refusal('This phone number could not be reached', 'INVALID_PHONE_NUMBER');
  }
}

function checkCard(token: string | null | undefined) {
  if (!token) throw refusal('A card is needed');
  // The index 0 stands for an accepted card and gives no code. If the token yields no number at
  // all, the card counts as declined for another reason.
  const code = cardRefusals[refusalOfCardToken(token) ?? cardRefusals.indexOf('DECLINED_OTHER')];
  if (code) throw refusal('The card was refused', code);
}

/** Compares the price that the user has seen with the current one, so that nobody pays a price that has changed. */
function checkPrice(
  stated: number | null | undefined,
  pricing: CallPricingInput | null | undefined,
  cost: number,
  noShowFee: number,
) {
  // A missing amount counts as 0, so a free call may leave its prices out. Without `pricing`, only
  // the stated cost is compared and a no-show fee goes unchecked.
  const isRight =
    (stated ?? 0) === cost &&
    (!pricing || ((pricing.expectedCost ?? 0) === cost && (pricing.expectedNoShowFee ?? 0) === noShowFee));
  if (!isRight) throw refusal('The price has changed');
}

/** Refuses a coupon that is used up, so that nobody pays the full price after having seen a reduced one. */
function checkCoupon(cloud: Cloud, id: string | null | undefined) {
  // An id that matches no coupon is refused like a used one. Without an id there is no coupon and
  // no refusal.
  const coupon = activeCoupon(cloud, id);
  if (id && !coupon) throw refusal('This coupon is used up');
  return coupon;
}

/**
 * A coupon given for something free stays usable. The cost is the one before the reduction, so a
 * coupon that takes off the whole price is used up too.
 */
function redeem({ store }: Cloud, coupon: Coupon | undefined, cost: number) {
  if (coupon && cost) store.coupons.put({ ...coupon, isUsed: true });
}

const joinUrl = (cloud: Cloud, { id }: ExpertBooking) => urlOf(cloud, `/cdn/latest/join.html?booking=${id}`);

/** Books a call or video: at `date`, or now. */
function bookCall({ cloud, accountId }: ExpertContext, call: CallArguments) {
  const { store } = cloud;
  const expert = store.experts.get(call.expert);
  // Also covers an unknown id, as `undefined` never equals an account. Both cases get the same
  // message.
  if (expert?.accountId !== accountId) throw refusal('There is no such expert');
  const { costPerMinute, noShowFee = 0, billedLater } = expert;
  const { date, pricing } = call;
  // A call that starts now has no no-show fee, so the price that the app states must not include
  // one either.
  const dueNoShowFee = date ? noShowFee : 0;
  checkPhone(call.phone);
  checkPrice(call.expectedCostPerMinute, pricing, costPerMinute, dueNoShowFee);
  // Brings the date into the form that `freeSlots` uses, because the times are compared as text:
  // "2030-01-01T10:00:00+01:00" becomes "2030-01-01T09:00:00.000Z".
  const startTime = date ? new Date(date).toISOString() : new Date().toISOString();
  const isFree = date ? freeSlots(cloud, expert).some((slot) => slot.startTime === startTime) : expert.available;
  if (!isFree) throw refusal(date ? 'This time is taken' : 'This expert is not available now');
  const coupon = checkCoupon(cloud, pricing?.coupon);
  // Looks at the price before the reduction, so a coupon doesn't replace the card here, unlike in
  // `register`.
  if ((costPerMinute || dueNoShowFee) && !billedLater) checkCard(call.stripeSourceToken);

  redeem(cloud, coupon, costPerMinute);
  return store.expertBookings.put({ id: randomUUID(), expertId: expert.id, startTime });
}

/** Sends one message instead of an e-mail and a text message. */
function confirm(cloud: Cloud, to: string | null | undefined, subject: string, booking: ExpertBooking, text: string) {
  if (to) send(cloud, to, subject, `${appointmentTime(booking.startTime)}. ${text}`);
}

function scheduleCall(context: ExpertContext, call: CallArguments, isVideo: boolean) {
  const { cloud } = context;
  // Must come first: it throws on refusal, and then no confirmation goes out.
  const booking = bookCall(context, call);
  const joinConversationUrl = isVideo ? joinUrl(cloud, booking) : undefined;
  const text = joinConversationUrl
    ? t('Join here: {{url}}', { url: joinConversationUrl })
    : t('We will call you at {{phone}}.', { phone: call.phone ?? '' });
  const name = cloud.store.experts.get(call.expert)?.name;
  // With `||`, an empty e-mail address also falls back to the phone number.
  confirm(cloud, call.email || call.phone, t('Your call with {{name}}', { name: name ?? '' }), booking, text);
  const conversation = { id: booking.id, status: 'Scheduled' };
  return { id: booking.id, date: booking.startTime, joinConversationUrl, conversation };
}

function register(cloud: Cloud, input: GroupSessionRegisterInput) {
  const { store } = cloud;
  const session = store.groupSessions.get(input.id);
  if (!session) throw refusal('There is no such session');
  const { totalCost, noShowFee = 0, openSpots, expertId, title } = session;
  const { pricing, email, phoneNumber } = input;
  const start = startOf(session);
  // A single session can still be joined while it runs. A repeating one never gets here as ended,
  // because `startOf` moves it on to its next start.
  if (start.getTime() + session.minutes * minute < Date.now()) throw refusal('This session has ended');
  if (openSpots <= 0) throw refusal('This session is full');
  checkPhone(phoneNumber);
  checkPrice(input.expectedCost, pricing, totalCost, noShowFee);
  const coupon = checkCoupon(cloud, pricing?.coupon);
  // A coupon for the whole price makes the card unnecessary, but not if there is a no-show fee,
  // which coupons don't reduce.
  const isPaid = noShowFee || (coupon ? reduced(totalCost, coupon) : totalCost);
  if (isPaid && !store.experts.get(expertId)?.billedLater) checkCard(input.stripeSourceToken);

  redeem(cloud, coupon, totalCost);
  const booking = store.expertBookings.put({
    id: randomUUID(),
    expertId,
    sessionId: session.id,
    startTime: start.toISOString(),
  });
  const joinConversationUrl = joinUrl(cloud, booking);
  confirm(
    cloud,
    email || phoneNumber,
    t('Your place in “{{title}}”', { title }),
    booking,
    t('Join here: {{url}}', { url: joinConversationUrl }),
  );
  // The count was read before the checks and nothing has awaited since, so it is still current.
  // The app gets the session with the lowered count.
  return { session: store.groupSessions.put({ ...session, openSpots: openSpots - 1 }), joinConversationUrl };
}

export const bookings: Resolvers<ExpertContext> = {
  Mutation: {
    startConversation: (_: unknown, call: CallArguments, context: ExpertContext) => ({
      id: bookCall(context, call).id,
      status: 'Calling',
    }),
    scheduleConversation: (_: unknown, call: CallArguments, context: ExpertContext) =>
      scheduleCall(context, call, false),
    // The caller gets the link at once, so no message is sent. The room's name follows from the
    // booking, while the token is new and isn't stored.
    startVideoConversation: (_: unknown, call: CallArguments, context: ExpertContext) => {
      const booking = bookCall(context, call);
      return {
        id: booking.id,
        roomName: `room-${booking.id}`,
        token: randomUUID(),
        joinConversationUrl: joinUrl(context.cloud, booking),
        status: 'Calling',
      };
    },
    scheduleVideoConversation: (_: unknown, call: CallArguments, context: ExpertContext) =>
      scheduleCall(context, call, true),
    registerForGroupSession: (_: unknown, { input }: { input: GroupSessionRegisterInput }, { cloud }: ExpertContext) =>
      register(cloud, input),
  },
};
