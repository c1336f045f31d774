/*
 * Plays a video in the browser's own `video` element. Source and poster get their URLs from
 * `usePictureUrl`, so a source with headers is downloaded completely first, and until then the
 * element has no `src`. Effects pass `paused` on to the element, and its events report loading,
 * progress, the end and errors through the props.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { usePictureUrl } from './picture.web';
import type { VideoProps } from './video';

const fits = { none: 'contain', contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

export function Video({
  ref,
  source,
  poster = {},
  paused,
  muted,
  controls,
  resizeMode = 'none',
  style,
  ...events
}: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  const url = usePictureUrl(source, events.onError);
  // Without a poster, the empty source gives no URL. A poster that can't be fetched isn't reported
  // as an error of the video.
  const still = usePictureUrl(poster);

  useImperativeHandle(ref, () => ({
    seek(time) {
      if (element.current) element.current.currentTime = time;
    },
  }));

  // The element itself serves as the event, because it has both `duration` and `currentTime`.
  const load = useEffectEvent(() => element.current && events.onLoad?.(element.current));
  useEffect(() => {
    // The metadata may have loaded before the element was mounted, in which case that event was missed.
    if (element.current && element.current.readyState >= HTMLMediaElement.HAVE_METADATA) load();
  }, []);

  const refuse = useEffectEvent((error: unknown) => {
    // `play()` also rejects when the video is paused before its first frame. That isn't a blocked autoplay.
    if (error instanceof DOMException && error.name === 'NotAllowedError') events.onRefused?.();
  });
  // `url` is a dependency because a fetched source gets its URL only after mounting. If `paused`
  // is false from the start, that change alone starts playback.
  useEffect(() => {
    if (!url) return;
    if (paused) element.current?.pause();
    else element.current?.play().catch(refuse);
  }, [paused, url]);

  return (
    <View style={style}>
      <video
        ref={element}
        src={url}
        poster={still}
        muted={muted}
        controls={controls}
        playsInline
        preload="auto"
        onLoadedMetadata={({ currentTarget }) => events.onLoad?.(currentTarget)}
        onTimeUpdate={({ currentTarget }) => events.onProgress?.(currentTarget)}
        onEnded={events.onEnd}
        onError={events.onError}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fits[resizeMode] }}
      />
    </View>
  );
}
