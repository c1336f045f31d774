import { animatedEmojiArray, animatedEmojiLib } from './animatedEmojis';
import { allEmojis, type EmojiRow, isAnimated } from './emojiRows';

type Entry = {
  keywords: readonly string[];
  row: EmojiRow;
};

const entries: readonly Entry[] = [
  ...allEmojis
    .filter((row) => !isAnimated(row))
    .map((row) => ({ keywords: row.keywords.map((word) => word.toLowerCase()), row })),
  ...animatedEmojiArray.map(({ keywords, emoji_key }) => ({ keywords, row: animatedEmojiLib[emoji_key] })),
];

export const emojiSearchIndex = {
  /** Finds emoji by keyword prefix. Exact name matches come first, then exact keyword matches. */
  search(text: string): EmojiRow[] {
    const typed = text.toLowerCase();
    const rank = ({ keywords }: Entry) => (keywords[0] === typed ? 0 : keywords.includes(typed) ? 1 : 2);
    return entries
      .filter(({ keywords }) => keywords.some((word) => word.startsWith(typed)))
      .sort((one, other) => rank(one) - rank(other))
      .map(({ row }) => row);
  },
};
