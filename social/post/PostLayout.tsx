/*
 * Arranges the parts of a post, which the caller supplies as finished elements, in one of two
 * layouts. The post type alone decides: 'op' gets the stacked layout, and the other types get the
 * one with an avatar column.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/common/social-ui';
import type { PostType } from '../queries/postTypes';

type Props = {
  postType: PostType;
  avatar: ReactNode;
  header: ReactNode;
  actions?: ReactNode;
  body: ReactNode;
  footer: ReactNode;
};

/** An original post's body has the full width. That of a comment or reply is beside the avatar. */
export function PostLayout({ postType, avatar, header, actions, body, footer }: Props) {
  // Shared by both layouts and always placed in a row. The header fills the free width, which
  // pushes the optional actions to the end.
  const heading = (
    <>
      <View style={styles.fill}>{header}</View>
      {actions}
    </>
  );
  // Only the heading row has end padding here, so the body can reach both edges.
  if (postType === 'op')
    return (
      <View testID="op-post" style={styles.original}>
        <View style={[styles.heading, styles.paddedEnd]}>
          {avatar}
          {heading}
        </View>
        {body}
        <View style={styles.originalFooter}>{footer}</View>
      </View>
    );
  // Comments and replies differ only in the test id and in the extra start margin of a reply. End
  // padding applies to the whole row, body included.
  return (
    <View testID={`${postType}-post`} style={[styles.comment, styles.paddedEnd, postType === 'reply' && styles.reply]}>
      <View style={styles.avatarColumn}>{avatar}</View>
      <View style={styles.fill}>
        <View style={[styles.heading, styles.commentHeading]}>{heading}</View>
        {body}
        <View style={styles.commentFooter}>{footer}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  paddedEnd: { paddingEnd: spacing._3 },
  original: { paddingTop: spacing._1 },
  originalFooter: { padding: spacing._3 },
  comment: { flexDirection: 'row' },
  reply: { marginStart: spacing._16 },
  // Keeps the text aligned when the author's account is gone and there is no avatar.
  avatarColumn: { minWidth: 56 },
  commentHeading: { paddingVertical: spacing._1 },
  commentFooter: { paddingVertical: spacing._2 },
});
