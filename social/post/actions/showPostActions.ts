/*
 * Lets the user edit, delete or report a post through a native picker. showPostActions builds the
 * options for the signed-in user, waits for a choice and runs the chosen action with the same
 * context. Edits and deletions hand their mutation as a callback to editPost and deletePost, while
 * a report is sent only after a further alert. Rejections of the picker or of an awaited action go
 * to errorClient; a failed report goes to the context's onError.
 */
import type { ApolloClient } from '@apollo/client';
import type { SocialRouter } from '@/circles';
import { confirmDestructive } from '@/common/helpers';
import { Analytics, Events } from '@/core/analytics';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { Priority } from '@/graphql/schemaTypes.generated';
import { nativeDialogs, showAlert } from '@/platform/views/dialogs';
import { editableAttachment } from '../../attachments/editableAttachment';
import {
  DeletePostDocument,
  type PostActions_ActivePostFragment,
  ReportInappropriateContentDocument,
  UpdatePostMessageDocument,
} from '../../queries/posts.generated';
import type { PostType } from '../../queries/postTypes';
import { deletePost, editPost } from '../../sending/changePost';

export type ActionsTarget = {
  post: PostActions_ActivePostFragment;
  postType: PostType | 'private';
  /** A private message has none. */
  circleId?: string;
};

/**
 * These functions run outside React and can't call hooks, so the caller has to pass in the client,
 * the router and the error handler.
 */
interface Context extends ActionsTarget {
  client: ApolloClient;
  socialRouter: SocialRouter;
  onError: (error: unknown) => void;
}

/**
 * Every type other than 'op' and 'comment' gets the reply wording, private messages included.
 */
function ownerLabels(postType: Context['postType']) {
  if (postType === 'op')
    return {
      edit: t('edit-post-option', { defaultValue: 'Edit Post' }),
      delete: t('delete-post-option', { defaultValue: 'Delete Post' }),
    };
  if (postType === 'comment')
    return {
      edit: t('edit-comment-option', { defaultValue: 'Edit Comment' }),
      delete: t('delete-comment-option', { defaultValue: 'Delete Comment' }),
    };
  return {
    edit: t('edit-reply-option', { defaultValue: 'Edit Reply' }),
    delete: t('delete-reply-option', { defaultValue: 'Delete Reply' }),
  };
}

const cancel = () => t('cancel-destructive-action-button', { defaultValue: 'Cancel' });

/** Only the author may edit and delete. Everybody else, including a circle's admins, may report. */
function optionsFor({ post, postType }: Context): { label: string; action: (context: Context) => unknown }[] {
  // A missing author is tested on its own, so that an absent author id can't equal an absent
  // signed-in id and pass for ownership. Such a post can only be reported.
  if (!post.author || post.author.userId !== getAuthUserId()) {
    const label = t('report-inappropriate-content-option', { defaultValue: 'Report Inappropriate Content' });
    return [{ label, action: offerToReport }];
  }
  const labels = ownerLabels(postType);
  const deletion = { label: labels.delete, action: confirmAndDelete };
  // The author's own post can always be deleted, but one marked systemGenerated has no edit
  // option.
  return post.systemGenerated ? [deletion] : [{ label: labels.edit, action: edit }, deletion];
}

/** Never rejects. A failed deletion needs no alert, because the post reappears. */
export async function showPostActions(context: Context) {
  try {
    const { selectedItem } = await nativeDialogs.showPicker(undefined, undefined, { items: optionsFor(context) });
    // Without a selected item nothing runs. The await is needed for the catch below to see a
    // rejection of the action; without it the promise would go unhandled.
    await selectedItem?.action(context);
  } catch (failure) {
    errorClient.notify(failure);
  }
}

function edit({ post, circleId, client, socialRouter }: Context) {
  if (!circleId) return;
  void Analytics.track(Events.circle.social.editPost);
  const { id } = post;
  socialRouter.routeToCreatePost({
    circleId,
    post: { id, message: post.message ?? '', attachment: editableAttachment(post) },
    priority: post.priority ?? Priority.STANDARD,
    showImagePickerButton: false,
    showFilePickerButton: false,
    submitButtonTitle: t('done-action-button', { defaultValue: 'Done' }),
    // Runs later, when the routed screen submits, with the new text. The same message goes to
    // editPost and into the mutation, so both work with identical text.
    onSubmit: (message) =>
      editPost(client, id, message, () =>
        client.mutate({ mutation: UpdatePostMessageDocument, variables: { input: { id, newMessage: message } } }),
      ),
  });
}

async function confirmAndDelete({ post: { id }, client }: Context) {
  const isConfirmed = await confirmDestructive(
    t('delete-alert-title', { defaultValue: 'Are you sure?' }),
    t('delete-alert-message', { defaultValue: 'This action can not be undone.' }),
    t('delete-destructive-action-button', { defaultValue: 'Delete' }),
  );
  // Declining ends here, before anything is tracked, changed or sent.
  if (!isConfirmed) return;
  void Analytics.track(Events.circle.social.deletePost);
  // Stands in for the server's answer until it arrives, so deletedAt comes from the device's clock
  // for that time. Apollo drops an optimistic response once the mutation has succeeded or failed.
  // The const assertion keeps __typename a literal type.
  const post = { __typename: 'DeletedPost', id, deletedAt: new Date().toISOString() } as const;
  await deletePost(client, id, () =>
    client.mutate({
      mutation: DeletePostDocument,
      variables: { input: { id } },
      optimisticResponse: { deletePost: { __typename: 'DeletePostPayload', post } },
    }),
  );
}

async function report({ post, client }: Context) {
  void Analytics.track(Events.circle.social.reportInappropriateContent);
  const { data } = await client.mutate({
    mutation: ReportInappropriateContentDocument,
    variables: { input: { postId: post.id } },
  });
  // Only an explicit false counts as a refusal; a null or missing result passes. The error thrown
  // here reaches the user's side through the catch in offerToReport.
  if (data?.reportInappropriatePost === false)
    throw new Error(t('Your report could not be sent. Please try again later.'));
}

function offerToReport(context: Context) {
  showAlert(
    t('report-content-alert-title', { defaultValue: 'Thanks for letting us know.' }),
    t('report-content-alert-message', {
      defaultValue: 'If we find this content violates our rules, we will take action on it.',
    }),
    [
      { text: cancel(), style: 'cancel' },
      {
        text: t('report-content-button', { defaultValue: 'Report content' }),
        // showPostActions doesn't wait for the alert's buttons, so its try block is over by the
        // time of this press. The rejection has to be caught here.
        onPress: () => report(context).catch(context.onError),
      },
      {
        text: t('review-rules-button', { defaultValue: 'Review rules' }),
        onPress: () => context.socialRouter.routeToURL(settings.urls.contentGuidelines),
      },
    ],
  );
}
