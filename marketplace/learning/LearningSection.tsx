/*
 * Shows one section of the library, a heading with a "See All" link above a carousel, for either
 * articles or videos. The type picks the cell, labels and test IDs from a table, while the list
 * itself comes from the parent.
 */
import type { Paged } from '@/common/lists';
import { useScreenNavigation } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';
import { educationContentRoute } from '../routes';
import { Carousel } from './Carousel';
import { LearningArticleCell, LearningVideoCell } from './cells';
import { contentTitle } from './contentTitle';
import type { EducationItem } from './learningLists';
import { useOpenEducationalContent } from './openContent';
import { SectionHeading } from './SectionHeading';

/**
 * A content type needs an entry here before it can be passed to `LearningSection`, which
 * destructures the entry without checking that it exists.
 */
const sections = {
  article: {
    Cell: LearningArticleCell,
    // A function, so that the text is translated on render and not once when the module loads.
    seeAllLabel: () => t('See All Articles'),
    seeAllTestID: 'learningLibrary.seeAllArticles',
    spinnerTestID: 'articles-loader',
  },
  video: {
    Cell: LearningVideoCell,
    seeAllLabel: () => t('See All Videos'),
    seeAllTestID: 'learningLibrary.seeAllVideos',
    spinnerTestID: 'videos-loader',
  },
};

export function LearningSection({ type, list }: { type: EducationContentType; list: Paged<EducationItem> }) {
  const { Cell, seeAllLabel, seeAllTestID, spinnerTestID } = sections[type];
  const navigation = useScreenNavigation();
  // Keeps its identity while `navigation` does, which the carousel needs to avoid rendering its
  // cells again.
  const open = useOpenEducationalContent();
  return (
    <>
      <SectionHeading
        title={contentTitle(type)}
        seeAll={{
          accessibilityLabel: seeAllLabel(),
          testID: seeAllTestID,
          // The route helper returns the arguments of `push` as a list, hence the spread.
          onPress: () => navigation.push(...educationContentRoute({ type })),
        }}
      />
      <Carousel list={list} Cell={Cell} onPress={open} spinnerTestID={spinnerTestID} />
    </>
  );
}
