/*
 * Turns the compact JSON entries and the animated library into rows that can be handled alike,
 * grouped by category and also as one flat list. Both hold the same row objects, so a character
 * cached on a row is there for every later reader. The category tells the two kinds of row apart.
 */
import { type AnimatedEmoji, animatedEmojiLib } from './animatedEmojis';
import emojis from './emojis.json';

type BaseEmoji = {
  /** Built from the code points when it is first needed. */
  char?: string;
  /** The code points, joined by hyphens. */
  unified: string;
  keywords: readonly string[];
  category: string;
  lib: { image: string; short_name: string };
  /** A bundled image that replaces the remote one. */
  localImage?: number;
};

export type EmojiRow = BaseEmoji | AnimatedEmoji;

type CharacterCategory = keyof typeof emojis;

/** In the order of the keyboard. */
export const emojiCategories = [
  'smileys',
  'animals',
  'food',
  'activities',
  'travel',
  'objects',
  'symbols',
  'flags',
  'animated',
] as const;
export type EmojiCategory = (typeof emojiCategories)[number];

function baseEmoji(category: string, entry: string): BaseEmoji {
  const [unified = '', short_name = '', ...words] = entry.split('|');
  const image = `${unified.toLowerCase()}.png`;
  // The short name must stay the first keyword, because the search ranks a match on it highest. An
  // entry "2764-FE0F|heart|love" would give the keywords "heart" and "love" and the image
  // "2764-fe0f.png".
  return { unified, keywords: [short_name, ...words], category, lib: { image, short_name } };
}

const charactersOf = (category: CharacterCategory) => emojis[category].map((entry) => baseEmoji(category, entry));

export const emojisByCategory: Readonly<Record<EmojiCategory, readonly EmojiRow[]>> = {
  smileys: charactersOf('smileys'),
  animals: charactersOf('animals'),
  food: charactersOf('food'),
  activities: charactersOf('activities'),
  travel: charactersOf('travel'),
  objects: charactersOf('objects'),
  symbols: charactersOf('symbols'),
  flags: charactersOf('flags'),
  animated: Object.values(animatedEmojiLib),
};

export const allEmojis = Object.values(emojisByCategory).flat();

export const isAnimated = (row: EmojiRow): row is AnimatedEmoji => row.category === 'animated';

export const nameOf = ({ lib }: EmojiRow): string => lib.short_name;

const codePointsOf = (unified: string) => unified.split('-').map((group) => Number.parseInt(group, 16));

export function charOf(row: BaseEmoji): string {
  // "1F1FA-1F1F8" becomes two code points, which together form the one flag 🇺🇸.
  row.char ??= String.fromCodePoint(...codePointsOf(row.unified));
  return row.char;
}

/**
 * Any environment other than "dev", such as "feddev", gets the production image.
 */
export const pictureOf = ({ lib }: AnimatedEmoji, environment: string) =>
  environment === 'dev' ? lib.urlDev : lib.urlProd;
