/*
 * Serves articles, videos and partner videos for learning, with texts translated and stored files
 * turned into URLs. The queries filter the stored rows and page them, and the type resolvers then
 * complete each item on the page. Codings and relationship entries use contentOf to link to
 * matching content.
 */
import type { Context, Resolvers } from '../graphql';
import { concepts } from '../ontology';
import { type PageArguments, pageByPlace, pageByTime } from '../paging';
import type { EducationContent, PartnerVideo } from '../rows';
import { translatedFields } from '../texts';
import { urlOf } from './files';

type Filter = { type?: 'article' | 'video' | 'all' };
type VideoSearch = { searchFilter?: { category?: string[] | null } | null };

const byDate = ({ publishedDate }: EducationContent) => publishedDate;

/**
 * Content that isn't active never gets into the lists. A missing type means the same as "all".
 */
const published = ({ cloud }: Context, { type }: Filter) =>
  cloud.store.educationContent
    .all()
    .filter((content) => content.status === 'active' && (!type || type === 'all' || content.type === type));

/**
 * Takes the first content that lists the code, whatever its status. An entry without a code gets
 * none.
 */
const contentOf = ({ code }: { code?: string | null }, _: unknown, { cloud }: Context) =>
  cloud.store.educationContent.all().find(({ codes }) => code && codes?.includes(code));

export const resolvers: Resolvers = {
  Query: {
    // Clients of this query expect a plain list, so the nodes are taken out of the page.
    recentEducationContent: (_: unknown, args: Filter, context: Context) =>
      pageByTime(published(context, args), byDate, {}, 20).edges.map(({ node }) => node),
    paginatedRecentEducationContent: (_: unknown, args: Filter & PageArguments, context: Context) =>
      pageByTime(published(context, args), byDate, args),
    listVideos(_: unknown, { searchFilter, ...page }: VideoSearch & PageArguments, { cloud }: Context) {
      // An absent or empty list of categories doesn't filter.
      const found = cloud.store.partnerVideos
        .all()
        .filter(({ category }) => !searchFilter?.category?.length || searchFilter.category.includes(category));
      // The type name tells GraphQL to use the ActiveVideo resolvers for these rows.
      const videos = found.map((video) => ({ ...video, __typename: 'ActiveVideo' }));
      // The total counts every match, not just this page.
      return { ...pageByPlace(videos, page), totalResults: videos.length };
    },
  },
  ActiveVideo: {
    ...translatedFields('title', 'description'),
    // Players also accept a plain file, so both streaming formats return it.
    manifests: ({ file }: PartnerVideo, _: unknown, { cloud }: Context) =>
      file && { mpdUrl: urlOf(cloud, file), m3u8Url: urlOf(cloud, file) },
    thumbnails({ thumbnail }: PartnerVideo, _: unknown, { cloud }: Context) {
      // There is one picture per video, so its URL serves all sizes. Without a picture the list is
      // empty.
      const url = thumbnail && urlOf(cloud, thumbnail);
      return url ? [{ xsmall: url, small: url, medium: url, large: url, orig: url }] : [];
    },
    tags: ({ category, intensity }: PartnerVideo) => ({ category: [category], intensity: [intensity] }),
  },
  EducationContent: {
    ...translatedFields('title', 'description'),
    // Content without codes gives an empty list, and codes that the ontology doesn't know are
    // dropped.
    code: ({ codes = [] }: EducationContent) => concepts.filter(({ code }) => codes.includes(code)),
    url: ({ url }: EducationContent, _: unknown, { cloud }: Context) => urlOf(cloud, url),
    thumbnail: ({ thumbnail }: EducationContent, _: unknown, { cloud }: Context) => urlOf(cloud, thumbnail),
  },
  Coding: { id: ({ id, code }: { id?: string; code?: string }) => id ?? code, educationContent: contentOf },
  RelationshipEntry: { educationContent: contentOf },
};
