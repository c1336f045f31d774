/*
 * Searches character and animated emoji in one list of keywords, which is built at the first
 * search and then kept. Local keywords must therefore be loaded before that search.
 */
import { animatedEmojiArray, animatedEmojiLib } from './animatedEmojis';
import { allEmojis, type EmojiRow, isAnimated } from './emojiRows';
import { localKeywords } from './localKeywords';
import { searchable } from './searchable';

type Entry = {
  keywords: readonly string[];
  row: EmojiRow;
};

function makeEntries(): Entry[] {
  const local = localKeywords();
  return [
    ...allEmojis.flatMap((row) =>
      isAnimated(row) ? [] : { keywords: [...row.keywords, ...(local.get(row.unified) ?? [])], row },
    ),
    ...animatedEmojiArray.map(({ keywords, emoji_key }) => ({ keywords, row: animatedEmojiLib[emoji_key] })),
  ];
}

let entries: readonly Entry[] | undefined;

export const emojiSearchIndex = {
  /** Finds emoji by keyword prefix. Exact name matches come first, then exact keyword matches. */
  search(text: string): EmojiRow[] {
    entries ??= makeEntries();
    const typed = searchable(text);
    // For "parrot", an emoji of that name gets 0 and one that merely lists the word gets 1. Equal
    // ranks keep their order, and sorting the filtered copy leaves the kept list untouched. Empty
    // text matches every entry that has a keyword.
    const rank = ({ keywords }: Entry) => (keywords[0] === typed ? 0 : keywords.includes(typed) ? 1 : 2);
    return entries
      .filter(({ keywords }) => keywords.some((word) => word.startsWith(typed)))
      .sort((one, other) => rank(one) - rank(other))
      .map(({ row }) => row);
  },
};
