/*
 * Wraps the content of a post or comment and draws the frame where one is wanted.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borderRadius, colors } from '@/common/theme/socialTokens';

type Props = {
  /** Comments and replies have a frame. An original post has none. */
  isOriginalPost?: boolean;
  /**
   * Comes after the frame in the style list, so it can override the frame's values.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const PostBody = ({ isOriginalPost, style, children }: Props) => (
  <View testID="post-body" accessible={false} style={[!isOriginalPost && styles.frame, style]}>
    {children}
  </View>
);

/**
 * Hiding the overflow clips pictures and other children to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: colors.highlight, borderRadius: borderRadius.md, overflow: 'hidden' },
});
