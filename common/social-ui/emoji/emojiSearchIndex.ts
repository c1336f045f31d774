import Fuse from 'fuse.js';
import { animatedEmojiArray, animatedEmojiLib } from './animatedEmojis';
import { type EmojiRow, emojisByCategory, isAnimated } from './emojiRows';

const index = new Fuse<{ keywords: readonly string[]; row: EmojiRow }>(
  [
    ...Object.values(emojisByCategory)
      .flat()
      .filter((row) => !isAnimated(row))
      .map((row) => ({ keywords: row.keywords, row })),
    ...animatedEmojiArray.map(({ keywords, emoji_key }) => ({ keywords, row: animatedEmojiLib[emoji_key] })),
  ],
  // No word may differ from what was typed.
  { keys: ['keywords'], threshold: 0 },
);

export const emojiSearchIndex = {
  /** The rows with a word that begins with the text, the best first. */
  search: (text: string): EmojiRow[] => index.search(text).map(({ item }) => item.row),
};
