/*
 * Opens a piece of learning content and records that it was viewed. The hook binds the function to
 * the current navigation, so that components can use it as a press handler.
 */
import { useCallback } from 'react';
import { type ScreenNavigation, useScreenNavigation } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { addUTMParams, openURL } from '@/core/links';
import { educationalVideoScreenRoute } from '../routes';
import { findVideoId } from '../video/videoSite';
import type { EducationItem } from './learningLists';

type Content = Pick<EducationItem, 'id' | 'title' | 'url' | 'type'>;

/** Plays a link to the video site in the app, and opens any other link in the browser. */
export function redirectToLearningUrl({ id, title, url, type }: Content, navigation: Pick<ScreenNavigation, 'push'>) {
  // Comes before the check of `url`, so content without a link is still recorded. The result isn't
  // awaited, so tracking doesn't delay opening.
  void Analytics.track(Events.learning.viewed, { title, 'Education Content Id': id, 'Content Type': type });
  if (!url) return;
  const youtubeVideoId = findVideoId(url);
  if (youtubeVideoId) navigation.push(...educationalVideoScreenRoute({ youtubeVideoId, videoName: title ?? '' }));
  else openURL(addUTMParams(url, title ?? ''));
}

export function useOpenEducationalContent() {
  const navigation = useScreenNavigation();
  // Memoised because the function is passed to memoised cells, which would render again with a new
  // one.
  return useCallback((content: Content) => redirectToLearningUrl(content, navigation), [navigation]);
}
