type Stored = { component?: readonly unknown[] | null } | null | undefined;

/**
 * The server merges the components of an update into the stored ones by index. An empty component deletes the stored
 * one, and a missing one keeps it. So if there are fewer components than before, the update starts with empty ones, and
 * the new ones follow in reverse order.
 */
export function reconcileMultipleSelect<Item>(items: Item[], stored: Stored): (Item | null)[] {
  const excess = (stored?.component?.length ?? 0) - items.length;
  return excess > 0 ? [...Array<null>(excess).fill(null), ...items.toReversed()] : items;
}
