import type { ConversationStatus } from '../../expertSchemaTypes.generated';

type Dated = { date: string | null };

type Part = Dated & { conversation?: { status: ConversationStatus | null } | null };

const timeOf = ({ date }: Dated) => (date ? Date.parse(date) : 0);

const sortItemsByDate = <Item extends Dated>(items: readonly Item[]): Item[] =>
  [...items].sort((a, b) => timeOf(a) - timeOf(b));

const ahead: readonly (ConversationStatus | null)[] = ['Calling', 'InProgress', 'Scheduled'];

/** The part of a series that the user attends next, or the last one if all are over. */
export function calculateNextSeriesPart<SeriesPart extends Part>(parts: readonly SeriesPart[]): SeriesPart {
  const sorted = sortItemsByDate(parts);
  const next = sorted.find(({ conversation }) => !conversation || ahead.includes(conversation.status)) ?? sorted.at(-1);
  if (!next) throw new Error('Series returned empty list of parts');
  return next;
}
