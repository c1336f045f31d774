/*
 * Shows the learning library: a coaching slot, a section of articles, one of videos and, behind a
 * feature, one of partner videos. The screen owns the lists and hands them down to the sections.
 * That lets one pull refresh them together, and lets an item named by the route be looked up among
 * both articles and videos.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Paged } from '@/common/lists';
import { type ScreenProps, useScreenNavigation } from '@/common/navigation';
import { Padding } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import { RefreshControl } from '@/platform/views/refreshControl';
import { CoachingSlot } from '../coaching/CoachingSlot';
import type { LearnParams } from '../routes';
import { LearningSection } from './LearningSection';
import { LesMillsVideos } from './LesMillsVideos';
import { type EducationItem, useEducationContent, usePartnerVideos } from './learningLists';
import { useOpenEducationalContent } from './openContent';

/**
 * The page size of each list here. Eight items fill four columns of a carousel.
 */
const first = 8;

export default function LearningLibraryScreen({ route }: ScreenProps<LearnParams>) {
  const { selectedEducationContentId, disableGroupCoaching } = route.params ?? {};
  const { localizeLearningLibrary: useLanguageHeader, lesMillsVideos } = useFeatures(
    Feature.localizeLearningLibrary,
    Feature.lesMillsVideos,
  );
  const articles = useEducationContent({ type: 'article', first, useLanguageHeader });
  const videos = useEducationContent({ type: 'video', first, useLanguageHeader });
  // Hooks can't be called conditionally, so the feature is passed as `skip`, which holds the
  // request back.
  const partnerVideos = usePartnerVideos({ first, skip: !lesMillsVideos });
  useOpenSelected(selectedEducationContentId, articles, videos);

  // The partner list is left out while its feature is off, so that a refresh doesn't refetch a
  // query that was skipped.
  const lists = lesMillsVideos ? [articles, videos, partnerVideos] : [articles, videos];
  // The indicator stays until the last list has finished refreshing. A list that is still loading
  // or has failed doesn't count.
  const isRefreshing = lists.some((list) => list.kind === 'ready' && list.isRefreshing);
  function refresh() {
    for (const list of lists) list.refetch();
  }
  return (
    <ScrollView
      testID="learning-library"
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {!disableGroupCoaching && <CoachingSlot />}
      <LearningSection type="article" list={articles} />
      <LearningSection type="video" list={videos} />
      {lesMillsVideos && <LesMillsVideos list={partnerVideos} />}
    </ScrollView>
  );
}

/** Opens the item that the route names, once. An ID that isn't in the lists waits for a later page. */
function useOpenSelected(id: string | undefined, articles: Paged<EducationItem>, videos: Paged<EducationItem>) {
  const navigation = useScreenNavigation<LearnParams>();
  const open = useOpenEducationalContent();
  // Nothing is looked up until both lists are ready, so a list that fails to load also holds back
  // an item found in the other.
  const isLoaded = articles.kind === 'ready' && videos.kind === 'ready';
  const selected = isLoaded ? [...articles.items, ...videos.items].find((item) => item.id === id) : undefined;
  // Runs on focus, and again if `selected` changes while the screen is focused. The parameter is
  // cleared before the item opens; otherwise, coming back from the player would focus this screen
  // with the item still selected and open it again.
  useFocusEffect(
    useCallback(() => {
      if (!selected) return;
      navigation.setParams({ selectedEducationContentId: undefined });
      open(selected);
    }, [selected, navigation, open]),
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flexGrow: 1, paddingBottom: Padding.large } });
