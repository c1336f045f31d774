import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Divider } from '@/common/lists';
import { Margin, Padding } from '@/common/theme';
import { CircleSectionLabel } from '../../about/CircleSectionLabel';

type Props = ComponentProps<typeof CircleSectionLabel> & {
  /** The content is a list whose rows span the full width. */
  dividedList?: boolean;
  children?: ReactNode;
};

/**
 * A value of the form, below a label that opens its editor. Opening it dismisses the keyboard, because the name is
 * trimmed only when its input loses the focus.
 */
export function CircleFormRow({ dividedList = false, children, onPress, ...label }: Props) {
  function open() {
    Keyboard.dismiss();
    onPress?.();
  }
  // The last row of such a list already has a divider.
  const hasList = dividedList && Boolean(children);
  return (
    <>
      <View style={[styles.row, hasList && styles.listRow]}>
        <View style={styles.indented}>
          <CircleSectionLabel {...label} onPress={open} />
        </View>
        {children ? <View style={!dividedList && styles.indented}>{children}</View> : null}
      </View>
      {!hasList && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Padding.medium, gap: Margin.half },
  listRow: { paddingBottom: 0 },
  indented: { marginHorizontal: Margin.standard },
});
