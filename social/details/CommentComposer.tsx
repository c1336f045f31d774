import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { circleUserType, useDisabledCircleSettingAlert } from '@/circles';
import { AppColors } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { postImageDimensions } from '../attachments/postImageSize';
import { ContentComposer } from '../composer/ContentComposer';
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
  const replyTarget = useRef(postId);
  const failedTarget = useRef(postId);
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

  function send(parentId: string, message: string, attachment?: PickedAttachment) {
    void Analytics.track(Events.circle.social.postToFeed, {
      circleName: circle.name,
      userType: circleUserType({ circle }),
      type: !isComment && parentId === postId ? 'comment' : 'reply',
      hasText: message !== '',
      attachmentType: attachment?.type,
      hasAttachment: attachment !== undefined,
    });
    return createCommentOrReply({ parentId, message, attachment, circle }).catch((failure: unknown) => {
      handleSocialError(failure);
      return false;
    });
  }

  async function submit({ message, attachment }: { message: string; attachment?: PickedAttachment }) {
    const parentId = replyTarget.current;
    const isStored = checkLinks(message, includeLinks) && (await send(parentId, message, attachment));
    if (!isStored) failedTarget.current = parentId;
    return isStored;
  }

  return (
    <ContentComposer
      ref={input}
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
        replyTarget.current = failedTarget.current;
      }}
    />
  );
}
