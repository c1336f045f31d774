/*
 * Flattens the keyboard's sections into one list of lines with known positions.
 */
import type { EmojiCategory, EmojiRow } from './emojiRows';

export type KeyboardCategory = EmojiCategory | 'frequent';
export type Section = readonly [category: KeyboardCategory, rows: readonly EmojiRow[]];

type Place = {
  category: KeyboardCategory;
  offset: number;
  height: number;
};
/** An item of the keyboard's list: a category heading, or one row of emoji. */
export type KeyboardLine = Place & { rows?: readonly EmojiRow[] };

/**
 * With 8 columns, a label height of 30 and a row height of 40, a section of 10 emoji gives a
 * heading at 0 and rows at 30 and 70, and the next heading starts at 110. The number of columns
 * must be at least 1, or the loop would not advance.
 */
export function linesOf(sections: readonly Section[], columns: number, labelHeight: number, rowHeight: number) {
  const lines: KeyboardLine[] = [];
  let offset = 0;
  const add = (line: Omit<KeyboardLine, 'offset'>) => {
    lines.push({ ...line, offset });
    offset += line.height;
  };
  for (const [category, rows] of sections) {
    add({ category, height: labelHeight });
    for (let start = 0; start < rows.length; start += columns)
      add({ category, height: rowHeight, rows: rows.slice(start, start + columns) });
  }
  return lines;
}
