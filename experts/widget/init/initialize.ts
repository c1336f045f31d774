/*
 * Turns the first response of the service into the data that a widget starts with, for an account
 * or for a single group session. Both ways send their request through `shareRequest`, so that
 * widgets loading at the same time need only one, and both build on the same shared defaults. The
 * account way then continues the expert search from the page that came with the response, while
 * the group way takes its one expert from the session.
 */
import type { CommonInitializationFragment } from '../../widget.expert.generated';
import type { Api } from '../api';
import { getDefaultOptions, type InitializationData, makeSelectable } from '../state';
import { canTalkNow, getFullPageExpertiseSources, parseExperts, type SearchParameters } from './expertPaging';
import { shareRequest } from './shareRequest';

/** What every kind of widget loads at first. */
export const getSharedInitializationData = (data: CommonInitializationFragment): InitializationData => ({
  availableSources: [],
  availableLaterSources: [],
  targetSource: null,
  groupSession: null,
  groupSessions: null,
  skillCategories: makeSelectable(data.skills ?? []),
  preCallSteps: data.preCallSteps ?? [],
  features: { connectSkillFiltering: Boolean(data.features?.connectSkillFiltering) },
  error: false,
  options: {
    ...getDefaultOptions(),
    termsOfServiceText: data.widgetConfiguration?.termsOfServiceText || null,
    termsOfServiceLink: data.widgetConfiguration?.termsOfServiceLink || null,
  },
});

type AccountOptions = Omit<SearchParameters, 'skillCategories'>;

export async function initializeForAccount(api: Api, options: AccountOptions): Promise<InitializationData> {
  const { account, tag = null, directory = null, expertIdFilter = null, conversationTypes, coupon = null } = options;
  // The key names each value that the request sends. `expertIdFilter` and `conversationTypes` are
  // left out because they are applied to the response afterwards, so widgets that differ only in
  // these can still share it.
  const { data } = await shareRequest(`default:${account}:${tag}:${directory}:${coupon}`, () =>
    api.getInitializationData({ account, tag, directory, coupon }),
  );
  const shared = getSharedInitializationData(data);
  const firstPage = parseExperts(data.expertiseSources?.edges.map(({ node }) => node) ?? [], expertIdFilter);
  // The page at hand counts towards the search: with 20 available experts in it, no further
  // request is sent. If the response has no expert list, `pageInfo` is undefined and the search
  // starts at the first page.
  const search = await getFullPageExpertiseSources(
    api.getPagedExpertiseSources,
    { ...options, skillCategories: [] },
    { ...firstPage, targetSource: canTalkNow(conversationTypes) ? firstPage.availableSources[0] : null },
    data.expertiseSources?.pageInfo,
  );
  // `search` must come after `shared`, whose empty lists and null target it replaces.
  return { ...shared, ...search, options: { ...shared.options, tag, directory, expertIdFilter } };
}

type GroupCallOptions = { account: string; groupSessionIdFilter: string; coupon?: string | null };

export async function initializeForGroupCall(api: Api, options: GroupCallOptions): Promise<InitializationData> {
  const { account, groupSessionIdFilter, coupon = null } = options;
  const { data } = await shareRequest(`groupCall:${account}:${groupSessionIdFilter}:${coupon}`, () =>
    api.getSessionData({ account, id: groupSessionIdFilter, coupon }),
  );
  const shared = getSharedInitializationData(data);
  const groupSession = data.groupSessionDetails;
  // The session has its own price, so drop the expert's.
  const expert = groupSession?.expert && { ...groupSession.expert, pricing: { costPerMinute: 0 } };
  // The expert goes into the later list whatever their own `available` says, and is the target as
  // well. Without a session or its expert, that list is empty and there is no target.
  return {
    ...shared,
    groupSession,
    availableLaterSources: expert ? [expert] : [],
    targetSource: expert,
    options: { ...shared.options, groupSessionIdFilter },
  };
}
