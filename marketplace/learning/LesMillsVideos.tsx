/*
 * Shows the partner videos section: a heading, an optional row of tag chips and a carousel. The
 * link and the chips both lead to the full list, so they appear only where that screen's route
 * exists. Whether the user has access is worked out from the loaded videos; it decides if a video
 * can be opened from here, and is passed on to the full list.
 */
import { StyleSheet } from 'react-native';
import { HorizontalScroller, type Paged } from '@/common/lists';
import { useHasRoute, useScreenNavigation } from '@/common/navigation';
import { Margin, Padding } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { LesMillsTagChip } from '../partner-videos/LesMillsTagChip';
import { useOpenVideoDetails } from '../partner-videos/openVideoDetails';
import { categoryTags, tagsStartingWith } from '../partner-videos/partnerVideo';
import type { LesMillsVideoFragment } from '../partnerVideos.generated';
import { type LesMillsContentParams, lesMillsContentRoute, lesMillsContentRouteName } from '../routes';
import { Carousel } from './Carousel';
import { PartnerVideoCell } from './cells';
import { SectionHeading } from './SectionHeading';

export function LesMillsVideos({ list }: { list: Paged<LesMillsVideoFragment> }) {
  const navigation = useScreenNavigation();
  const hasFullList = useHasRoute(lesMillsContentRouteName);
  const { lesMillsVideosV2: hasTags } = useFeatures(Feature.lesMillsVideosV2);
  // The server sends no manifests to a user without access.
  const userHasAccess = list.kind === 'ready' && list.items.some(({ manifests }) => manifests);
  // One video with manifests is enough to count as access. Until the list is ready, and after a
  // failed load, `userHasAccess` is false.
  const openDetails = useOpenVideoDetails();

  // Adds `userHasAccess` to whatever the caller passes. The `Omit` keeps callers from setting it
  // themselves.
  const openList = (params: Omit<LesMillsContentParams, 'userHasAccess'>) =>
    navigation.push(...lesMillsContentRoute({ ...params, userHasAccess }));
  // With tags on, the full list gets the category tags to choose from but none selected. With tags
  // off, it gets just the access flag.
  const seeAll = () => openList(hasTags ? { availableTags: categoryTags } : {});
  const seeAllLabel = t('See All Les Mills Videos');
  // The chips wait for the first load to end, but also show when it failed or found nothing. A
  // chip opens the full list with its tag selected and, to choose from, the tags that start with
  // it. The carousel gets no spinner ID, so the heading stands alone while loading, and without
  // access the cells get no press handler.
  return (
    <>
      <SectionHeading
        title={t('Les Mills Exercise Videos')}
        seeAll={
          hasFullList
            ? {
                accessibilityLabel: seeAllLabel,
                accessibilityHint: seeAllLabel,
                testID: 'learningLibrary.seeAllLesMillsVideos',
                onPress: seeAll,
              }
            : undefined
        }
      />
      {hasTags && hasFullList && list.kind !== 'loading' && (
        <HorizontalScroller style={styles.scroller} contentContainerStyle={styles.tags}>
          <LesMillsTagChip title={t('All')} isSelected onPress={seeAll} />
          {categoryTags.map((tag) => (
            <LesMillsTagChip
              key={tag}
              title={tag}
              onPress={() => openList({ selectedTag: tag, availableTags: tagsStartingWith(tag) })}
            />
          ))}
        </HorizontalScroller>
      )}
      <Carousel list={list} Cell={PartnerVideoCell} onPress={userHasAccess ? openDetails : undefined} />
    </>
  );
}

/**
 * `flexGrow: 0` keeps the row of chips as high as its content.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  tags: { gap: Margin.half, paddingHorizontal: Padding.standard, paddingVertical: Padding.half },
});
