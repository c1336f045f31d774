import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { useDrag } from '@/platform/views/useDrag';
import { move } from './trackerPlaces';

type Props<Item> = {
  items: Item[];
  keyOf: (item: Item) => string;
  rowHeight: number;
  /** Whether a press on a row begins to drag it. */
  enabled: boolean;
  onReorder: (items: Item[]) => void;
  renderItem: (item: Item, index: number, isBeingDragged: boolean) => ReactNode;
};

/** Near the list's edges a dragged row takes the list along. */
const edge = 40;
const scrollStep = 8;

export function DragList<Item>({ items, keyOf, rowHeight, enabled, onReorder, renderItem }: Props<Item>) {
  const [drag, setDrag] = useState<{ from: number; to: number }>();
  const distance = useRef(new Animated.Value(0)).current;
  const list = useRef<ScrollView>(null);
  const viewport = useRef({ height: 0, offset: 0 }).current;
  const finger = useRef({ moved: 0, offset: 0 }).current;

  /** Puts the row under the finger, wherever the list has scrolled to since. */
  function follow(from: number) {
    const pulled = finger.moved + viewport.offset - finger.offset;
    // Beyond the last row, it would lengthen the list that it scrolls, without end.
    const moved = Math.min((items.length - 1 - from) * rowHeight, Math.max(-from * rowHeight, pulled));
    const to = Math.round(from + moved / rowHeight);
    distance.setValue(moved);
    setDrag((current) => (current?.to === to ? current : { from, to }));
    return from * rowHeight + pulled - viewport.offset;
  }

  const from = drag?.from;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a drag needs the clock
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

/** Rows on the way of the dragged one make room for it. */
function shiftOf(index: number, { from, to }: { from: number; to: number }) {
  if (index > from && index <= to) return -1;
  return index < from && index >= to ? 1 : 0;
}

type DragRowProps = {
  enabled: boolean;
  /** How far the row makes room. */
  shift: number;
  /** How far the row is dragged, when it is the one. */
  distance?: Animated.Value;
  isDragging: boolean;
  onStart: () => void;
  onMove: (distance: number) => void;
  onEnd: () => void;
  children: ReactNode;
};

function DragRow({ shift, distance, isDragging, children, enabled, onStart, onMove, onEnd }: DragRowProps) {
  const room = useRef(new Animated.Value(0)).current;
  // The dropped row is in its place now: nothing may move back.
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
