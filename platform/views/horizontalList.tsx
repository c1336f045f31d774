import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface HorizontalListProps<Item> extends Omit<FlatListProps<Item>, 'horizontal' | 'renderScrollComponent'> {
  ref?: Ref<FlatList<Item>>;
}

/** Like `HorizontalScroller`, for a long or paged row. In its own file, so that the home screen loads no FlatList. */
export function HorizontalList<Item>(props: HorizontalListProps<Item>) {
  return <FlatList showsHorizontalScrollIndicator={false} {...props} horizontal />;
}
