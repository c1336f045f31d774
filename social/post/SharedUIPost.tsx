/*
 * Renders a post, comment or reply with its author, attachments, text, actions and footer. The
 * post's attachments are split into sessions, media and a document, and its status decides whether
 * it can be pressed, which footer it gets and whether its status is polled. Presses on the surface
 * call the caller's handler and stop a playing video, while a long press offers to copy the text.
 * The parts that belong to the circle are collected in one object and passed to the footer hook.
 */
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, PostBody, PostFooter, SocialBanner, spacing } from '@/common/social-ui';
import { AppColors } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { PostStatus } from '@/graphql/schemaTypes.generated';
import { Pressable } from '@/platform/views/touchable';
import { splitAttachments } from '../attachments/postAttachments';
import { authSource } from '../authSource';
import { type InCircle, isAnnouncement, type Post, type PostType } from '../queries/postTypes';
import { PostActions } from './actions/PostActions';
import { useCopyOverlay } from './actions/postOverlay';
import { PostAuthorAvatar } from './author/PostAuthorAvatar';
import { PostAuthorHeader } from './author/PostAuthorHeader';
import { PostDocument, UnavailableAttachment } from './body/PostDocument';
import { PostMedia, type VideoHandle } from './body/PostMedia';
import { PostSessionAttachments } from './body/PostSessionAttachments';
import { PostText } from './body/PostText';
import { PostProcessingFooter } from './footer/PostProcessingFooter';
import { PostStatusPoll, useProcessingOutcome } from './footer/postStatus';
import { usePostFooter } from './footer/usePostFooter';
import { PostLayout } from './PostLayout';
import { PostPlaceholder } from './PostPlaceholder';
import { useHighlight } from './useHighlight';

/**
 * Beyond the circle's props, only the post is required. With no postType it is shown as an
 * original post.
 */
interface Props extends InCircle {
  post: Post;
  postType?: PostType;
  onPress?: () => void;
  /** Without it there is no comment button. */
  onPressReply?: () => void;
  /** Adds the line that ends a thread. */
  isPostBottomBoundary?: boolean;
  /**
   * Drives the animated background colour of the whole post.
   */
  shouldHighlight?: boolean;
  /** Omits the announcement banner. */
  isAtAnnouncementTab?: boolean;
  /** How often to ask for the post's status while the server is processing it, in milliseconds. */
  pollInterval?: number;
}

const { gradientOrangeMedium, gradientOrangeLight } = AppColors.announcement;

/**
 * The rest parameter gathers the circle props, so a new prop added to Props but not destructured
 * here would also end up in inCircle and reach usePostFooter.
 */
function PostView({
  post,
  postType = 'op',
  onPress,
  onPressReply,
  isPostBottomBoundary,
  shouldHighlight = false,
  isAtAnnouncementTab,
  pollInterval = 5000,
  ...inCircle
}: Props) {
  const { circleId, circle, isReadOnly } = inCircle;
  const isOriginalPost = postType === 'op';
  const hasFailed = post.status === PostStatus.ERROR;
  // Covers the post's surface only. The buttons inside have their own handlers and are not
  // switched off by this.
  const isPressable = !isReadOnly && !hasFailed;
  const { events, media, document } = splitAttachments(post);
  const { documentAttachment } = useFeatures(Feature.documentAttachment);
  // All three conditions must hold. With the feature off, a processing document shows the ordinary
  // footer, and the body shows the notice for an unavailable attachment instead.
  const isScanning = document && documentAttachment && post.status === PostStatus.PROCESSING;
  // The polling component is mounted only while this is true, so polling ends by unmounting it.
  const shouldPoll = useProcessingOutcome(post);
  const { handlers, sheet } = usePostFooter(post, onPressReply, inCircle);
  const backgroundColor = useHighlight(shouldHighlight);
  // Set by PostMedia when the post has a video, and null otherwise.
  const video = useRef<VideoHandle>(null);
  const text = useRef<View>(null);
  const offerToCopy = useCopyOverlay(post, text);

  // Works without onPress too: a tap then just brings back the video's thumbnail. Without a video,
  // the second step does nothing.
  function press() {
    onPress?.();
    video.current?.stop();
  }

  // collapsable={false} keeps Android from flattening this wrapper away, which would leave the
  // text ref without a native view for the copy overlay. The top padding under media applies only
  // to original posts. Comments have the same bubble padding with or without media.
  const body = (
    <PostBody isOriginalPost={isOriginalPost}>
      <PostSessionAttachments attachments={events} />
      {media && <PostMedia post={post} media={media} videoRef={video} />}
      <View ref={text} collapsable={false} style={isOriginalPost ? media && styles.underMedia : styles.bubbleText}>
        <PostText post={post} postType={postType} circle={circle} />
      </View>
      {document && (documentAttachment ? <PostDocument document={document} /> : <UnavailableAttachment />)}
    </PostBody>
  );

  // The highlight colour is animated, so the outer view must be an Animated.View. The pressed
  // colour appears only if the post is pressable and has an onPress. A post without onPress gets
  // the inert cursor but still reacts to a long press. A failed post gets the grey background and
  // the inert cursor. Its test id starts with post-disabled, as in post-disabled42 for id 42.
  return (
    <Animated.View style={[styles.post, { backgroundColor }, isPostBottomBoundary && styles.boundary]}>
      {/*
          Not accessible, or screen readers couldn't reach the buttons inside. They can open the post with its comment
          button.
      */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID={`${hasFailed ? 'post-disabled' : 'post-ready'}${post.id}`}
        onPress={isPressable ? press : undefined}
        onLongPress={isPressable ? offerToCopy : undefined}
        style={({ pressed }) => [
          hasFailed && styles.failed,
          isPressable && onPress ? pressed && styles.pressed : styles.inert,
        ]}
      >
        {isOriginalPost && isAnnouncement(post) && !isAtAnnouncementTab && (
          <SocialBanner
            text={t('circle-announcement', { defaultValue: 'Circle Announcement' })}
            gradientColors={[gradientOrangeMedium, gradientOrangeLight]}
          />
        )}
        <PostLayout
          postType={postType}
          avatar={<PostAuthorAvatar post={post} size={isOriginalPost ? 48 : 32} />}
          header={<PostAuthorHeader post={post} circle={circle} />}
          actions={
            post.__typename === 'ActivePost' && <PostActions post={post} postType={postType} circleId={circleId} />
          }
          body={body}
          footer={
            isScanning ? (
              <PostProcessingFooter post={post} />
            ) : (
              <PostFooter {...handlers} post={post} isOriginalPost={isOriginalPost} authSource={authSource} />
            )
          }
        />
      </Pressable>
      {/* Outside the pressable, because React bubbles the presses in a modal up to its parents. */}
      {sheet}
      {shouldPoll && <PostStatusPoll id={post.id} pollInterval={pollInterval} />}
    </Animated.View>
  );
}

/** A post, comment or reply, wherever one is shown. */
export const SharedUIPost = Object.assign(PostView, { Loading: PostPlaceholder });

/**
 * The failed and pressed backgrounds belong to the inner pressable, so they cover the animated
 * highlight on the outer view.
 */
const styles = StyleSheet.create({
  // Stacked diacritics in a text or a name would otherwise paint over other people's posts.
  post: { overflow: 'hidden' },
  boundary: { borderBottomWidth: 1, borderBottomColor: colors.highlight },
  failed: { backgroundColor: AppColors.backgroundLightGray },
  pressed: { backgroundColor: colors.highlight },
  inert: { cursor: 'auto' },
  underMedia: { paddingTop: spacing._2 },
  bubbleText: { paddingHorizontal: spacing._3, paddingVertical: spacing._2 },
});
