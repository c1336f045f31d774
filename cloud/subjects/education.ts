import type { Context, Resolvers } from '../graphql';
import { concepts } from '../ontology';
import { type PageArguments, pageByTime } from '../paging';
import type { EducationContent } from '../rows';
import { addressOf } from './files';

type Filter = { type?: 'article' | 'video' | 'all' };

const byDate = ({ publishedDate }: EducationContent) => publishedDate;

const published = ({ cloud }: Context, { type }: Filter) =>
  cloud.store.educationContent
    .all()
    .filter((content) => content.status === 'active' && (!type || type === 'all' || content.type === type));

const contentOf = ({ code }: { code?: string | null }, _: unknown, { cloud }: Context) =>
  cloud.store.educationContent.all().find(({ codes }) => code && codes?.includes(code));

export const resolvers: Resolvers = {
  Query: {
    recentEducationContent: (_: unknown, args: Filter, context: Context) =>
      pageByTime(published(context, args), byDate, {}, 20).edges.map(({ node }) => node),
    paginatedRecentEducationContent: (_: unknown, args: Filter & PageArguments, context: Context) =>
      pageByTime(published(context, args), byDate, args),
    getProgramEnrollments: (_: unknown, __: unknown, { cloud, person }: Context) =>
      cloud.store.enrollments.where({ userId: person.id }),
    getIncompleteActivitiesCount: (_: unknown, __: unknown, { cloud, person }: Context) =>
      cloud.store.enrollments.where({ userId: person.id }).reduce((sum, { openActivities }) => sum + openActivities, 0),
  },
  EducationContent: {
    code: ({ codes = [] }: EducationContent) => concepts.filter(({ code }) => codes.includes(code)),
    url: ({ url }: EducationContent, _: unknown, { cloud }: Context) => addressOf(cloud, url),
    thumbnail: ({ thumbnail }: EducationContent, _: unknown, { cloud }: Context) => addressOf(cloud, thumbnail),
  },
  Coding: { id: ({ id, code }: { id?: string; code?: string }) => id ?? code, educationContent: contentOf },
  RelationshipEntry: { educationContent: contentOf },
};
