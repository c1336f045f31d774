/*
 * Replaces the video player in tests: it plays nothing, but records seeks and publishes its props
 * in one shared object.
 */
import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { VideoProps } from './video';

/** The most recently rendered video: its seeks, and its props, whose callbacks tests can call. */
export const shownVideo: {
  props?: Omit<VideoProps, 'ref'>;
  sought: number[];
} = { sought: [] };

export function Video({ ref, ...props }: VideoProps) {
  useImperativeHandle(ref, () => ({ seek: (time) => void shownVideo.sought.push(time) }));
  const keep = useEffectEvent(() => {
    shownVideo.props = props;
  });
  // Without a dependency list this runs after every render, so tests call the callbacks of the
  // latest one.
  useEffect(() => keep());
  useEffect(() => {
    shownVideo.sought = [];
  }, []);
  return <View testID="video" style={props.style} />;
}

resetBeforeTest(() => {
  shownVideo.props = undefined;
});
