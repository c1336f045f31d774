/**
 * Cuts a list into columns of two; an odd count leaves one in the last.
 */
export type Column<Item> = { key: string; values: Item[] };

export const pairIntoColumns = <Item>(items: readonly Item[]): Column<Item>[] =>
  items.flatMap((_, index) => (index % 2 ? [] : { key: `column:${index}`, values: items.slice(index, index + 2) }));
