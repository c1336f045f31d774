import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A node of the parsed text. `kind` is markdown-it's name for it, such as "paragraph", "strong" or "link". */
export type MarkdownNode = {
  key: string;
  kind: string;
  /** The HTML tag, which distinguishes the heading levels. */
  tag: string;
  content: string;
  attributes: Readonly<Record<string, string>>;
  children: readonly MarkdownNode[];
};

/** Styles by node kind. `body` styles the container, and `text` every run of text. */
export type MarkdownStyles = Readonly<Record<string, StyleProp<TextStyle & ViewStyle>>>;

/** Overrides how one kind of node is rendered. `children` are already rendered. */
export type MarkdownRule = (node: MarkdownNode, children: ReactNode) => ReactNode;

export type MarkdownProps = {
  /** The Markdown source. */
  children: string;
  style?: MarkdownStyles;
  rules?: Readonly<Record<string, MarkdownRule>>;
  onLinkPress?: (url: string) => void;
  /** For posts: images, headings, quotes, code blocks and rules stay plain text. */
  restricted?: boolean;
};
