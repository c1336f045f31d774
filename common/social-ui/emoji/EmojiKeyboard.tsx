/*
 * Draws the emoji keyboard: category tabs, an optional search field and a scrolling list of
 * headings and emoji rows. Each render filters the emoji into sections, and `linesOf` turns these
 * into lines with offsets, on which the tab jumps, the scroll tracking and the list's layout all
 * rely. A query hides the list and shows search results instead, and pressing a tab clears it
 * again.
 */
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { AuthSource } from '../attachments/attachmentTypes';
import { CategoryTabs, categories } from './CategoryTabs';
import { EmojiCell } from './EmojiCell';
import { EmojiResults } from './EmojiResults';
import { charOf, type EmojiRow, emojiCategories, emojisByCategory, isAnimated, nameOf, pictureOf } from './emojiRows';
import { countUse, useFrequentEmojis } from './frequentEmojis';
import { type KeyboardCategory, type KeyboardLine, linesOf, type Section } from './keyboardLines';
import { SearchField } from './SearchField';

/** An animated emoji has an image `url`. Every other emoji has a `char`. */
type SelectedEmoji = EmojiRow & { char?: string; type?: string; url?: string };

export type EmojiInputProps = {
  onEmojiSelected: (emoji: SelectedEmoji) => void;
  /** Decides which server the animated emoji's images come from. */
  environment: string;
  authSource: AuthSource;
  showAnimatedEmojis?: boolean;
  /** Only emoji that pass every filter are shown. */
  filterFunctions?: readonly ((row: EmojiRow) => boolean)[];
  enableSearch?: boolean;
  numColumns?: number;
  width?: number;
  emojiFontSize?: number;
  categoryFontSize?: number;
  categoryLabelHeight?: number;
  categoryLabelTextStyle?: StyleProp<TextStyle>;
  /**
   * Defaults to the number of columns, so the frequent emoji take up at most one row.
   */
  numFrequentlyUsedEmoji?: number;
  /** Names of the emoji that fill "frequently used" until the user has used enough others. */
  defaultFrequentlyUsedEmoji?: readonly string[];
  keyboardBackgroundColor?: string;
  categoryHighlightColor?: string;
  categoryUnhighlightedColor?: string;
  categoryBackgroundColor?: string;
};

/**
 * One shared array, so that an omitted prop has the same identity on each render.
 */
const none: readonly never[] = [];

export function EmojiKeyboard({
  onEmojiSelected,
  environment,
  authSource,
  showAnimatedEmojis = true,
  filterFunctions = none,
  enableSearch = true,
  numColumns = 7,
  width = 300,
  emojiFontSize = 30,
  categoryFontSize = 20,
  categoryLabelHeight = 35,
  categoryLabelTextStyle,
  numFrequentlyUsedEmoji = numColumns,
  defaultFrequentlyUsedEmoji = none,
  keyboardBackgroundColor = colors.base,
  categoryHighlightColor = colors.primary,
  categoryUnhighlightedColor = colors.text3,
  categoryBackgroundColor = colors.base,
}: EmojiInputProps) {
  const [typed, setTyped] = useState('');
  // Spaces alone don't start a search. The field keeps the untrimmed text, or a space typed
  // between two words would vanish at once.
  const query = typed.trim();
  // An object rather than a number, so pressing the same tab twice gives a new identity and runs
  // the scroll effect again, even with an equal offset.
  const [jump, setJump] = useState<{ offset: number }>();
  // Undefined until the first scroll or tab press. Until then the first section's tab is
  // highlighted.
  const [current, setCurrent] = useState<KeyboardCategory>();
  const list = useRef<FlatList<KeyboardLine>>(null);
  const frequent = useFrequentEmojis(defaultFrequentlyUsedEmoji);

  // Applied to the frequent emoji, the categories and the search results alike, so an excluded
  // emoji appears in none of them.
  const isOffered = (row: EmojiRow) =>
    (showAnimatedEmojis || !isAnimated(row)) && filterFunctions.every((accepts) => accepts(row));
  // Filtering comes before the cut, so excluded emoji don't use up frequent places: of 9 frequent
  // emoji with 2 excluded, all 7 places are still filled. Dropping empty sections removes their
  // tabs too.
  const sections = [
    ['frequent', frequent.filter(isOffered).slice(0, numFrequentlyUsedEmoji)] as const,
    ...emojiCategories.map((category): Section => [category, emojisByCategory[category].filter(isOffered)]),
  ].filter(([, rows]) => rows.length > 0);
  // Cells are square and together fill the width: by default 300 / 7, about 42.9 points. The lines
  // and `cellStyle` must use the same size, or the offsets drift away from what is drawn.
  const cellSize = width / numColumns;
  const lines = linesOf(sections, numColumns, categoryLabelHeight, cellSize);

  // Not in the tab's handler: the list is hidden during a search and can't be scrolled until it is visible again.
  useLayoutEffect(() => {
    if (jump) list.current?.scrollToOffset({ ...jump, animated: false });
  }, [jump]);

  // Stable because it goes to each memoised cell; a new function per render would redraw the
  // visible cells on every keystroke.
  const select = useStableCallback((row: EmojiRow) => {
    // `void` marks that the selection doesn't wait for the count to finish.
    void countUse(row);
    onEmojiSelected(isAnimated(row) ? { ...row, url: pictureOf(row, environment) } : { ...row, char: charOf(row) });
  });
  // Memoised for the same reason as `select`: a new style object would defeat the cell's memo.
  const cellStyle = useMemo(() => ({ width: cellSize, height: cellSize }), [cellSize]);
  const renderCell = (row: EmojiRow) => (
    <EmojiCell
      key={nameOf(row)}
      data={row}
      onPress={select}
      size={emojiFontSize}
      authSource={authSource}
      environment={environment}
      style={cellStyle}
    />
  );

  return (
    <View style={[styles.keyboard, { width, backgroundColor: keyboardBackgroundColor }]}>
      <CategoryTabs
        shown={sections.map(([category]) => category)}
        current={query ? undefined : (current ?? sections[0]?.[0])}
        onPress={(category) => {
          // React batches these three updates into one render, so the list is visible again by the
          // time the layout effect scrolls it.
          setTyped('');
          setCurrent(category);
          // `find` returns the category's first line, so the jump lands at the top of its section.
          // `lines` is already complete during a search, as it doesn't depend on the query.
          setJump({ offset: lines.find((line) => line.category === category)?.offset ?? 0 });
        }}
        iconSize={categoryFontSize}
        highlightColor={categoryHighlightColor}
        unhighlightedColor={categoryUnhighlightedColor}
        backgroundColor={categoryBackgroundColor}
      />
      {enableSearch && <SearchField value={typed} onChangeText={setTyped} />}
      {query !== '' && <EmojiResults query={query} isOffered={isOffered} renderCell={renderCell} />}
      {/* Stays mounted under the search results, so that it keeps its scroll position. */}
      <FlatList
        ref={list}
        data={lines}
        keyExtractor={({ offset }) => String(offset)}
        getItemLayout={(_, index) => {
          // Known positions let the list jump to lines it hasn't rendered yet. The zeros cover an
          // index that has no line.
          const { offset = 0, height = 0 } = lines[index] ?? {};
          return { index, offset, length: height };
        }}
        renderItem={({ item }) =>
          item.rows ? (
            <View style={styles.row}>{item.rows.map(renderCell)}</View>
          ) : (
            <Text style={[styles.label, { lineHeight: item.height }, categoryLabelTextStyle]}>
              {categories[item.category].title()}
            </Text>
          )
        }
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          // The extra point absorbs rounding: a list that stops at 399.6 gives 400.6 and so still
          // counts as having reached a heading at 400.
          const top = contentOffset.y + 1;
          // The last category may be too short to reach the top.
          const isAtEnd = top + layoutMeasurement.height >= contentSize.height;
          // Picks the last line that starts at or above the top edge, which relies on ascending
          // offsets. With lines at 0, 35 and 78, a scroll of 40 gives a top of 41 and picks the
          // one at 35.
          setCurrent((isAtEnd ? lines.at(-1) : lines.findLast(({ offset }) => offset <= top))?.category);
        }}
        scrollEventThrottle={100}
        initialNumToRender={10}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        style={query !== '' && styles.hidden}
      />
    </View>
  );
}

/**
 * Headings have no vertical padding or margin. Their height comes from the `lineHeight` set for
 * each line and must equal the height reported to the list.
 */
const styles = StyleSheet.create({
  keyboard: { flex: 1 },
  row: { flexDirection: 'row' },
  label: {
    paddingHorizontal: spacing._2,
    fontSize: fontSize.med,
    fontWeight: fontWeight.semibold,
    color: colors.text3,
  },
  hidden: { display: 'none' },
});
