/*
 * Lays out one titled section of the About page: a heading, the content and a divider that closes
 * it off. For a divided list it gives up the content's side margins, the bottom padding and the
 * closing divider, since the rows supply these.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/lists';
import { Margin, Padding } from '@/common/theme';
import { CircleSectionLabel } from './CircleSectionLabel';

type Props = {
  title: string;
  /**
   * Has no effect on a divided list, which never gets the closing divider.
   */
  includeDivider?: boolean;
  /** The content is a list whose rows span the full width, each with a divider below it. */
  dividedList?: boolean;
  children: ReactNode;
};

/**
 * The title keeps its margin in both layouts; only the content loses it.
 */
export const CircleAboutSection = ({ title, includeDivider = true, dividedList = false, children }: Props) => (
  <>
    <View style={[styles.section, dividedList && styles.list]}>
      <View style={styles.indented}>
        <CircleSectionLabel disabled text={title} />
      </View>
      <View style={!dividedList && styles.indented}>{children}</View>
    </View>
    {includeDivider && !dividedList && <Divider />}
  </>
);

const styles = StyleSheet.create({
  section: { paddingVertical: Padding.large, gap: Margin.medium },
  list: { paddingBottom: 0 },
  indented: { marginHorizontal: Margin.standard },
});
