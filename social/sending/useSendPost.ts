import { errors, presentCustomKWError } from '@/core/errors';
import { getAuthUserId } from '@/core/store';
import { entryCreator } from '@/graphql/writes';
import type { SubmittedAttachment } from '../attachments/pickedAttachment';
import type { UploadParent } from '../attachments/uploadFile';
import { type CreatedAttachments, useCreateAttachment } from '../attachments/useCreateAttachment';

export type PostDraft = {
  message: string;
  attachment?: SubmittedAttachment;
  /** Whether the user sends exactly what could not be sent before. */
  isRetry?: boolean;
};

type StoredPost = {
  id: string;
  message?: string | null;
  author?: { userId: string } | null;
  attachmentsV2?: { edges: readonly { node: { externalId: string | null } }[] } | null;
};

/** How a circle's post, a comment and a private message differ. */
type Kind<Author> = {
  /** The circle, post or conversation that the post is for. */
  parent: UploadParent;
  /** The posts that are already cached there. Undefined if they haven't loaded. */
  known: readonly PostEdge[] | undefined;
  /** Loads the newest posts there into the cache. */
  reload: () => Promise<readonly (PostEdge & { node: StoredPost })[] | undefined>;
  /** The signed-in user's record, which the optimistic post shows. */
  loadAuthor: () => Promise<Author>;
  create: (content: NewContent<Author>) => Promise<StoredPost | null | undefined>;
};

type NewContent<Author> = {
  author: Author;
  createdAt: string;
  /** For the mutation, and for its optimistic response. */
  attachments: {
    input: Pick<CreatedAttachments, 'attachments' | 'attachmentsV2'>;
    optimistic: {
      attachments: CreatedAttachments['optimisticAttachments'];
      attachmentsV2: CreatedAttachments['optimisticAttachmentsV2'];
    };
  };
};
type PostEdge = { node: { id: string; createdAt: string | null } };

const timeOf = ({ node }: PostEdge) => Date.parse(node.createdAt ?? '') || 0;

const createPost = entryCreator<StoredPost>();

const filesOf = (ids: (string | null | undefined)[]) => ids.join();

/**
 * Returns a function that uploads the attachment and sends the post. It resolves with true if the post was stored, and
 * with false if the user is banned, after telling them so. Any other failure rejects.
 */
export function useSendPost() {
  const createAttachment = useCreateAttachment();

  return async <Author>({ message, attachment, isRetry }: PostDraft, kind: Kind<Author>) => {
    const { parent, reload, loadAuthor, create } = kind;
    const userId = getAuthUserId();
    let { known } = kind;
    let files: string | undefined;

    async function send() {
      const author = await loadAuthor();
      const { attachments, attachmentsV2, optimisticAttachments, optimisticAttachmentsV2 } = await createAttachment({
        ...attachment,
        ...parent,
        attachmentSource: attachment?.url,
      });
      files = filesOf(attachmentsV2.map(({ externalId }) => externalId));
      // A device whose clock is slow must not show the new post below older ones.
      const createdAt = new Date(Math.max(Date.now(), ...(known?.slice(0, 1) ?? []).map(timeOf))).toISOString();
      const post = await create({
        author,
        createdAt,
        attachments: {
          input: { attachments, attachmentsV2 },
          optimistic: { attachments: optimisticAttachments, attachmentsV2: optimisticAttachmentsV2 },
        },
      });
      if (!post) throw new Error('The server has stored no post');
      return post;
    }

    try {
      await createPost({
        draft: { message, attachment, parent },
        isRetry,
        known: known?.map(({ node }) => node),
        async reload() {
          const edges = (await reload()) ?? [];
          const posts = edges.map(({ node }) => node);
          // The reloaded page can reach further back than the known posts did.
          const firstKnown = posts.findIndex(({ id }) => known?.some(({ node }) => node.id === id));
          known ??= edges;
          return firstKnown < 0 ? posts : posts.slice(0, firstKnown);
        },
        isSame: (post) =>
          post.author?.userId === userId &&
          (post.message ?? '') === message &&
          filesOf(post.attachmentsV2?.edges.map(({ node }) => node.externalId) ?? []) === files,
        send,
      });
      return true;
    } catch (failure) {
      if (!(failure instanceof Error && failure.message.includes('User Banned'))) throw failure;
      void presentCustomKWError(errors.USER_BANNED());
      return false;
    }
  };
}

/**
 * Adds a post to a list that is sorted from new to old, unless a reload has brought it already. The responses of two
 * quick messages can arrive in either order.
 */
export function withPost<Edge extends PostEdge>(edges: readonly Edge[], post: Edge): Edge[] {
  if (edges.some(({ node }) => node.id === post.node.id)) return [...edges];
  const older = edges.findIndex((edge) => timeOf(edge) <= timeOf(post));
  const place = older < 0 ? edges.length : older;
  return [...edges.slice(0, place), post, ...edges.slice(place)];
}
