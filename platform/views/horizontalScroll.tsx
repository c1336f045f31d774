import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export interface HorizontalScrollerProps extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<ScrollView>;
}

/** A row of children that scrolls sideways. Use it instead of `<ScrollView horizontal>`, which a mouse can't move. */
export function HorizontalScroller(props: HorizontalScrollerProps) {
  return <ScrollView showsHorizontalScrollIndicator={false} {...props} horizontal />;
}
