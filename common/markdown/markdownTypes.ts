import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A piece of the text: `kind` is the parser's name for it, such as "paragraph", "strong" or "link". */
export type MarkdownNode = {
  key: string;
  kind: string;
  /** HTML's name for it: tells the levels of headings apart. */
  tag: string;
  content: string;
  attributes: Readonly<Record<string, string>>;
  children: readonly MarkdownNode[];
};

/** By kind; `body` is the whole and `text` every run of words. */
export type MarkdownStyles = Readonly<Record<string, StyleProp<TextStyle & ViewStyle>>>;

/** Draws one kind in place of the view's own way. `children` are drawn already. */
export type MarkdownRule = (node: MarkdownNode, children: ReactNode) => ReactNode;

export type MarkdownProps = {
  /** The text. */
  children: string;
  style?: MarkdownStyles;
  rules?: Readonly<Record<string, MarkdownRule>>;
  onLinkPress?: (address: string) => void;
  /** As posts are written: what would take more room than words stays plain text. */
  restricted?: boolean;
};
