import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from './touchable';

type Props = {
  labels: readonly string[];
  /** No segment is highlighted if the index is out of range. */
  selectedIndex: number;
  onChange: (index: number) => void;
  /** The colour of the active segment, the borders and the inactive labels. */
  color: string;
  /** Of the labels. */
  fontSize?: number;
  style?: ViewStyle;
  testID?: string;
  segmentProps?: (index: number) => { accessibilityLabel?: string; testID?: string };
};

export function SegmentedControl({ labels, selectedIndex, onChange, color, fontSize = 14, ...props }: Props) {
  const { style, testID, segmentProps } = props;
  return (
    <View role="tablist" testID={testID} style={[styles.control, { borderColor: color }, style]}>
      {labels.map((label, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Touchable
            key={label}
            role="tab"
            aria-selected={isSelected}
            accessibilityLabel={label}
            onPress={() => onChange(index)}
            {...segmentProps?.(index)}
            style={[
              styles.segment,
              { borderColor: color },
              index > 0 && styles.separated,
              isSelected && { backgroundColor: color },
            ]}
          >
            {/* Larger, the labels of four segments would break within words. */}
            <Text
              allowFontScaling={false}
              numberOfLines={2}
              style={[styles.label, { fontSize, color: isSelected ? 'white' : color }]}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', borderWidth: 1, borderRadius: 7, overflow: 'hidden' },
  // Long labels get more room than short ones.
  segment: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  separated: { borderStartWidth: 1 },
  label: { textAlign: 'center' },
});
