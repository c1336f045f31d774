/*
 * Connects the shared content composer to one thread: it decides what a text replies to, applies
 * the circle's rights and sends. The target is the parent that was tapped, or else `postId`. A tap
 * sets it through the handle, `onBlur` clears it, and an unsent text that returns can set it
 * again. On submit the links are checked first; only then is the event tracked and the comment
 * created.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { circleUserType, useDisabledCircleSettingAlert } from '@/circles';
import { t } from '@/common/social-ui/texts';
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
  /** The post or comment that the user has tapped to reply to before this was open. */
  initialParentId?: string;
  ref: Ref<CommentComposerHandle>;
};

export function CommentComposer({ postId, isComment, circle, disabled, initialParentId, ref }: Props) {
  const input = useRef<TextInput>(null);
  // Undefined until the user taps what to reply to, or an unsent text returns that has its own parent.
  const [chosenParentId, setChosenParentId] = useState(initialParentId);
  const parentId = chosenParentId ?? postId;
  // On the screen of a comment `postId` is that comment, so a text is a reply there even if
  // nothing was tapped.
  const isReply = isComment || parentId !== postId;
  const { createCommentOrReply, ready } = useCreateCommentOrReply();
  const showDisabledSetting = useDisabledCircleSettingAlert();
  const checkLinks = useLinkCheck();
  // A right that isn't given counts as denied, so both default to `false`.
  const { includeImages = false, includeLinks = false } = commentRights(circle);

  useImperativeHandle(ref, () => ({
    replyTo(id) {
      setChosenParentId(id);
      input.current?.focus();
    },
  }));

  function send(content: ComposedContent) {
    const { message, attachment } = content;
    // Tracked before the request, so an attempt that fails is counted too.
    void Analytics.track(Events.circle.social.postToFeed, {
      circleName: circle.name,
      userType: circleUserType({ circle }),
      type: isReply ? 'reply' : 'comment',
      hasText: message !== '',
      attachmentType: attachment?.type,
      hasAttachment: attachment !== undefined,
    });
    // A failure is reported here and resolves to `false`, the same value that a refused link gives
    // to `onSubmit`.
    return createCommentOrReply({ ...content, parentId, circle }).catch((failure: unknown) => {
      handleSocialError(failure);
      return false;
    });
  }

  return (
    <ContentComposer
      ref={input}
      place={`comments of ${postId}`}
      parentId={parentId}
      textInputPlaceholder={isReply ? t('addAReplyId', { defaultValue: 'Add a reply' }) : undefined}
      disabled={disabled || !ready}
      imageDimensions={postImageDimensions}
      showMaxCharacters
      mediaPickerIconColor={includeImages ? undefined : AppColors.disabled}
      onMediaPickerButtonPress={includeImages ? undefined : () => showDisabledSetting()}
      onSubmit={(content) => checkLinks(content.message, includeLinks) && send(content)}
      onBlur={() => setChosenParentId(undefined)}
      onRestore={(unsent) => {
        // If nothing was tapped, the unsent text is accepted and brings its own parent along. If
        // `post-shoes-1` was tapped, a text for `post-shoes-4` is turned down, or it would be sent
        // to the wrong comment.
        const isForSameParent = !chosenParentId || chosenParentId === unsent.parentId;
        if (isForSameParent) setChosenParentId(unsent.parentId);
        return isForSameParent;
      }}
    />
  );
}
