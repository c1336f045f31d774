/*
 * Provides the component that draws a post's markdown with the circle's link policy applied. The
 * hook reduces its options to a link mode and a few flags, and binds them into a component that
 * takes only the markdown. PostMarkdown then reads the mode for each link it meets and styles the
 * text by the flags. Links lead out through the router, either directly or after a confirmation.
 */
import { memo, type ReactNode, useCallback } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSocialRouter } from '@/circles';
import { TextLink } from '@/common/buttons';
import { RestrictedMarkdown } from '@/common/markdown';
import { askBeforeFollowing } from '@/common/markdown/askBeforeFollowing';
import type { MarkdownNode } from '@/common/markdown/markdownTypes';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { PostType } from '../../queries/postTypes';

type Options = {
  postType: PostType;
  isDeletedPost: boolean;
  authorIsBlocked: boolean;
  /** Until the circle has loaded, links are plain text without a note. */
  circleSettingsLoaded: boolean;
  authorCanShareLink?: boolean;
  /** Whether to confirm before following a link. */
  canDisplayCheckAlert: boolean;
  isTextDisabled?: boolean;
};

type Props = {
  markdown: string;
  isOriginalPost: boolean;
  isNotice: boolean;
  isTextDisabled?: boolean;
  /**
   * Both 'plain' and 'removed' leave the link's text without a press handler, but only 'removed'
   * adds a note. 'confirmed' asks before following, 'direct' doesn't.
   */
  links: 'plain' | 'removed' | 'confirmed' | 'direct';
};

function linksOf({ circleSettingsLoaded, authorCanShareLink, canDisplayCheckAlert }: Options): Props['links'] {
  // Tested before the author's right, so that a right which is missing only because the circle is
  // absent doesn't produce the removal note.
  if (!circleSettingsLoaded) return 'plain';
  if (!authorCanShareLink) return 'removed';
  return canDisplayCheckAlert ? 'confirmed' : 'direct';
}

/**
 * Returns the component that renders a post's text. It is stable, so that the text isn't parsed again with each render.
 */
export function usePostMarkdown(options: Options) {
  const links = linksOf(options);
  const isOriginalPost = options.postType === 'op';
  // A deleted post and a blocked author's post share one muted style.
  const isNotice = options.isDeletedPost || options.authorIsBlocked;
  const { isTextDisabled } = options;
  // The result is used as a component, so a new function would be a new type to React, which would
  // unmount the text and build it again. The dependencies are therefore the derived primitives and
  // not options, which may be a new object on each call.
  return useCallback(
    ({ markdown }: { markdown: string }) => (
      <PostMarkdown {...{ markdown, links, isOriginalPost, isNotice, isTextDisabled }} />
    ),
    [links, isOriginalPost, isNotice, isTextDisabled],
  );
}

/**
 * All props are primitives, so memo's shallow comparison skips the parsing as long as the text and
 * the flags are equal.
 */
const PostMarkdown = memo(({ markdown, links, isOriginalPost, isNotice, isTextDisabled }: Props) => {
  const { formatMessage } = useIntl();
  const { routeToExternalURL } = useSocialRouter();

  // Called for each link with its already rendered text. A link without an href gets an empty
  // string.
  function link({ attributes: { href = '' } }: MarkdownNode, text: ReactNode) {
    if (links === 'plain') return text;
    if (links === 'removed')
      return (
        <>
          {text}{' '}
          <Text style={styles.note}>
            {formatMessage({ id: 'O8cZXl', defaultMessage: '(link removed due to circle settings)' })}
          </Text>
        </>
      );
    // Both remaining modes end in the same follow function; the confirming one hands it to
    // askBeforeFollowing together with the address to ask about.
    const follow = () => routeToExternalURL(href);
    return (
      <TextLink style={styles.link} onPress={links === 'direct' ? follow : () => askBeforeFollowing(href, follow)}>
        {text}
      </TextLink>
    );
  }

  // Later entries win, so the notice colour replaces the body's colour, while the opacity of
  // disabled text applies on top of either.
  const body = [
    styles.body,
    isOriginalPost && styles.original,
    isNotice && styles.notice,
    isTextDisabled && styles.disabled,
  ];
  return (
    <RestrictedMarkdown
      style={{ body, paragraph: styles.block, bullet_list: styles.list, ordered_list: styles.list }}
      rules={{ link }}
    >
      {markdown}
    </RestrictedMarkdown>
  );
});

const paragraphGap = 10;

const styles = StyleSheet.create({
  // The negative margin cancels the gap after the last paragraph.
  body: { marginBottom: -paragraphGap, color: colors.text1 },
  original: { marginHorizontal: spacing._3, fontSize: fontSize.lg, fontWeight: fontWeight.medium },
  notice: { color: colors.text2 },
  disabled: { opacity: 0.5 },
  block: { marginTop: 0, marginBottom: paragraphGap },
  list: { marginTop: 0, marginBottom: 0 },
  link: { color: AppColors.text.accent },
  note: { fontStyle: 'italic' },
});
