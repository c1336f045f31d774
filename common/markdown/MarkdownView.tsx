/*
 * Turns Markdown text into native views. `markdownTree` parses the text into nodes, and
 * `renderNode` walks them recursively, asking the caller's `rules` first and then choosing a view
 * by kind. Styles come in layers: the defaults below, then the text part of `body` where it
 * applies, then the caller's style for that kind.
 */
import { Fragment, type ReactNode, useMemo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextLink } from '@/common/buttons';
import { AppColors, fontSizes, fontWeights, Margin, textStyles } from '@/common/theme';
import { markdownTree } from './markdownTree';
import type { MarkdownNode, MarkdownProps, MarkdownStyles } from './markdownTypes';

/**
 * `h4` to `h6` have no entry, so they keep the regular size and stand out by their bold weight.
 */
const headings: Partial<Record<string, TextStyle>> = {
  h1: { fontSize: fontSizes.xxLarge, lineHeight: 30 },
  h2: { fontSize: fontSizes.xLarge, lineHeight: 24 },
  h3: { fontSize: fontSizes.large },
};

/** Text doesn't inherit styles from a `View`, so the text styles in `body` are split off for each `Text`. */
function splitBody(style: MarkdownStyles = {}) {
  const box: Record<string, unknown> = {};
  const letters: Record<string, unknown> = {};
  // Sorted by the start of the name: `{ fontSize: 20, padding: 8 }` puts `fontSize` into `letters`
  // and `padding` into `box`.
  for (const [name, value] of Object.entries(StyleSheet.flatten(style.body) ?? {}))
    (/^(color|font|letter|line|text|writing)/.test(name) ? letters : box)[name] = value;
  // The default line height of 21 would be too tight for large text. A `fontSize` of 20 gives 30,
  // unless `body` sets its own `lineHeight`.
  if (typeof letters.fontSize === 'number') letters.lineHeight ??= letters.fontSize * 1.5;
  return { box: box as ViewStyle, letters: letters as TextStyle };
}

export function MarkdownView({ children, style = {}, rules = {}, onLinkPress, restricted }: MarkdownProps) {
  // Rules and styles are often new objects on each render. They aren't dependencies, so they don't
  // cause the text to be parsed again.
  const nodes = useMemo(() => markdownTree(children, restricted), [children, restricted]);
  const { box, letters } = splitBody(style);

  const renderAll = (nodes: readonly MarkdownNode[]) =>
    nodes.map((node) => <Fragment key={node.key}>{renderNode(node)}</Fragment>);

  /** Skips the default text style, for blocks that have their own. */
  const renderInline = (block: MarkdownNode) => renderAll(block.children.flatMap((group) => group.children));

  function renderNode(node: MarkdownNode): ReactNode {
    const { kind, content } = node;
    // Lazy, because a list renders its items itself. Doing both would double the work with every level of nesting.
    const inner = () => renderAll(node.children);
    // A rule replaces the default view of its kind and gets the children already rendered. Those
    // children have gone through `renderNode` themselves, so rules for inner kinds still apply.
    const rule = rules[kind];
    if (rule) return rule(node, inner());
    switch (kind) {
      case 'text':
        return content;
      case 'softbreak':
      // A single line break in the source is kept as a break, not turned into a space.
      case 'hardbreak':
        return '\n';
      case 'textgroup':
        // Nested `Text` inherits from its parent, so the base style is set once here, and kinds
        // such as `strong` and `em` add only what differs.
        return <Text style={[styles.words, letters, style.text]}>{inner()}</Text>;
      case 'strong':
        return <Text style={[fontWeights.bold, style.strong]}>{inner()}</Text>;
      case 'em':
        return <Text style={[styles.em, style.em]}>{inner()}</Text>;
      case 's':
        return <Text style={[styles.s, style.s]}>{inner()}</Text>;
      case 'code_inline':
        return <Text style={[textStyles.monospace, style.code_inline]}>{content}</Text>;
      case 'link': {
        const { href = '' } = node.attributes;
        return (
          <TextLink style={[styles.link, style.link]} onPress={() => onLinkPress?.(href)}>
            {inner()}
          </TextLink>
        );
      }
      // `letters` isn't applied, so a font size or colour in `body` doesn't reach headings. They
      // are changed through `style.heading`.
      case 'heading':
        return (
          <Text
            role="heading"
            style={[styles.words, styles.paragraph, headings[node.tag], fontWeights.bold, style.heading]}
          >
            {renderInline(node)}
          </Text>
        );
      case 'bullet_list':
      case 'ordered_list': {
        // A list that begins with `3.` has a `start` of 3, so its items read 3., 4. and so on.
        // Without the attribute, counting starts at 1.
        const first = Number(node.attributes.start ?? 1);
        // The items are drawn here and don't pass through `renderNode`, so a rule for `list_item`
        // isn't called. Their look comes from `style.list_item`.
        return (
          <View style={[styles.paragraph, style[kind]]}>
            {node.children.map((item, index) => (
              <View key={item.key} style={[styles.item, style.list_item]}>
                <Text style={[styles.words, letters]}>{kind === 'ordered_list' ? `${first + index}.` : '•'}</Text>
                <View style={styles.itemText}>{renderAll(item.children)}</View>
              </View>
            ))}
          </View>
        );
      }
      case 'code_block':
      case 'fence':
        // The content of a code block ends with a line break, which would show as an empty last
        // line.
        return <Text style={[styles.code, textStyles.monospace, style[kind]]}>{content.trimEnd()}</Text>;
      case 'hr':
        return <View style={[styles.rule, style.hr]} />;
      case 'blockquote':
        return <View style={[styles.quote, style.blockquote]}>{inner()}</View>;
      case 'tr':
        return <View style={[styles.tableRow, style.tr]}>{inner()}</View>;
      case 'th':
        // Skips the text group, whose own style would override the semibold weight. Cells in `td`
        // keep the group and so the normal text style.
        return (
          <View style={[styles.cell, style.th]}>
            <Text style={[styles.words, letters, fontWeights.semibold]}>{renderInline(node)}</Text>
          </View>
        );
      case 'td':
        return <View style={[styles.cell, style.td]}>{inner()}</View>;
      case 'image':
      // Nothing is drawn by default, but rules are asked earlier, so a caller can still supply a
      // view for these kinds.
      case 'html_block':
        return null;
      default:
        // Catches the containers without a case of their own, such as paragraphs and tables. They
        // become a plain box, styled under the name of their kind.
        return <View style={[kind === 'paragraph' && styles.paragraph, style[kind]]}>{inner()}</View>;
    }
  }

  return <View style={box}>{renderAll(nodes)}</View>;
}

const styles = StyleSheet.create({
  words: { ...textStyles.regular, ...textStyles.dark, fontSize: fontSizes.regular, lineHeight: 21 },
  paragraph: { marginVertical: Margin.small },
  em: { fontStyle: 'italic' },
  s: { textDecorationLine: 'line-through' },
  link: { color: AppColors.text.primary },
  item: { flexDirection: 'row', gap: Margin.half },
  itemText: { flex: 1 },
  code: { backgroundColor: AppColors.tableCellGrey, padding: Margin.half },
  rule: { height: 1, backgroundColor: AppColors.border.gray, marginVertical: Margin.half },
  quote: { borderStartWidth: 3, borderStartColor: AppColors.ovraGray, paddingStart: Margin.medium },
  tableRow: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: AppColors.border.gray },
  cell: { flex: 1, padding: Margin.small },
});
