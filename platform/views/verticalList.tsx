import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface VerticalListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** A `FlatList` that keeps its place while another screen covers it. */
export function VerticalList<Item>(props: VerticalListProps<Item>) {
  // A dialog counts as part of the list that holds it, which would take the first tap after typing there.
  return <FlatList keyboardShouldPersistTaps="handled" {...props} />;
}
