import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { circleUserType, useDisabledCircleSettingAlert } from '@/circles';
import { AppColors } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { postImageDimensions } from '../attachments/postImageSize';
import { ContentComposer } from '../composer/ContentComposer';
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
  const [parentId, setParentId] = useState(postId);
  const { createCommentOrReply, ready } = useCreateCommentOrReply();
  const showDisabledSetting = useDisabledCircleSettingAlert();
  const checkLinks = useLinkCheck();
  const { includeImages = false, includeLinks = false } = commentRights(circle);

  useImperativeHandle(ref, () => ({
    replyTo(id) {
      setParentId(id);
      input.current?.focus();
    },
  }));

  function send(content: ComposedContent) {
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

  return (
    <ContentComposer
      ref={input}
      place={`comments of ${postId}`}
      targetId={parentId}
      disabled={disabled || !ready}
      imageDimensions={postImageDimensions}
      showMaxCharacters
      mediaPickerIconColor={includeImages ? undefined : AppColors.disabled}
      onMediaPickerButtonPress={includeImages ? undefined : () => showDisabledSetting()}
      onSubmit={(content) => checkLinks(content.message, includeLinks) && send(content)}
      onBlur={() => setParentId(postId)}
      onRestore={(id = postId) => setParentId(id)}
    />
  );
}
