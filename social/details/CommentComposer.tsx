import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { circleUserType, useDisabledCircleSettingAlert } from '@/circles';
import { AppColors } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { postImageDimensions } from '../attachments/postImageSize';
import { ContentComposer } from '../composer/ContentComposer';
import { useUnsentDraft } from '../composer/unsentDrafts';
import type { ComposedContent } from '../composer/useDraft';
import { useLinkCheck } from '../composer/useLinkCheck';
import type { ThreadCircle } from '../queries/threadTypes';
import { handleSocialError } from '../sending/handleSocialError';
import { useCreateCommentOrReply } from '../sending/useCreateCommentOrReply';
import { commentRights } from './commentRights';

export type CommentComposerHandle = {
  /** Focuses the text field. Its text will be sent as a reply to this post or comment. */
  replyTo: (parentId: string) => void;
};

type Props = {
  postId: string;
  isComment: boolean;
  circle: ThreadCircle;
  disabled: boolean;
  ref: Ref<CommentComposerHandle>;
};

export function CommentComposer({ postId, isComment, circle, disabled, ref }: Props) {
  const input = useRef<TextInput>(null);
  const { unsent, keepUnsent, takeUnsent } = useUnsentDraft(`comment ${postId}`);
  const replyTarget = useRef(unsent?.parentId ?? postId);
  const { createCommentOrReply, ready } = useCreateCommentOrReply();
  const showDisabledSetting = useDisabledCircleSettingAlert();
  const checkLinks = useLinkCheck();
  const { includeImages = false, includeLinks = false } = commentRights(circle);

  useImperativeHandle(ref, () => ({
    replyTo(parentId) {
      replyTarget.current = parentId;
      input.current?.focus();
    },
  }));

  function send(parentId: string, content: ComposedContent) {
    const { message, attachment } = content;
    void Analytics.track(Events.circle.social.postToFeed, {
      circleName: circle.name,
      userType: circleUserType({ circle }),
      type: !isComment && parentId === postId ? 'comment' : 'reply',
      hasText: message !== '',
      attachmentType: attachment?.type,
      hasAttachment: attachment !== undefined,
    });
    return createCommentOrReply({ ...content, parentId, circle }).catch((failure: unknown) => {
      handleSocialError(failure);
      return false;
    });
  }

  async function submit(content: ComposedContent) {
    const parentId = replyTarget.current;
    const isStored = checkLinks(content.message, includeLinks) && (await send(parentId, content));
    if (!isStored) keepUnsent({ ...content, parentId });
    return isStored;
  }

  return (
    <ContentComposer
      ref={input}
      unsent={unsent}
      disabled={disabled || !ready}
      imageDimensions={postImageDimensions}
      showMaxCharacters
      mediaPickerIconColor={includeImages ? undefined : AppColors.disabled}
      onMediaPickerButtonPress={includeImages ? undefined : () => showDisabledSetting()}
      onSubmit={submit}
      onBlur={() => {
        replyTarget.current = postId;
      }}
      onRestore={() => {
        replyTarget.current = takeUnsent()?.parentId ?? postId;
      }}
    />
  );
}
