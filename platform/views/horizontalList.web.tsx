import { FlatList, type ScrollViewProps } from 'react-native';
import type { HorizontalListProps } from './horizontalList';
import { HorizontalScroller } from './horizontalScroll';
import { isRightToLeft } from './layoutDirection';

export function HorizontalList<Item>(props: HorizontalListProps<Item>) {
  return (
    <FlatList
      // react-native-web measures items from the left, so in RTL it would unmount the visible ones.
      disableVirtualization={isRightToLeft()}
      {...props}
      horizontal
      renderScrollComponent={renderListScroller}
    />
  );
}

/** In RTL the browser's scroll offsets are negative, so the list would never render or load more items. */
const renderListScroller = ({ onScroll, ...props }: ScrollViewProps) => (
  <HorizontalScroller
    {...props}
    onScroll={({ nativeEvent, ...event }) => {
      const contentOffset = { x: Math.abs(nativeEvent.contentOffset.x), y: 0 };
      onScroll?.({ ...event, nativeEvent: { ...nativeEvent, contentOffset } });
    }}
  />
);
