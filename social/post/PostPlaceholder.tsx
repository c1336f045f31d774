/*
 * Draws the loading state of a post, comment or reply. It fills the same PostLayout as a loaded
 * post with skeletons for the avatar, header, text and footer, so the arrangement matches the
 * content that will replace it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentLoading, LoadingText } from '@/common/loading';
import { Avatar, borderRadius, colors, PostFooter, PostHeader, spacing } from '@/common/social-ui';
import { t } from '@/core/i18n';
import type { PostType } from '../queries/postTypes';
import { PostLayout } from './PostLayout';

/**
 * Passed as a component to the header and footer skeletons, which render it themselves. The 'text'
 * type gets slightly rounded corners, and any other type gets the much larger radius.
 */
export const SocialLoadingSkeleton = ({ type, children }: { type: string; children: ReactNode }) => (
  <ContentLoading style={{ borderRadius: type === 'text' ? borderRadius.md : borderRadius.xxxl }}>
    {children}
  </ContentLoading>
);

export function PostPlaceholder({ postType = 'op' }: { postType?: PostType }) {
  const isOriginalPost = postType === 'op';
  // A false entry in a style array is ignored, so comments keep just the rounded corners. Original
  // posts need the side margin because their body spans the full width.
  const line = [styles.line, isOriginalPost && styles.originalLine];
  // Being accessible as a whole makes this one element for screen readers, which announce the
  // label instead of the separate skeleton parts.
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={t('loading-post-placeholder', { defaultValue: 'loading post placeholder' })}
      style={styles.placeholder}
    >
      <PostLayout
        postType={postType}
        avatar={<Avatar loading size={isOriginalPost ? 48 : 40} />}
        header={<PostHeader.Loading LoadingSkeleton={SocialLoadingSkeleton} />}
        body={
          <>
            <LoadingText loading loadingStyle={line} />
            <LoadingText loading loadingStyle={[line, isOriginalPost && styles.shortLine]} />
          </>
        }
        footer={<PostFooter.Loading LoadingSkeleton={SocialLoadingSkeleton} commentButton addReactionButton />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { backgroundColor: colors.base },
  line: { borderRadius: borderRadius.md },
  originalLine: { marginHorizontal: spacing._3 },
  shortLine: { width: spacing._48 },
});
