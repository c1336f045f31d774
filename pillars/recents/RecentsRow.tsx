/*
 * Shows a heading above a horizontally scrolling row of pills, and renders nothing at all when
 * there are no pills. Each pill's `key` is split off for React and its other fields are spread
 * onto the pill, whose test id comes from its position, so the first one is `ZQRecentPill0`.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalScroller } from '@/common/lists';
import { H5, ZQSpacing } from '@/common/theme';
import { SelectablePill } from '../sections/SelectablePill';

/**
 * `key` must be unique within the row, because React tells the pills apart by it.
 */
type Pill = { key: string; title: string; accessibilityLabel?: string; onPress: () => void };

type Props = { title: string; pills: Pill[]; disabled: boolean };

/** The types that the user has added most recently. Pressing one adds another entry of it. */
export const RecentsRow = ({ title, pills, disabled }: Props) =>
  pills.length > 0 && (
    <View style={styles.section}>
      <H5 role="heading" style={styles.title}>
        {title}
      </H5>
      <HorizontalScroller contentContainerStyle={styles.pills}>
        {pills.map(({ key, ...pill }, index) => (
          <SelectablePill key={key} testID={`ZQRecentPill${index}`} {...pill} isSelected disabled={disabled} />
        ))}
      </HorizontalScroller>
    </View>
  );

const styles = StyleSheet.create({
  section: { marginVertical: ZQSpacing.s },
  title: { paddingHorizontal: ZQSpacing.l },
  pills: { gap: ZQSpacing.s, paddingHorizontal: ZQSpacing.l, paddingVertical: ZQSpacing.s },
});
