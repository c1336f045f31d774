type Stored = { component: readonly unknown[] | null } | null | undefined;

/**
 * The server merges the components of an update into the stored ones by index: an empty one deletes, and one that isn't
 * sent stays. So a shorter answer is filled up with empty components, which come first; the new ones follow in reverse.
 */
export function reconcileMultipleSelect<Item>(items: Item[], stored: Stored): (Item | null)[] {
  const excess = (stored?.component?.length ?? 0) - items.length;
  return excess > 0 ? [...Array<null>(excess).fill(null), ...items.toReversed()] : items;
}
