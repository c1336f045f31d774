/*
 * Shows a post's image or video. An image opens full screen when pressed, while a video plays in
 * place and swaps between thumbnail and player. The parent can end playback through videoRef, and
 * playback also ends when the screen loses focus, the tab changes or another post is passed in.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { useIsMyTabActive, useSocialRouter } from '@/circles';
import { type Attachment, AttachmentType, type AttachmentV2, isAttachment, PostAttachments } from '@/common/social-ui';
import { Analytics, Events } from '@/core/analytics';
import { authSource } from '../../authSource';
import { authorOf, type Post } from '../../queries/postTypes';

export type VideoHandle = { stop(): void };

type Props = {
  post: Post;
  media: Attachment | AttachmentV2;
  videoRef: Ref<VideoHandle>;
};

export function PostMedia({ post, media, videoRef }: Props) {
  const { routeToZoomableFullscreenImage } = useSocialRouter();
  // An attachment that passes isAttachment is handled as an image whose value is itself the URL,
  // so only the other kind has a type to test.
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

/** Its own component, so that only posts with a video re-render when the screen's focus or the tab changes. */
function PostVideo({ post, media, videoRef }: Props) {
  const [showThumbnail, setShowThumbnail] = useThumbnailControls(post);
  // Showing the thumbnail is what stops the video. Only a video fills the ref, so a parent must
  // expect it to be empty for images.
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

/** Whether a video shows its thumbnail instead of playing. Playback ends when the post changes or leaves the view. */
function useThumbnailControls(post: object) {
  const isFocused = useIsFocused();
  const isTabActive = useIsMyTabActive();
  // Holds the post being played instead of a flag. If post A is playing and the component is given
  // B, the comparison fails at once and B starts with its thumbnail.
  const [playing, setPlaying] = useState<object>();
  const isPlaying = playing === post && isFocused && isTabActive;
  // Clearing during render makes React render again straight away, and the condition is then
  // false, so it can't loop. Without it, a video would resume by itself when focus returned.
  if (playing && !isPlaying) setPlaying(undefined);
  const setShowThumbnail = (show: boolean) => setPlaying(show ? undefined : post);
  return [!isPlaying, setShowThumbnail] as const;
}
