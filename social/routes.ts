import type { Priority } from '@/graphql/schemaTypes.generated';
import type { PickedAttachment, SubmittedAttachment } from './attachments/pickedAttachment';

export const postDetailsRouteName = 'social/PostDetails';
export type PostDetailsParams = {
  postId: string;
  /** The comment or reply to scroll to. */
  focusCommentWithId?: string;
  beginReply?: boolean;
  comesFromCircleDetails?: boolean;
  /** Whether the post is itself a comment on another one. */
  isComment?: boolean;
};
export const postDetailsRoute = (params: PostDetailsParams) => [postDetailsRouteName, params] as const;

export const createPostRouteName = 'social/CreatePost';
export type CreatePostParams = {
  circleId: string;
  /**
   * If it rejects, the screen shows the failure, and the unsent text when it opens again. `isRetry` tells that the user
   * sends that text unchanged.
   */
  onSubmit: (message: string, attachment?: SubmittedAttachment, isRetry?: boolean) => unknown;
  priority?: Priority;
  /** The post to edit. */
  post?: { id: string; message: string; attachment?: PickedAttachment };
  showImagePickerButton?: boolean;
  showFilePickerButton?: boolean;
  submitButtonTitle?: string;
  /** Shown in bold above the text, and sent as the post's first line. */
  prepopulatedMessage?: string;
  /** Set by the screen itself, so that its header knows whether there are unsent changes. */
  isDirty?: boolean;
};
export const createPostRoute = (params: CreatePostParams) => [createPostRouteName, params] as const;

export const privateMessageRouteName = 'social/PrivateMessage';
export type PrivateMessageParams = { userId: string; userIsBlocked?: boolean; userIsBlocking?: boolean };
export const privateMessageRoute = (params: PrivateMessageParams) => [privateMessageRouteName, params] as const;

export const documentViewRouteName = 'social/DocumentView';
export type DocumentViewParams = { documentURL: string; fileName: string };
export const documentViewRoute = (params: DocumentViewParams) => [documentViewRouteName, params] as const;

type SocialRoutes = {
  [postDetailsRouteName]: PostDetailsParams;
  [createPostRouteName]: CreatePostParams;
  [privateMessageRouteName]: PrivateMessageParams;
  [documentViewRouteName]: DocumentViewParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SocialRoutes {}
  }
}
