/*
 * Draws one article or video as a pressable row, with its picture, if there is one, beside a title
 * of at most three lines.
 */
import { StyleSheet } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { LoadingImage } from '@/common/loading';
import { H5, Margin, Padding } from '@/common/theme';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';
import { type CellProps, educationLabel } from './cells';
import type { EducationItem } from './learningLists';

type Props = CellProps<EducationItem> & { type: EducationContentType };

/**
 * `onPress` is wrapped only when it is given, so that a row without a handler passes on undefined
 * instead of a function that would fail when pressed. A null title becomes an empty string in the
 * spoken label.
 */
export const EducationContentRow = ({ type, item, position, onPress }: Props) => (
  <TouchableOpacityDebounced
    testID={`educationContentList.element.${item.id}`}
    accessibilityRole="button"
    accessibilityLabel={educationLabel(type, position, item.title ?? '')}
    onPress={onPress && (() => onPress(item))}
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

/**
 * `flex: 1` gives the title the width that the picture leaves, and `minWidth: 0` lets a long title
 * shrink and wrap instead of pushing the row wider.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Margin.standard, padding: Padding.standard },
  picture: { width: 111, height: 74, borderRadius: 6 },
  title: { flex: 1, minWidth: 0 },
});
