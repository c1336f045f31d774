import Search from 'lucide-react-native/icons/search';
import { useMemo, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { AuthSource } from '../attachments/attachmentTypes';
import { t } from '../texts';
import { CategoryTabs, categories } from './CategoryTabs';
import { EmojiCell } from './EmojiCell';
import { EmojiResults } from './EmojiResults';
import { charOf, type EmojiRow, emojisByCategory, isAnimated, nameOf, pictureOf } from './emojiRows';
import { countUse, useFrequentEmojis } from './frequentEmojis';
import { type KeyboardCategory, type KeyboardLine, linesOf, type Section } from './keyboardLines';

/** An animated emoji comes with its picture's address, every other one with its character. */
export type SelectedEmoji = EmojiRow & { char?: string; type?: string; url?: string };

export type EmojiInputProps = {
  onEmojiSelected: (emoji: SelectedEmoji) => void;
  /** Its name decides which pictures the animated emoji have. */
  environment: string;
  authSource: AuthSource;
  showAnimatedEmojis?: boolean;
  /** Only emoji that all of them accept are offered. */
  filterFunctions?: readonly ((row: EmojiRow) => boolean)[];
  enableSearch?: boolean;
  numColumns?: number;
  width?: number;
  emojiFontSize?: number;
  /** Of the icons of the categories. */
  categoryFontSize?: number;
  categoryLabelHeight?: number;
  categoryLabelTextStyle?: StyleProp<TextStyle>;
  numFrequentlyUsedEmoji?: number;
  /** Names of those that stand there before enough others were used. */
  defaultFrequentlyUsedEmoji?: readonly string[];
  keyboardBackgroundColor?: string;
  categoryHighlightColor?: string;
  categoryUnhighlightedColor?: string;
  categoryBackgroundColor?: string;
};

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
  const [query, setQuery] = useState('');
  const [current, setCurrent] = useState<KeyboardCategory>();
  const list = useRef<FlatList<KeyboardLine>>(null);
  const frequent = useFrequentEmojis(defaultFrequentlyUsedEmoji);

  const isOffered = (row: EmojiRow) =>
    (showAnimatedEmojis || !isAnimated(row)) && filterFunctions.every((accepts) => accepts(row));
  const sections = [
    ['frequent', frequent.filter(isOffered).slice(0, numFrequentlyUsedEmoji)] as const,
    ...(Object.entries(emojisByCategory) as [KeyboardCategory, readonly EmojiRow[]][]).map(
      ([category, rows]): Section => [category, rows.filter(isOffered)],
    ),
  ].filter(([, rows]) => rows.length > 0);
  const cellSize = width / numColumns;
  const lines = linesOf(sections, numColumns, categoryLabelHeight, cellSize);

  const select = useStableCallback((row: EmojiRow) => {
    void countUse(row);
    onEmojiSelected(isAnimated(row) ? { ...row, url: pictureOf(row, environment) } : { ...row, char: charOf(row) });
  });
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
          setQuery('');
          setCurrent(category);
          const offset = lines.find((line) => line.category === category)?.offset ?? 0;
          list.current?.scrollToOffset({ offset, animated: false });
        }}
        iconSize={categoryFontSize}
        highlightColor={categoryHighlightColor}
        unhighlightedColor={categoryUnhighlightedColor}
        backgroundColor={categoryBackgroundColor}
      />
      {enableSearch && <SearchField value={query} onChangeText={setQuery} />}
      {query.trim() !== '' && <EmojiResults query={query.trim()} isOffered={isOffered} renderCell={renderCell} />}
      {/* Stays where it was scrolled to while the results cover it. */}
      <FlatList
        ref={list}
        data={lines}
        keyExtractor={({ offset }) => String(offset)}
        getItemLayout={(_, index) => {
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
          const top = contentOffset.y + 1;
          // The last category may be too short to reach the top.
          const isAtEnd = top + layoutMeasurement.height >= contentSize.height;
          setCurrent((isAtEnd ? lines.at(-1) : lines.findLast(({ offset }) => offset <= top))?.category);
        }}
        scrollEventThrottle={100}
        initialNumToRender={10}
        windowSize={5}
        style={query.trim() !== '' && styles.hidden}
      />
    </View>
  );
}

function SearchField(props: { value: string; onChangeText: (text: string) => void }) {
  const [hasFocus, setHasFocus] = useState(false);
  const label = t('emoji.input.search', { defaultValue: 'Search Emoji...' });
  return (
    <View style={[styles.search, hasFocus && styles.focused]}>
      <Search size={16} color={colors.text3} />
      <TextInput
        {...props}
        accessibilityLabel={label}
        placeholder={label}
        placeholderTextColor={colors.text3}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  keyboard: { flex: 1 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing._2,
    margin: spacing._2,
    paddingHorizontal: spacing._3,
    borderWidth: 1,
    borderColor: colors.highlight,
    borderRadius: 18,
    backgroundColor: colors.highlight,
  },
  focused: { borderColor: colors.primary },
  input: { flex: 1, height: 34, padding: 0, fontSize: fontSize.lg, color: colors.text1, outlineWidth: 0 },
  row: { flexDirection: 'row' },
  label: {
    paddingHorizontal: spacing._2,
    fontSize: fontSize.med,
    fontWeight: fontWeight.semibold,
    color: colors.text3,
  },
  hidden: { display: 'none' },
});
