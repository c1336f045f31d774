/*
 * Shows a post's image or video and tracks presses on it. An image opens in the full-screen
 * viewer. A video goes to its own component, which keeps the thumbnail state and gives the parent
 * a handle through videoRef.
 */
import { type Ref, useImperativeHandle } from 'react';
import { useSocialRouter } from '@/circles';
import { type Attachment, AttachmentType, type AttachmentV2, isAttachment, PostAttachments } from '@/common/social-ui';
import { Analytics, Events } from '@/core/analytics';
import { authSource } from '../authSource';
import { authorOf, type Post } from './postTypes';
import { useThumbnailControls } from './useThumbnailControls';

/**
 * Filled in only while a video is mounted. For an image the ref stays empty, so callers must allow
 * for null.
 */
export type VideoHandle = { stop(): void };

type Props = {
  post: Post;
  media: Attachment | AttachmentV2;
  videoRef: Ref<VideoHandle>;
};

export function PostMedia({ post, media, videoRef }: Props) {
  const { routeToZoomableFullscreenImage } = useSocialRouter();
  // An Attachment has no type to test and is itself the image URL, so it has to be ruled out
  // before media.type is read.
  if (!isAttachment(media) && media.type === AttachmentType.VIDEO) return <PostVideo {...{ post, media, videoRef }} />;

  function openImage() {
    void Analytics.track(Events.circle.social.imagePress);
    routeToZoomableFullscreenImage({
      imageUrl: isAttachment(media) ? media : media.url,
      authorName: authorOf(post)?.profile?.displayName ?? '',
    });
  }
  return <PostAttachments attachments={[media]} authSource={authSource} openAttachment={openImage} />;
}

/** Its own component, so that only posts with a video render again when the screen's focus or the tab changes. */
function PostVideo({ post, media, videoRef }: Props) {
  const [showThumbnail, setShowThumbnail] = useThumbnailControls(post);
  // Stopping means showing the thumbnail again. There is no dependency list, so the handle is
  // rebuilt after each render and uses the current setter.
  useImperativeHandle(videoRef, () => ({ stop: () => setShowThumbnail(true) }));
  return (
    <PostAttachments
      attachments={[media]}
      authSource={authSource}
      openAttachment={() => void Analytics.track(Events.circle.social.videoPress)}
      videoThumbnail={{ showThumbnail, onThumbnailPressed: setShowThumbnail }}
    />
  );
}
