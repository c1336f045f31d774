import type { Ref } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';

export interface HorizontalScrollerProps extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<ScrollView>;
}

export interface HorizontalListProps<Item> extends Omit<FlatListProps<Item>, 'horizontal' | 'renderScrollComponent'> {
  ref?: Ref<FlatList<Item>>;
}

/** A row of children that scrolls sideways. Use it instead of `<ScrollView horizontal>`, which a mouse can't move. */
export function HorizontalScroller(props: HorizontalScrollerProps) {
  return <ScrollView showsHorizontalScrollIndicator={false} {...props} horizontal />;
}

/** The same for a long or paged row, with the props of a FlatList. */
export function HorizontalList<Item>(props: HorizontalListProps<Item>) {
  return <FlatList showsHorizontalScrollIndicator={false} {...props} horizontal />;
}
