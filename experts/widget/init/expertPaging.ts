/*
 * Collects an account's experts page by page and sorts them into those available now and those
 * available later. The recursive search carries its findings and the service's cursor from page to
 * page until it has enough experts, finds the requested one or runs out of pages. Only then are
 * the lists adapted to the kinds of conversation on offer, which decides whether later experts are
 * kept and who is offered first. A caller that already holds a first page can pass it in with its
 * cursor, and the search goes on from there.
 */
import type { Api } from '../api';
import { ConversationType, type Expert, type ExpertLists, type SkillCategory } from '../state';
import { getExpressionFromSelectableCategories } from './skillFilters';

/** Paging stops when this many experts are available now. */
const enoughExperts = 20;

export type ExpertSearch = ExpertLists & {
  /** The expert whom the widget offers first. */
  targetSource?: Expert | null;
};

export type SearchParameters = {
  account: string;
  directory?: string | null;
  tag?: string | null;
  expertIdFilter?: string | null;
  conversationTypes: ConversationType[];
  skillCategories: SkillCategory[];
  coupon?: string | null;
};

type FetchPage = Api['getPagedExpertiseSources'];
type PageInfo = { endCursor: string | null; hasNextPage: boolean };

const offers = (types: ConversationType[], ...wanted: ConversationType[]) =>
  types.some((type) => wanted.includes(type));

export const canTalkNow = (types: ConversationType[]) =>
  offers(types, ConversationType.callNow, ConversationType.videoNow);

/**
 * Keeps the order of the service within each list. An empty or null `expertIdFilter` lets
 * everybody through; an id that is not on this page gives two empty lists.
 */
export function parseExperts(experts: Expert[], expertIdFilter?: string | null): ExpertLists {
  const wanted = expertIdFilter ? experts.filter(({ id }) => id === expertIdFilter) : experts;
  return {
    availableSources: wanted.filter(({ available }) => available),
    availableLaterSources: wanted.filter(({ available }) => !available),
  };
}

/** Loads pages until enough experts are available now, or the requested one is found. */
async function recursivelyPageExpertiseSources(
  fetchPage: FetchPage,
  found: ExpertSearch,
  parameters: SearchParameters,
  pageInfo?: PageInfo,
): Promise<ExpertSearch> {
  const { account, directory, tag, expertIdFilter, skillCategories, coupon } = parameters;
  // Without `pageInfo` nothing has been requested yet, so this is not the last page. A missing
  // cursor ends the search even if `hasNextPage` is true, since the next request would have no
  // position to continue from.
  const isLastPage = pageInfo && !(pageInfo.hasNextPage && pageInfo.endCursor);
  // The target comes from experts who are available now, so a requested expert who is only free
  // later does not stop the paging.
  const isFound = expertIdFilter && found.targetSource;
  if (isLastPage || isFound || found.availableSources.length >= enoughExperts) return found;

  const filter = getExpressionFromSelectableCategories(skillCategories);
  const after = pageInfo?.endCursor;
  const { data } = await fetchPage({ account, directory, filter, tag, coupon, after });
  // A response without a list ends the search but keeps what earlier pages gave.
  if (!data.expertiseSources) return found;
  const { edges, pageInfo: nextPageInfo } = data.expertiseSources;
  const page = parseExperts(
    edges.map(({ node }) => node),
    expertIdFilter,
  );
  // New arrays leave `found` untouched, which matters because the first `found` may be the shared
  // `nobody`. The target stays the first available expert met: with pages `a`, `B`, `C` it is B,
  // also after C arrives.
  const grown = {
    availableSources: [...found.availableSources, ...page.availableSources],
    availableLaterSources: [...found.availableLaterSources, ...page.availableLaterSources],
    targetSource: found.targetSource ?? page.availableSources[0] ?? null,
  };
  return recursivelyPageExpertiseSources(fetchPage, grown, parameters, nextPageInfo);
}

const nobody: ExpertSearch = { availableSources: [], availableLaterSources: [], targetSource: null };

/** Finds the experts for the kinds of conversation that the widget offers, and the one to offer first. */
export async function getFullPageExpertiseSources(
  fetchPage: FetchPage,
  parameters: SearchParameters,
  found = nobody,
  pageInfo?: PageInfo,
): Promise<ExpertSearch> {
  const search = await recursivelyPageExpertiseSources(fetchPage, found, parameters, pageInfo);
  const { conversationTypes } = parameters;
  const canSchedule = offers(conversationTypes, ConversationType.scheduleCall, ConversationType.scheduleVideo);
  const availableLaterSources = canSchedule ? search.availableLaterSources : [];
  // When a conversation can only be scheduled, nobody counts as available now. Those who are
  // available still come first, marked as unavailable on copies: B and C now with a later gives B,
  // C, a, and B becomes the target. An empty list gives an undefined target.
  if (canSchedule && !canTalkNow(conversationTypes)) {
    const availableNow = search.availableSources.map((expert) => ({ ...expert, available: false }));
    const everybody = [...availableNow, ...availableLaterSources];
    return { availableSources: [], availableLaterSources: everybody, targetSource: everybody[0] };
  }
  const { availableSources } = search;
  // If nobody is available now, the first later expert takes the place of the target. That list is
  // empty without scheduling, and the target is then undefined.
  const targetSource = availableSources.length ? search.targetSource : availableLaterSources[0];
  return { availableSources, availableLaterSources, targetSource };
}
