/*
 * Shows the full list of one content type, articles or videos, as a scrolling list of rows. The
 * route names the type, which goes both into the query and into each row's spoken label. Further
 * pages are left to `PagedList`, and a pressed row goes to the shared opener.
 */
import { StyleSheet } from 'react-native';
import { LineSeparator, PagedList } from '@/common/lists';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { Feature, useFeatures } from '@/core/features';
import type { EducationContentParams } from '../routes';
import { EducationContentRow } from './EducationContentRow';
import { useEducationContent } from './learningLists';
import { NoContent } from './NoContent';
import { useOpenEducationalContent } from './openContent';

export default function EducationContentScreen({ route }: ScreenProps<EducationContentParams>) {
  // A route without parameters, or without a type, shows articles.
  const type = route.params?.type ?? 'article';
  const { localizeLearningLibrary } = useFeatures(Feature.localizeLearningLibrary);
  // When the feature is off, spreading `false` adds nothing, so `useLanguageHeader` is left out of
  // the variables altogether.
  const list = useEducationContent({ type, first: 12, ...(localizeLearningLibrary && { useLanguageHeader: true }) });
  const open = useOpenEducationalContent();
  return (
    <PagedList
      testID="education-content-list"
      list={list}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <EducationContentRow type={type} item={item} position={index + 1} onPress={open} />
      )}
      ItemSeparatorComponent={Separator}
      onEndReachedThreshold={0.3}
      empty={<NoContent />}
      style={styles.list}
    />
  );
}

/**
 * Defined outside the screen so that it stays the same component type; one created during render
 * would be remounted each time.
 */
const Separator = () => <LineSeparator />;

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: AppColors.white } });
