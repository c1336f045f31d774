/*
 * Provides one video with every field filled in, for showing the partner video components without
 * a server. Callers that need gaps spread it and override fields.
 */
import { APIConfig } from '@/core/config';
import type { LesMillsVideoFragment } from '../partnerVideos.generated';

const picture = `${APIConfig.videoBaseURL}/walk.jpg`;
/**
 * Both manifest fields below point to this one file, so `playbackSource` finds a uri on Android
 * and elsewhere alike.
 */
const file = `${APIConfig.videoBaseURL}/walk.mp4`;

/** For `/kit` and `/screens`. */
export const sampleVideo: LesMillsVideoFragment = {
  __typename: 'ActiveVideo',
  id: 'sample',
  title: 'Brisk walk',
  description: 'Raise your pulse at a pace at which you can still talk. All you need is a pair of comfortable shoes.',
  duration: 1800,
  manifests: { __typename: 'VideoManifests', mpdUrl: file, m3u8Url: file },
  thumbnails: [
    { __typename: 'VideoThumbnail', xsmall: picture, small: picture, medium: picture, large: picture, orig: picture },
  ],
  tags: { __typename: 'VideoTags', intensity: ['Med-High'], category: ['Cardio'] },
};
