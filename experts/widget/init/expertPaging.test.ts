/*
 * Runs the paged expert search against a fake service whose pages are strings of letters. The
 * first table checks who is offered first and how many pages are requested to find them. The
 * second checks how the offered kinds of conversation split the same four experts between the list
 * for now and the list for later.
 */
import type { GetExpertiseSourcesQuery } from '../../widget.expert.generated';
import { ConversationType, defaultConversationTypes, type Expert } from '../state';
import { getFullPageExpertiseSources } from './expertPaging';

const { callNow, scheduleCall } = ConversationType;

type Edge = NonNullable<GetExpertiseSourcesQuery['expertiseSources']>['edges'][number];

/** An upper-case id is an expert who is available now. */
const edgeOf = (id: string) => ({ node: { id, available: id === id.toUpperCase() } }) as Edge;
/**
 * Shows order and availability in one string: an available B followed by a later a reads `B+a-`.
 */
const idsOf = (experts: Expert[]) => experts.map(({ id, available }) => id + (available ? '+' : '-')).join('');

/** A fake service: each string is a page, and each letter an expert. */
function serve(pages: string[]) {
  // The cursor is the index of the next page as text. The first request has no cursor and so gets
  // page 0.
  return jest.fn(async ({ after }: { after?: string | null }) => {
    const page = Number(after ?? 0);
    const edges = [...(pages[page] ?? '')].map(edgeOf);
    const pageInfo = { hasNextPage: page + 1 < pages.length, endCursor: String(page + 1) };
    return { data: { expertiseSources: { edges, pageInfo } } };
  });
}

const twenty = 'ABCDEFGHIJKLMNOPQRST';

// Each row holds the pages, the changed options, the expected number of requests and the expected
// first expert. The row that wants `b` needs all three pages although `b` is on the first, because
// an expert who is only free later does not end the search.
test.each([
  ['20 experts are enough', [twenty, 'U'], {}, 1, 'A'],
  ['5 are not, so it goes on to the last page', ['ABCDE', 'f', 'G'], {}, 3, 'A'],
  ['nobody now, so the first later one', ['a', 'b'], {}, 2, 'a'],
  ['nobody at all', ['', ''], {}, 2, undefined],
  ['nobody now, and no scheduling', ['a'], { conversationTypes: [callNow] }, 1, undefined],
  ['the wanted expert is found', ['Ab', 'C', 'D'], { expertIdFilter: 'C' }, 2, 'C'],
  ['the wanted expert is only free later', ['Ab', 'C', 'D'], { expertIdFilter: 'b' }, 3, 'b'],
  ['only scheduling, so available ones come first', ['aB', 'C'], { conversationTypes: [scheduleCall] }, 2, 'B'],
])('%s', async (_, pages, options, requests, target) => {
  const fetchPage = serve(pages);
  const parameters = {
    account: 'a',
    conversationTypes: defaultConversationTypes(),
    skillCategories: [],
    ...options,
  };
  const { targetSource } = await getFullPageExpertiseSources(fetchPage, parameters);
  expect(targetSource?.id).toBe(target);
  expect(fetchPage).toHaveBeenCalledTimes(requests);
});

// With scheduling alone, B and C turn from `+` to `-` and move to the head of the later list,
// before a and d.
test.each([
  [[callNow], 'B+C+', ''],
  [[callNow, scheduleCall], 'B+C+', 'a-d-'],
  [[scheduleCall], '', 'B-C-a-d-'],
])('the lists for %j', async (conversationTypes, now, later) => {
  const parameters = { account: 'a', conversationTypes, skillCategories: [] };
  const search = await getFullPageExpertiseSources(serve(['aB', 'Cd']), parameters);
  expect([idsOf(search.availableSources), idsOf(search.availableLaterSources)]).toEqual([now, later]);
});
