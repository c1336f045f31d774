import { StyleSheet } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { LoadingImage } from '@/common/loading';
import { H5, Margin, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';
import type { CellProps } from './cells';
import type { EducationItem } from './useEducationContent';

type Props = CellProps<EducationItem> & { type: EducationContentType };

const labelOf = (type: EducationContentType, index: number, title: string) =>
  type === 'article'
    ? t('50f29194fe8693d1cefc031f812cc452', { defaultValue: 'Article {{index}}: {{title}}', index, title })
    : t('3c9a5f4bb443d03e97dbdb8213e5dcaa', { defaultValue: 'Video {{index}}: {{title}}', index, title });

export const EducationContentRow = ({ type, item, position, onPress }: Props) => (
  <TouchableOpacityDebounced
    testID={`educationContentList.element.${item.id}`}
    accessibilityRole="button"
    accessibilityLabel={labelOf(type, position, item.title ?? '')}
    onPress={() => onPress(item)}
    style={styles.row}
  >
    {item.thumbnail && (
      <LoadingImage source={{ uri: item.thumbnail }} resizeMode="cover" containerStyle={styles.picture} />
    )}
    <H5 numberOfLines={3} style={styles.title}>
      {item.title}
    </H5>
  </TouchableOpacityDebounced>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Margin.standard, padding: Padding.standard },
  picture: { width: 111, height: 74, borderRadius: 6 },
  title: { flex: 1 },
});
