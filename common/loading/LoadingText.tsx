/*
 * Renders text in one of three ways: as a skeleton while loading, as restricted Markdown for
 * posts, or as a plain `Text`. `loading` is checked first, so a post that is loading shows the
 * skeleton too. In posts, `linkRule` draws the links and sends each press through a confirmation
 * before the URL is opened outside the app.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { TextLink } from '@/common/buttons';
import { askBeforeFollowing } from '@/common/markdown/askBeforeFollowing';
import { RestrictedMarkdown } from '@/common/markdown/Markdown';
import type { MarkdownRule } from '@/common/markdown/markdownTypes';
import { AppColors } from '@/common/theme';
import { settings } from '@/core/config';
import { openURLExternal } from '@/core/links';
import { parseUrl } from '@/core/rest/urls';
import { ContentLoading } from './ContentLoading';

interface Props extends TextProps {
  loading?: boolean;
  animate?: boolean;
  loadingStyle?: StyleProp<ViewStyle>;
  /** Renders the text as a post or message, with Markdown and links. */
  isPostMessage?: boolean;
  children?: ReactNode;
}

export function LoadingText({
  loading,
  animate = true,
  loadingStyle,
  isPostMessage,
  style,
  children,
  ...props
}: Props) {
  // The single space gives the skeleton the height of one line in the caller's `style`. The
  // children aren't measured, so the width comes from `loadingStyle` or the layout.
  if (loading)
    return (
      <ContentLoading animate={animate} style={[{ borderRadius: 4, marginVertical: 4 }, loadingStyle]}>
        <Text {...props} style={style} testID="loading-text" aria-hidden>
          {' '}
        </Text>
      </ContentLoading>
    );
  // The parser needs one string, so the children are joined: `['a', 3]` becomes `a3`, and null is
  // dropped. Elements can't be used here, as they would turn into `[object Object]`. Of the text
  // props, only `style` carries over.
  if (isPostMessage)
    return (
      <RestrictedMarkdown style={{ body: style }} rules={{ link: linkRule(style) }}>
        {Children.toArray(children).join('')}
      </RestrictedMarkdown>
    );
  return (
    <Text {...props} style={style}>
      {children}
    </Text>
  );
}

/**
 * Takes the place of the default link in `MarkdownView`, so `onLinkPress` plays no part in posts.
 * The caller's `style` comes last and can therefore override the link colour.
 */
const linkRule =
  (style: StyleProp<TextStyle>): MarkdownRule =>
  ({ attributes: { href = '' } }, text) => (
    <TextLink
      style={[{ color: AppColors.text.primary, textDecorationLine: 'none' }, style]}
      onPress={() => askBeforeFollowing(href, () => openURLExternal(href))}
    >
      {leadsToApp(href) ? `Solvane Download - OVRA Apps | ${settings.appLinks.slogan}` : text}
    </TextLink>
  );

/** Users also write links that aren't valid URLs, such as "https://%.org". */
const leadsToApp = (url: string) => parseUrl(url)?.host === settings.appLinks.host;
