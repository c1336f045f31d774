import { FlatList, ScrollView, type ScrollViewProps } from 'react-native';
import type { HorizontalListProps, HorizontalScrollerProps } from './horizontalScroll';
import { isRightToLeft } from './layoutDirection';
import { addMouseScrolling } from './mouseScrolling';

export function HorizontalScroller(props: HorizontalScrollerProps) {
  return (
    // The wrapper has no box of its own. It gives access to the DOM node and leaves the ScrollView's ref to the caller.
    <div ref={props.scrollEnabled === false ? undefined : attach} style={wrapper}>
      <ScrollView showsHorizontalScrollIndicator={false} {...props} horizontal />
    </div>
  );
}

const wrapper = { display: 'contents', userSelect: 'none' } as const;

function attach(element: HTMLDivElement | null) {
  const row = element?.firstElementChild;
  return row instanceof HTMLElement ? addMouseScrolling(row) : undefined;
}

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
