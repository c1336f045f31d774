import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { useDrag } from '@/platform/views/useDrag';
import { move } from './trackerPlaces';

type Props<Item> = {
  items: Item[];
  keyOf: (item: Item) => string;
  rowHeight: number;
  /** Whether pressing a row starts a drag. */
  enabled: boolean;
  onReorder: (items: Item[]) => void;
  renderItem: (item: Item, index: number, isBeingDragged: boolean) => ReactNode;
};

/** The list auto-scrolls while a dragged row is near its top or bottom edge. */
const edge = 40;
const scrollStep = 8;

export function DragList<Item>({ items, keyOf, rowHeight, enabled, onReorder, renderItem }: Props<Item>) {
  const [drag, setDrag] = useState<{ from: number; to: number }>();
  const distance = useRef(new Animated.Value(0)).current;
  const list = useRef<ScrollView>(null);
  const viewport = useRef({ height: 0, offset: 0 }).current;
  const finger = useRef({ moved: 0, offset: 0 }).current;

  /** Keeps the row under the finger, allowing for any scrolling since the drag started. */
  function follow(from: number) {
    const pulled = finger.moved + viewport.offset - finger.offset;
    // Clamp to the list: past the last row, the dragged row would extend the content and auto-scroll forever.
    const moved = Math.min((items.length - 1 - from) * rowHeight, Math.max(-from * rowHeight, pulled));
    const to = Math.round(from + moved / rowHeight);
    distance.setValue(moved);
    setDrag((current) => (current?.to === to ? current : { from, to }));
    return from * rowHeight + pulled - viewport.offset;
  }

  const from = drag?.from;
  // biome-ignore lint/correctness/useExhaustiveDependencies: restart the timer only when a drag starts or ends
  useEffect(() => {
    if (from === undefined) return;
    const clock = setInterval(() => {
      const top = follow(from);
      const step = top < edge - rowHeight ? -scrollStep : top > viewport.height - edge ? scrollStep : 0;
      if (step) list.current?.scrollTo({ y: Math.max(0, viewport.offset + step), animated: false });
    }, 16);
    return () => clearInterval(clock);
  }, [from]);

  return (
    <ScrollView
      ref={list}
      scrollEnabled={!drag}
      overScrollMode={enabled ? 'never' : 'auto'}
      bounces={!enabled}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => {
        viewport.height = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent }) => {
        viewport.offset = nativeEvent.contentOffset.y;
      }}
    >
      {items.map((item, index) => (
        <DragRow
          key={keyOf(item)}
          enabled={enabled}
          shift={drag && index !== drag.from ? shiftOf(index, drag) * rowHeight : 0}
          distance={drag?.from === index ? distance : undefined}
          isDragging={drag !== undefined}
          onStart={() => {
            finger.moved = 0;
            finger.offset = viewport.offset;
            distance.setValue(0);
            setDrag({ from: index, to: index });
          }}
          onMove={(moved) => {
            finger.moved = moved;
          }}
          onEnd={() => {
            setDrag(undefined);
            if (drag && drag.to !== drag.from) onReorder(move(items, drag.from, drag.to));
          }}
        >
          {renderItem(item, index, drag?.from === index)}
        </DragRow>
      ))}
    </ScrollView>
  );
}

/** The rows that the dragged row has passed shift to make room for it. */
function shiftOf(index: number, { from, to }: { from: number; to: number }) {
  if (index > from && index <= to) return -1;
  return index < from && index >= to ? 1 : 0;
}

type DragRowProps = {
  enabled: boolean;
  /** How far this row shifts to make room for the dragged one. */
  shift: number;
  /** The drag offset. Set only on the row that is being dragged. */
  distance?: Animated.Value;
  isDragging: boolean;
  onStart: () => void;
  onMove: (distance: number) => void;
  onEnd: () => void;
  children: ReactNode;
};

function DragRow({ shift, distance, isDragging, children, enabled, onStart, onMove, onEnd }: DragRowProps) {
  const room = useRef(new Animated.Value(0)).current;
  // After a drop the rows are already in their new order, so reset the shift without animating.
  useLayoutEffect(() => {
    if (!isDragging) return room.setValue(0);
    const animation = Animated.timing(room, { toValue: shift, duration: 150, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [room, shift, isDragging]);

  const panHandlers = useDrag({ isFirst: true, claims: () => enabled, onStart, onMove: ({ dy }) => onMove(dy), onEnd });
  return (
    <Animated.View
      {...panHandlers}
      style={[{ transform: [{ translateY: distance ?? room }] }, distance && { zIndex: 1, elevation: 4 }]}
    >
      {children}
    </Animated.View>
  );
}
