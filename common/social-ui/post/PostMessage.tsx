/*
 * Picks one string for a post's body and uses it both as the Markdown source and as the group's
 * accessibility label, so the two agree.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../texts';
import type { KitPost, MarkdownComponent } from './postTypes';

type Props = {
  post: Pick<KitPost, 'deletedAt' | 'author' | 'message'>;
  Markdown: MarkdownComponent;
  style?: StyleProp<ViewStyle>;
};

function textOf({ deletedAt, author, message }: Props['post']) {
  // Checked before blocking, so a deleted post by a blocked author gives the removal notice.
  if (deletedAt)
    return t('noExistingPostId', {
      defaultValue: 'This post no longer exists. It may have been removed by the author.',
    });
  if (author?.isBlocked)
    return t('descriptionNoExistingPostId', {
      defaultValue: "You can't see this post because it is from someone you've blocked.",
    });
  // A missing or whitespace-only message becomes an empty string. The group is still rendered
  // then, but without a Markdown child.
  return message?.trim() ?? '';
}

/** The post's text, or the reason why it is hidden. */
export function PostMessage({ post, Markdown, style }: Props) {
  const text = textOf(post);
  return (
    <View testID="post-message" role="group" accessibilityLabel={text} style={style}>
      {text !== '' && <Markdown markdown={text} />}
    </View>
  );
}
