/*
 * Shows the video card with full data, with sparse data and while loading.
 */
import { LesMillsVideoCard, LoadingLesMillsVideoCard } from './LesMillsVideoCard';
import { sampleVideo } from './sampleVideo';

/**
 * The 3900 seconds reach the hour format, so the second card shows 01:05:00 instead of minutes and
 * seconds.
 */
export default {
  complete: <LesMillsVideoCard item={sampleVideo} />,
  'without a picture or tags': (
    <LesMillsVideoCard item={{ ...sampleVideo, thumbnails: null, tags: null, duration: 3900 }} />
  ),
  loading: <LoadingLesMillsVideoCard />,
};
