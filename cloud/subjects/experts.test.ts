/*
 * Tests the expert service over HTTP, using the operations that the app itself sends, so a change
 * that breaks those documents shows up here. `ask` builds the document, posts it for an account
 * and reduces the answer to a value or a refusal; `callOf` and `slotsOf` prepare bookings on top
 * of it. Expected prices come from the test cloud's own data, which some tests also read or change
 * directly to see what was stored.
 */
import { readFileSync } from 'node:fs';
import axios from 'axios';
import { type GraphQLFormattedError, Kind, parse, print } from 'graphql';
import { expertAccounts, weightLossDirectoryId } from '@/core/config/expertService';
import { localCardToken } from '@/platform/services/localCards';
import { couponIds, lakesideCoaches, priyaAsCoach } from '../seeds/experts';
import { mayaId } from '../seeds/people';
import { runGraphql, startCloud, type TestCloud } from '../testing';
import { unreachablePhone } from './expertBookings';

/**
 * Started anew for each test, so bookings, used coupons and filled sessions don't carry over to
 * the next one.
 */
let cloud: TestCloud;
beforeEach(async () => {
  cloud = await startCloud();
});
afterEach(() => cloud.close());

/**
 * The printed text of each named operation and fragment, by name. Anonymous operations are left
 * out, as nothing could ask for them.
 */
const texts = new Map(
  parse(readFileSync('experts/widget.expert.graphql', 'utf8')).definitions.flatMap((node) =>
    (node.kind === Kind.OPERATION_DEFINITION || node.kind === Kind.FRAGMENT_DEFINITION) && node.name
      ? [[node.name.value, print(node)]]
      : [],
  ),
);

/** The text of one of the app's own operations, with the fragments that it needs. */
function documentOf(name: string): string {
  // The loop also visits names that are added while it runs, so fragments within fragments are
  // found. Being a set, it takes each name once, and a fragment that is needed twice isn't defined
  // twice in the document.
  const names = new Set([name]);
  for (const needed of names) {
    // Inline fragments don't match, because `print` puts a space after their dots.
    for (const [, fragment = ''] of (texts.get(needed) ?? '').matchAll(/\.\.\.(\w+)/g)) {
      if (texts.has(fragment)) names.add(fragment);
    }
  }
  return [...names].map((needed) => texts.get(needed)).join('\n');
}

/** Resolves with the only root field's value, or with the code or message of the refusal. */
async function ask(name: string, variables: object, account: string = lakesideCoaches) {
  const headers = { 'Norvale-Account': account };
  const body = { query: documentOf(name), variables };
  const { data } = await axios.post(`${cloud.origin}/v1/connect/open/graphql`, body, { headers });
  const refusal = ({ message, extensions }: GraphQLFormattedError) => ({ refused: extensions?.code ?? message });
  // Only the first error counts, or else the first root field, so an operation with several root
  // fields would lose the others.
  const [result] = data.errors?.map(refusal) ?? Object.values(data.data);
  return result;
}

type Connection<Node> = { edges: { node: Node }[]; pageInfo: { endCursor: string | null } };
const nodesOf = <Node>({ edges }: Connection<Node>) => edges.map(({ node }) => node);

const contact = { name: 'Maya', email: 'maya@example.org', phone: '+12185550123' };
const goodCard = localCardToken('4242424242424242', 'test');

/** What the app sends to book an expert for `date`, or for now. */
function callOf(id: string, date?: string, more: object = {}) {
  // Reads the current prices from the store, so the call passes the price check unless `more`
  // overrides them.
  const expert = cloud.data.experts.get(id);
  if (!expert) throw new Error(`There is no expert ${id}`);
  const { costPerMinute, noShowFee = null } = expert;
  // A no-show fee is due only for a later call. For one that starts now the service expects 0, and
  // null counts as that.
  const pricing = { expectedCost: costPerMinute, expectedNoShowFee: date ? noShowFee : null };
  return { expert: id, ...contact, date, expectedCostPerMinute: costPerMinute, pricing, ...more };
}

/**
 * The default page is large enough for tests that just need some free time.
 */
async function slotsOf(expert: string, page: object = { first: 100 }): Promise<Connection<{ startTime: string }>> {
  const { availableConversationSlots } = await ask('GetAvailableConversationSlotsByExpert', { expert, ...page });
  return availableConversationSlots;
}

// Each row has a title, an account, the variables and the expected experts in the order in which
// the service returns them. The last filter asks for nutrition or sleep, and also Spanish.
test.each([
  ['without a filter', lakesideCoaches, {}, ['grace', 'omar', 'ruben', 'ida', 'lena']],
  ['with a tag', lakesideCoaches, { tag: 'skill:zq:sleep' }, ['ida', 'lena']],
  ['in a directory', expertAccounts.weightloss, { directory: weightLossDirectoryId }, ['weightloss-1', 'weightloss-2']],
  ['of an unknown account', 'nobody', {}, []],
  [
    'with one of two skills and a language',
    lakesideCoaches,
    {
      filter: {
        expression: {
          operator: 'AND',
          conditions: [
            {
              expression: {
                operator: 'OR',
                conditions: ['nutrition', 'sleep'].map((name) => ({
                  clause: { predicate: 'EQUALS', value: `skill:zq:${name}` },
                })),
              },
            },
            { clause: { predicate: 'EQUALS', value: 'language:es' } },
          ],
        },
      },
    },
    ['ruben'],
  ],
])('experts %s', async (_, account, variables, names) => {
  const found = nodesOf<{ id: string }>(await ask('GetExpertiseSources', variables, account));
  expect(found.map(({ id }) => id.replace('expert-', ''))).toEqual(names);
});

test('a booked time is no longer offered, and the next page of times neither skips nor repeats one', async () => {
  const all = nodesOf(await slotsOf('expert-ida', { first: 1000 })).map(({ startTime }) => startTime);
  // ISO times in UTC sort as text in the order of time, so this checks both that the times are
  // ascending and that none has passed.
  expect(all).toEqual(all.filter((time) => Date.parse(time) > Date.now()).sort());
  // Fetched before the booking, so that its cursor dates from when the first time was still free.
  const { edges, pageInfo } = await slotsOf('expert-ida', { first: 40 });
  const [first = ''] = all;

  const card = { stripeSourceToken: goodCard };
  const booked = await ask('ScheduleVideoConversation', callOf('expert-ida', first, card));
  expect(booked).toMatchObject({ date: first, conversation: { status: 'Scheduled' } });
  expect((await axios.get(booked.joinConversationUrl)).data).toContain('Ida Mortensen');
  expect((await axios.get(`${cloud.origin}/outbox`)).data).toContain(`<a href="${booked.joinConversationUrl}">`);
  // The same time again: the first booking has taken it, although the request itself is as valid
  // as before.
  expect(await ask('ScheduleVideoConversation', callOf('expert-ida', first, card))).toEqual({
    refused: 'This time is taken',
  });

  // The list is now one shorter at its start. A cursor that counted places would skip a time here;
  // one that holds the last time seen goes on right after it.
  const rest = await slotsOf('expert-ida', { first: 1000, after: pageInfo.endCursor });
  expect([...edges, ...rest.edges].map(({ node }) => node.startTime)).toEqual(all);
  expect(nodesOf(await slotsOf('expert-ida', { first: 1000 })).map(({ startTime }) => startTime)).toEqual(all.slice(1));
});

// The columns are the title, the expert, whether the call is for later, what differs from a valid
// call, and the expected refusal, where `undefined` means that the booking succeeds.
test.each([
  ['a phone that cannot be reached', 'expert-grace', false, { phone: unreachablePhone }, 'INVALID_PHONE_NUMBER'],
  ['a price that has changed', 'expert-grace', false, { expectedCostPerMinute: 100 }, 'The price has changed'],
  ['a paid call without a card', 'expert-omar', false, {}, 'A card is needed'],
  ['a later call with a no-show fee and no card', 'expert-lena', true, {}, 'A card is needed'],
  ['an expert who is only available later', 'expert-lena', false, {}, 'This expert is not available now'],
  ['an expert of another account', priyaAsCoach.expertId, false, {}, 'There is no such expert'],
  ['a free call', 'expert-grace', false, {}, undefined],
  ['a paid call that is billed later', 'expert-ruben', false, {}, undefined],
  ['a later call with a card', 'expert-lena', true, { stripeSourceToken: goodCard }, undefined],
])('booking %s', async (_, expert, isLater, more, refused) => {
  // Without a slot the date stays `undefined`, which makes it a call that starts now.
  const [slot] = isLater ? nodesOf(await slotsOf(expert)) : [];
  const name = isLater ? 'ScheduleConversation' : 'StartConversation';
  const result = await ask(name, callOf(expert, slot?.startTime, more));
  expect(result.refused).toBe(refused);
  // A refusal must leave no booking behind, which holds only as long as the checks come before the
  // write.
  expect(cloud.data.expertBookings.all()).toHaveLength(refused ? 0 : 1);
});

test('each card that ends in 0001 to 0007 is refused for its own reason', async () => {
  const reasons = [];
  // The expert has to be one who costs something, as the card isn't looked at otherwise. Refused
  // calls store nothing, so the same expert serves for all seven.
  for (let digit = 1; digit <= 7; digit += 1) {
    const stripeSourceToken = localCardToken(`424242424242000${digit}`, 'test');
    reasons.push(
      (await ask('StartVideoConversation', callOf('expert-omar', undefined, { stripeSourceToken }))).refused,
    );
  }
  expect(reasons).toEqual([
    'DECLINED_INSUFFICIENT_FUNDS',
    'DECLINED_EXPIRED',
    'DECLINED_TEST_MODE',
    'DECLINED_DO_NOT_HONOR',
    'DECLINED_OTHER',
    'INCORRECT_CVC',
    'INCORRECT_CARD_NUMBER',
  ]);
});

test('a coupon lowers the price until it has paid for something', async () => {
  const id = 'expert-omar';
  // `undefined` if the service offers no discount for the coupon.
  const discountWith = async (coupon?: string) =>
    (await ask('GetExpertiseSourceDetails', { id, coupon })).pricing.discount?.discountedCostPerMinute;
  const coupon = couponIds.halfPrice;
  // Asks the app's other GraphQL service as Maya, to show that both see the same coupons.
  const couponsOfMaya = async () =>
    nodesOf<{ id: string }>(await runGraphql(cloud, '{ activeTovrikCoupons { edges { node { id } } } }', {}, mayaId));
  // An unknown coupon isn't an error when prices are shown; the discount is just missing. Only a
  // booking refuses it.
  expect([await discountWith(), await discountWith('unknown'), await discountWith(coupon)]).toEqual([
    undefined,
    undefined,
    125,
  ]);
  expect(await couponsOfMaya()).toHaveLength(2);

  // Takes the prices out so that `book` can add the coupon to them without losing the expected
  // cost.
  const { pricing, ...call } = callOf(id, undefined, { stripeSourceToken: goodCard });
  const book = () => ask('StartConversation', { ...call, pricing: { ...pricing, coupon } });
  await book();
  expect(await book()).toEqual({ refused: 'This coupon is used up' });
  expect(await discountWith(coupon)).toBeUndefined();
  // The used coupon is gone from her list too, and the other one is untouched.
  expect(await couponsOfMaya()).toEqual([{ id: couponIds.welcome }]);
});

describe('group sessions', () => {
  const register = (id: string, stripeSourceToken?: string, coupon?: string) => {
    // States the session's real prices, so that a refusal in these tests comes from something
    // other than the price check.
    const { totalCost: expectedCost, noShowFee: expectedNoShowFee } = cloud.data.groupSessions.get(id) ?? {};
    const pricing = { stripeSourceToken, expectedCost, expectedNoShowFee, coupon };
    const input = { id, name: contact.name, email: contact.email, stripeSourceToken, expectedCost, pricing };
    return ask('RegisterForGroupSession', { input }, expertAccounts.nutrition);
  };

  test('the last place is given once, and only with a card where one is needed', async () => {
    const id = 'session-more-plants';
    // The refusal must not use up the place: the next line still gets it.
    expect(await register(id)).toEqual({ refused: 'A card is needed' });
    expect((await register(id, goodCard)).session.openSpots).toBe(0);
    expect(await register(id, goodCard)).toEqual({ refused: 'This session is full' });
    // A session that doesn't repeat and whose time is over. This is checked before the card, so
    // none is given.
    expect(await register('session-breakfast')).toEqual({ refused: 'This session has ended' });
    // The coupon takes off the whole price.
    expect((await register('session-shopping-list', undefined, couponIds.welcome)).refused).toBeUndefined();
  });

  test('an app lists the coming sessions of all accounts, and repeated ones never run out', async () => {
    const list = async (more: object = {}) => {
      // Starts from now, so sessions that are over don't appear. Series are included unless a test
      // says otherwise.
      const variables = { startDate: new Date().toISOString(), includeSeries: true, ...more };
      const found = nodesOf<{ id: string; startTime: string }>(
        await ask('GetGroupSessions', variables, 'native-Quorid'),
      );
      return found.map(({ id }) => id.replace('session-', ''));
    };
    // In the order of their next start, which `list` keeps.
    const coming = ['quick-recipe', 'wind-down', 'shopping-list', 'ask-priya', 'more-plants', 'knife-skills'];
    expect(await list()).toEqual(coming);
    expect(await list({ tags: ['skill:zq:sleep'] })).toEqual(['wind-down']);
    // Without series, and for one expert only, although the account that asks isn't the expert's
    // own.
    expect(await list({ expert: priyaAsCoach.expertId, includeSeries: false })).toEqual([
      'quick-recipe',
      'shopping-list',
      'ask-priya',
      'knife-skills',
    ]);

    // Moves each first date 100 days back. A session that didn't repeat would now lie in the past
    // and drop out of the list.
    for (const session of cloud.data.groupSessions.all()) {
      const startTime = new Date(Date.parse(session.startTime) - 100 * 86_400_000).toISOString();
      cloud.data.groupSessions.put({ ...session, startTime });
    }
    // The shift can change which session comes next, so only the set is compared, not the order.
    expect((await list()).sort()).toEqual([...coming].sort());
  });
});
