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

/** A value of the form, below the label that opens its editor. That takes the focus from the name, which trims it. */
export function CircleFormRow({ dividedList = false, children, onPress, ...label }: Props) {
  function open() {
    Keyboard.dismiss();
    onPress?.();
  }
  // Such a list ends with a divider of its own.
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
