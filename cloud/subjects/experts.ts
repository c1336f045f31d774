/*
 * Serves the GraphQL API through which apps find experts and group sessions, see prices and book.
 * The route takes the account from a header and passes it on as context, which the resolvers use
 * to choose what to return. Queries return stored rows, and the type resolvers below add what has
 * to be worked out on request, such as links, ratings, free times and discounts. The mutations
 * come from `bookings`, and both sides use the functions in `expertOffers`, so a price shown here
 * is the one that a booking checks.
 */
import type { ConditionsInput, ExpressionInput } from '@/experts/expertSchemaTypes.generated';
import { localPublishableKey } from '@/platform/services/localCards';
import { makeGraphqlService, type Resolvers } from '../graphql';
import { type PageArguments, pageByKey, pageByPlace } from '../paging';
import { open, type Route } from '../routes';
import type { Expert, GroupSession } from '../rows';
import { currentLanguage, translated } from '../texts';
import { day } from '../times';
import { bookings } from './expertBookings';
import { activeCoupon, type ExpertContext, freeSlots, reduced, startOf } from './expertOffers';
import { urlOf } from './files';

const pageSize = 20;

/** The booking dialog speaks only English and Spanish, and what it shows from here must not mix with that. */
const inDialogLanguage = <Value>(texts: Value) => (currentLanguage() === 'es' ? translated(texts) : texts);

/**
 * May be `undefined`, as the account is whatever the caller sent. The resolvers then fall back to
 * empty or missing settings.
 */
const accountOf = ({ cloud, accountId }: ExpertContext) => cloud.store.expertAccounts.get(accountId);

/**
 * Calls `meets` for nested expressions, which calls this again for each condition, so filters can
 * be nested to any depth. An input with both a clause and an expression needs both to hold, and
 * one with neither matches everything.
 */
const matches = (tags: string[], { clause, expression }: ExpressionInput): boolean =>
  (!clause || tags.includes(clause.value)) && (!expression || meets(tags, expression));
/**
 * An empty list of conditions matches every expert with AND and none with OR.
 */
const meets = (tags: string[], { operator, conditions }: ConditionsInput) =>
  operator === 'AND'
    ? conditions.every((condition) => matches(tags, condition))
    : conditions.some((condition) => matches(tags, condition));

/**
 * Without a directory there is no restriction. With one, an expert who lists no directories is
 * left out.
 */
const isIn = ({ directories = [] }: Expert, directory: string | null | undefined) =>
  !directory || directories.includes(directory);

/**
 * There is no key for experts who are billed later, in line with the bookings, which ask for no
 * card then.
 */
const keyOf = (expert: Expert | undefined) => (expert?.billedLater ? null : localPublishableKey);

type CouponArgument = { coupon?: string | null };

/**
 * Also holds the page arguments, so the whole filter can be handed to the paging function as it
 * is.
 */
type SessionFilter = PageArguments & {
  startDate?: string | null;
  endDate?: string | null;
  /**
   * One shared tag is enough. An empty list matches no session, while null turns the filter off.
   */
  tags?: string[] | null;
  /**
   * Narrows the result within what the caller may list. It doesn't open up other accounts.
   */
  account?: string | null;
  expert?: string | null;
  directory?: string | null;
  /**
   * Unless this is set, sessions that consist of several parts are left out.
   */
  includeSeries?: boolean | null;
};

/**
 * Lists the sessions of the caller's own account, or of all accounts if the caller's account
 * gathers them. Dates are compared with a session's next start rather than its stored first one,
 * so a repeating session stays listed.
 */
function upcomingSessions(context: ExpertContext, filter: SessionFilter): GroupSession[] {
  const { experts, groupSessions } = context.cloud.store;
  // Without a start date, single sessions that are already over are listed too, provided that they
  // began after 1970.
  const earliest = filter.startDate ? new Date(filter.startDate) : new Date(0);
  const latest = filter.endDate ? new Date(filter.endDate) : undefined;
  return groupSessions
    .all()
    .filter((session) => {
      // A session whose expert no longer exists is dropped, since its account couldn't be
      // determined.
      const expert = experts.get(session.expertId);
      const start = startOf(session);
      return (
        expert &&
        (accountOf(context)?.gathersSessions || expert.accountId === context.accountId) &&
        (!filter.account || expert.accountId === filter.account) &&
        (!filter.expert || expert.id === filter.expert) &&
        isIn(expert, filter.directory) &&
        (!filter.tags || session.tags.some((tag) => filter.tags?.includes(tag))) &&
        (filter.includeSeries || !session.parts) &&
        start >= earliest &&
        (!latest || start <= latest)
      );
    })
    .sort((a, b) => startOf(a).getTime() - startOf(b).getTime());
}

type ExpertFilter = PageArguments & {
  tag?: string | null;
  directory?: string | null;
  filter?: ExpressionInput | null;
};

const queries: Resolvers<ExpertContext> = {
  Query: {
    widgetConfiguration: (_: unknown, __: unknown, context: ExpertContext) => {
      const terms = accountOf(context)?.terms;
      return { termsOfServiceText: terms?.text, termsOfServiceLink: terms && urlOf(context.cloud, terms.path) };
    },
    // Depends on whether the account has a list of skills at all, so an empty list still turns the
    // feature on.
    features: (_: unknown, __: unknown, context: ExpertContext) => ({
      connectSkillFiltering: accountOf(context)?.skills !== undefined,
    }),
    // A skill's tag doubles as its id, because the filters of `expertiseSources` compare tags.
    skills: (_: unknown, __: unknown, context: ExpertContext) =>
      inDialogLanguage(accountOf(context)?.skills ?? []).map((category) => ({
        ...category,
        skills: category.skills.map((skill) => ({ ...skill, id: skill.tag })),
      })),
    // `frameable` comes before the spread so that a step can set its own value. The stored path is
    // taken out and returned as a full link.
    preCallSteps: (_: unknown, __: unknown, context: ExpertContext) =>
      inDialogLanguage(accountOf(context)?.preCallSteps ?? []).map(({ path, ...step }) => ({
        frameable: false,
        ...step,
        link: urlOf(context.cloud, path),
      })),
    expertiseSources: (
      _: unknown,
      { tag, directory, filter, ...page }: ExpertFilter,
      { cloud, accountId }: ExpertContext,
    ) =>
      pageByPlace(
        cloud.store.experts
          .where({ accountId })
          .filter((expert) => !tag || expert.tags.includes(tag))
          .filter((expert) => isIn(expert, directory))
          .filter((expert) => !filter || matches(expert.tags, filter)),
        page,
        pageSize,
      ),
    // Looks for the id within the caller's account only, so another account's expert is not found.
    expertiseSourceDetails: (_: unknown, { id }: { id: string }, { cloud, accountId }: ExpertContext) =>
      cloud.store.experts.where({ id, accountId })[0],
    groupSessions: (_: unknown, filter: SessionFilter, context: ExpertContext) =>
      pageByPlace(upcomingSessions(context, filter), filter, pageSize),
    // Found under every account: a post's card doesn't know which one the session belongs to.
    groupSessionDetails: (_: unknown, { id }: { id: string }, { cloud }: ExpertContext) =>
      cloud.store.groupSessions.get(id),
  },
  ExpertiseSource: {
    recordingEnabled: () => false,
    image: ({ picture }: Expert, _: unknown, { cloud }: ExpertContext) => ({ url: urlOf(cloud, picture) }),
    // Without reviews the average is 0; dividing would give NaN, which GraphQL can't return as a
    // number. Ratings of 5, 4 and 3 give 4.
    rating: ({ reviews }: Expert) => ({
      count: reviews.length,
      average: reviews.length && reviews.reduce((sum, { rating }) => sum + rating, 0) / reviews.length,
    }),
    account: ({ accountId }: Expert, _: unknown, { cloud }: ExpertContext) => ({
      id: accountId,
      schedulingBlockSize: cloud.store.expertAccounts.get(accountId)?.blockSize ?? 1,
    }),
    // With a free expert, no discount is shown, just as a booking then leaves the coupon unused.
    // At 250 cents a minute, a coupon for 50 percent gives 125.
    pricing: (expert: Expert, { coupon: id }: CouponArgument, { cloud }: ExpertContext) => {
      const { costPerMinute } = expert;
      const coupon = costPerMinute ? activeCoupon(cloud, id) : undefined;
      return {
        costPerMinute,
        stripePublishableKey: keyOf(expert),
        discount: coupon && {
          discountedCostPerMinute: reduced(costPerMinute, coupon),
          discountedMinutes: coupon.minutes,
          description: coupon.description,
        },
      };
    },
    // Pages by start time instead of position, because slots vanish from the list between two
    // requests as they are booked or pass.
    availableConversationSlots: (expert: Expert, page: PageArguments, { cloud }: ExpertContext) =>
      pageByKey(freeSlots(cloud, expert), ({ startTime }) => startTime, page, pageSize),
    reviews: ({ id, reviews }: Expert, { page }: { page?: PageArguments | null }) =>
      pageByPlace(
        reviews.map(({ text, reply, ...review }, index) => {
          // Counts from the end: of three reviews the first gets 3 and the last gets 1. Reviews
          // added at the front therefore leave the existing ids as they are.
          const reviewId = `${id}-review-${reviews.length - index}`;
          // The type name lets GraphQL tell which concrete type the object has where the schema
          // declares an abstract one.
          const postOf = (message: string, suffix: string) => ({
            __typename: 'ActivePost',
            id: `${reviewId}-${suffix}`,
            createdAt: review.createdAt,
            message,
          });
          const replies = reply ? [{ ...postOf(reply, 'reply'), authorId: id }] : [];
          // A review without text has no comment, and its reply isn't returned either, since
          // replies hang on the comment.
          const comment = text && {
            ...postOf(text, 'comment'),
            replyCount: replies.length,
            replies: pageByPlace(replies, {}),
          };
          return { ...review, id: reviewId, lastUpdatedAt: review.createdAt, comment: comment || null };
        }),
        page ?? {},
        pageSize,
      ),
  },
  OpenGroupScheduledConversation: {
    date: (session: GroupSession) => startOf(session).toISOString(),
    startTime: (session: GroupSession) => startOf(session).toISOString(),
    intendedDuration: ({ minutes }: GroupSession) => minutes,
    recordingEnabled: () => false,
    expert: ({ expertId }: GroupSession, _: unknown, { cloud }: ExpertContext) => cloud.store.experts.get(expertId),
    account: ({ expertId }: GroupSession, _: unknown, { cloud }: ExpertContext) => ({
      id: cloud.store.experts.get(expertId)?.accountId,
      features: { tovrikFedDisableStripe: false },
    }),
    // The label is what follows the last colon: "skill:zq:sleep" becomes "sleep". A tag without a
    // colon stays whole.
    tags: ({ tags }: GroupSession) => tags.map((id) => ({ id, label: id.replace(/.*:/, '') })),
    imageUrl: ({ picture }: GroupSession, _: unknown, { cloud }: ExpertContext) => picture && urlOf(cloud, picture),
    videoUrl: ({ video }: GroupSession, _: unknown, { cloud }: ExpertContext) => video && urlOf(cloud, video),
    conversation: ({ id }: GroupSession) => ({ id: `${id}-call` }),
    // The parts are a week apart, counted from the session's next start: the third one is 14 days
    // after it. Ids count from 1, and a session without parts gives an empty list.
    seriesParts: (session: GroupSession) =>
      Array.from({ length: session.parts ?? 0 }, (_, index) => ({
        id: `${session.id}-${index + 1}`,
        date: new Date(startOf(session).getTime() + index * 7 * day).toISOString(),
        intendedDuration: session.minutes,
      })),
    // Uses the same reduction as `register`, so a coupon for the whole price shows 0 here and
    // needs no card there, unless there is a no-show fee.
    pricing: (session: GroupSession, { coupon: id }: CouponArgument, { cloud }: ExpertContext) => {
      const { totalCost, noShowFee, expertId } = session;
      const coupon = totalCost ? activeCoupon(cloud, id) : undefined;
      return {
        totalCost,
        noShowFee,
        stripePublishableKey: keyOf(cloud.store.experts.get(expertId)),
        discount: coupon && { discountedCost: reduced(totalCost, coupon), description: coupon.description },
      };
    },
  },
};

const service = makeGraphqlService<ExpertContext>('expert', [queries, bookings]);

/**
 * Header names arrive in lower case, however the client writes them, so the lookup must be in
 * lower case too.
 */
export const routes: Route[] = [
  open('POST /v1/connect/open/graphql', (call) =>
    service(call, { cloud: call.cloud, accountId: String(call.headers['norvale-account'] ?? '') }),
  ),
];
